/*
 * Clicks on units, menus and buttons as a player would and checks that each click leads to the
 * order meant and to nothing else. The hero is steered at first, so tests that select units or use
 * the radial menu send controlEnd before they click. Time is run between clicks because it matters
 * here: a click right after one on an order is swallowed, while the same click half a second later
 * counts.
 */
namespace Tests;

public sealed class OrderTests : InputTest
{
    const int Foe = 7,
        Friend = 8;

    static UserInterface Player => UserInterface.instance!;

    /// <summary>
    /// Half a unit above the unit's position. The result holds only until the unit or the camera
    /// moves, so it is worked out just before the click.
    /// </summary>
    Vector2 OnScreen(int unit) => Camera.Main!.ToScreen(Game.units[unit].Owner.Position + new Vector3(0, 0.5f, 0));

    /// <summary>
    /// Clicks the foe to open the radial menu and presses "Gank", after which the legends can be
    /// chosen. The button "Hero" that the tests press next bears the name given in InputTest.
    /// </summary>
    void ChooseLegendFor(string kind)
    {
        Create(Foe, kind, new(2, 1));
        Do("controlEnd", new());
        Host.Run(0.5f);
        Host.Click(OnScreen(Foe));
        Host.Run(0.3f);
        Host.Press("Gank");
        Host.Run(0.3f);
    }

    [Fact]
    public void A_tap_is_one_order()
    {
        Create(Foe, "creepMelee", new(3, 0));
        Create(Friend, "hero", new(-3, 0), isOwn: true);
        Host.Run(0.1f);
        Host.Click(OnScreen(Foe));
        var attack = Assert.Single(Orders());
        Assert.Equal(("ControlAttackTarget", Foe), (attack.Text("c"), attack.Int("targetId")));

        // Without a steered legend, a click on an own one asks for control of it.
        Do("controlEnd", new());
        Host.Run(0.5f);
        Host.Click(OnScreen(Friend));
        var control = Assert.Single(Orders());
        Assert.Equal(("Control", Friend), (control.Text("c"), control.Int("id")));
    }

    [Fact]
    public void A_second_click_on_an_order_hits_nothing_behind_it_and_the_next_the_battlefield()
    {
        Do("controlEnd", new());
        Player.ToggleLaneMenu();
        Host.Run(0.5f);
        // Read while the wheel is open, because the clicks after it has closed need the same
        // place.
        var place = Camera.Main!.ToScreen(CommandWheel.instance!.LastButton!.ToWorld(default));
        Host.Click(place);
        Assert.False(CommandWheel.instance.IsShowing());
        // Comes at once and must leave the selection alone. After half a second the same click
        // reaches the ground and clears it.
        Host.Click(place);
        Assert.Equal(Hero, Player.selectedUnit?.id);
        Host.Run(0.5f);
        Host.Click(place);
        Assert.Null(Player.selectedUnit);
    }

    [Fact]
    public void A_second_click_on_the_choice_about_a_beaten_dragon_hits_nothing_behind_it()
    {
        void Ask(string what) => Do("customUnitCommand", new Fields().Put("id", Foe).Put("f", what));

        Create(Foe, "riverDragon", new(1, 0));
        Do("controlEnd", new());
        Ask("EnableSlayOrCapturePanel");
        Host.Run(0.5f);
        Host.Press("CAPTURE");
        // Remembers where the press took the pointer, since the panel is closed before the next
        // click.
        var place = Input.PointerPosition;
        Ask("DisableSlayOrCapturePanel");
        Host.Run(0.1f);
        Host.Click(place);
        Assert.Equal(Hero, Player.selectedUnit?.id);
        Host.Run(0.5f);
        Host.Click(place);
        // The click may select something else or nothing; it only has to get through.
        Assert.NotEqual(Hero, Player.selectedUnit?.id);
    }

    [Fact]
    public void The_choice_about_a_beaten_dragon_comes_out_from_under_the_minimap()
    {
        // The dragon stands near the corner of the screen, 100 pixels in and 1.2 units lower, so
        // that its panel would come up under the minimap.
        Create(Foe, "riverDragon", Camera.Main!.ToWorld(Host.ScreenSize - new Vector2(100)).AsVector2() - new Vector2(0, 1.2f));
        Do("customUnitCommand", new Fields().Put("id", Foe).Put("f", "EnableSlayOrCapturePanel"));
        Host.Run(0.5f);
        Host.Press("CAPTURE");
        Assert.Equal("CaptureDragon", Assert.Single(Orders()).Text("c"));
    }

    [Theory]
    [InlineData("hero")]
    [InlineData("tower")]
    public void Legends_are_sent_after_a_foe_and_called_back_by_the_radial_menu(string kind)
    {
        ChooseLegendFor(kind);
        // The first press sends the legend, the second on the same button calls it back.
        Host.Press("Hero");
        Host.Press("Hero");
        Assert.Equal(["TargetEntity 7", "CancelObjective 0"], Orders().Select(order => $"{order.Text("c")} {order.Int("targetId")}"));
    }

    [Fact]
    public void The_radial_menu_takes_back_what_the_server_refuses()
    {
        ChooseLegendFor("tower");
        Host.Press("Hero");
        var choice = CommandWheel.instance!.buttons[0].selectedOverlay;
        Assert.True(choice.Active);
        // The press has marked the choice before any answer came; an objective of "None" must take
        // the mark away.
        Do("ob", new Fields().Put("id", Hero).Put("t", "None").Put("target", 0));
        Host.Frame();
        Assert.False(choice.Active);
    }

    [Fact]
    public void The_radial_menu_waits_for_a_choice_but_makes_way_for_a_fight_once_no_lesson_speaks_of_it()
    {
        Create(Foe, "hero", new(2, 1));
        Do("controlEnd", new());
        Host.Run(0.5f);
        Host.Click(OnScreen(Foe));
        Host.Run(8);
        Assert.True(CommandWheel.instance!.IsShowing());
        PointAt(Foe);
        // The foe attacks the hero, which would close the wheel, but the lesson still points at
        // that foe. The pointer moves to the wheel's last button instead, to within one pixel.
        Do("a", new Fields().Put("s", Foe).Put("t", Hero).Put("as", 1f));
        Host.Frame();
        var button = Camera.Main!.ToScreen(CommandWheel.instance.LastButton!.ToWorld(default));
        Assert.Equal(0, Vector2.Distance(button, Player.pointAtInterface!.pointer.Position.AsVector2()), 1f);
        // Ends the pointing, and the fight that has already begun now closes the wheel.
        PointAt(-1);
        Host.Frame();
        Assert.False(CommandWheel.instance.IsShowing());

        void PointAt(int unit)
        {
            Do("interface", new Fields().Put("m", "pointAt").Put("u", unit));
            Host.Frame();
        }
    }

    [Fact]
    public void A_locked_view_stays_with_its_legend()
    {
        Create(Friend, "hero", new(-3, 0), isOwn: true);
        Do("controlEnd", new());
        Do("lockToLegend", new Fields().Put("id", Friend));
        Host.Frame();
        // Neither this call nor the click below may move the view away from the friend, and the
        // click must send no order.
        Player.SelectUnit(Game.units[Hero], justFollow: true, forceControlToEnd: true);
        Host.Click(OnScreen(Hero));
        Assert.Same(Game.units[Friend], Player.selectedUnit);
        Assert.Empty(Orders());
        // An id of -1 lifts the lock, and the same click asks for control again.
        Do("lockToLegend", new Fields().Put("id", -1));
        Host.Click(OnScreen(Hero));
        Assert.Equal("Control", Assert.Single(Orders()).Text("c"));
    }
}
