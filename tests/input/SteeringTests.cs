/*
 * Drives the hero by key, pointer and stick on a headless host, then checks where he stands, who
 * is selected and which orders reached the server. Simulated time passes only while the host runs
 * a frame, a stretch or a held key, so the order of those calls is the timeline of each test.
 * Several tests send "controlEnd" first, because they are about how control is won back or stays
 * lost.
 */
namespace Tests;

public sealed class SteeringTests : InputTest
{
    // Records the key and the legend's position in each drawn frame.
    sealed class FrameRecorder : Component
    {
        public readonly List<(bool IsPressed, float X)> Frames = [];

        /// <summary>
        /// Key and position are read in one call, so each pair belongs to the same frame.
        /// </summary>
        protected internal override void LateStep() => Frames.Add((Input.IsHeld(Keys.D), Game.FindUnit(Hero)!.Owner.X));
    }

    [Fact]
    public void The_legend_moves_in_the_very_frame_of_the_key_press()
    {
        var recorder = new SceneObject("FrameRecorder").Spawn().Add<FrameRecorder>();
        // One frame without the key comes first, as the check below needs a frame before the
        // press.
        Host.Frame();
        Host.Hold(Keys.D, 0.1f);
        int press = recorder.Frames.FindIndex(frame => frame.IsPressed);
        // FindIndex gives -1 if no frame saw the key and 0 if none came before it; both must fail
        // here, before press - 1 is used as an index.
        Assert.True(press > 0);
        Assert.True(recorder.Frames[press].X > recorder.Frames[press - 1].X, string.Join(" ", recorder.Frames));
    }

    [Fact]
    public void The_server_hears_of_a_walk_ten_times_a_second_and_once_of_its_end()
    {
        Host.Hold(Keys.D, 1);
        // The extra second leaves time for the closing order. One second of walking gives about
        // ten steps, and the range allows for that last one.
        Host.Run(1);
        var steps = Orders("j");
        Assert.InRange(steps.Count, 9, 12);
        Assert.All(steps.SkipLast(1), step => Assert.Equal((3, 0), (step.Float("vx"), step.Float("vy"))));
        Assert.Equal((0, 0), (steps[^1].Float("vx"), steps[^1].Float("vy")));
    }

    [Fact]
    public void A_walking_key_takes_the_last_selected_legend_unless_the_player_is_in_a_menu()
    {
        // Without control the key has to ask for the legend, and that request is the order counted
        // at the end.
        Do("controlEnd", new());
        CommandHud.instance!.OpenShop();
        Host.Hold(Keys.D, 0.2f);
        CommandHud.instance.CloseShop();
        Game.pauseMenu!.Active = true;
        Host.Hold(Keys.D, 0.2f);
        Assert.Empty(Orders());
        Game.pauseMenu.Active = false;
        UserInterface.instance!.SelectUnit(null, justFollow: false, forceControlToEnd: false); // as a click on the ground does
        Host.Hold(Keys.D, 0.2f);
        // Nobody is selected any more, yet the order names the hero. Single also demands that
        // holding the key does not repeat the request.
        var order = Assert.Single(Orders());
        Assert.Equal(("Control", Hero), (order.Text("c"), order.Int("id")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_legend_that_rises_follows_the_key_that_is_held_already(bool hasPlayerLookedElsewhere)
    {
        Game.units[Hero].Death();
        Do("controlEnd", new());
        if (hasPlayerLookedElsewhere)
            UserInterface.instance!.SelectUnit(null, justFollow: false, forceControlToEnd: false);
        // The key goes down once, before the revival, so the order that follows cannot come from a
        // new press.
        Host.KeyDown(Keys.D);
        Host.Run(0.5f);
        Assert.Empty(Orders());
        Game.units[Hero].Revive();
        Host.Run(0.5f);
        Host.KeyUp(Keys.D);
        Assert.Equal("Control", Assert.Single(Orders()).Text("c"));
    }

    [Fact]
    public void A_press_on_a_spell_whose_legend_has_just_fallen_selects_nobody_behind_it()
    {
        var spell = Hud.instance!.controlInterface!.controlSpellButtons[0].Owner;
        // Pointers take screen points, so the middle of the button goes from its own space to the
        // world and then through its canvas to the screen.
        var place = Canvas.Of(spell)!.ToScreen(spell.ToWorld(new(spell.Rect.Center, 0)).AsVector2());
        Game.units[Hero].Death();
        Do("controlEnd", new());
        // Eight rounds of 0.3 s make 2.4 s of repeated presses, and the fallen hero must stay
        // selected after each of them.
        for (int i = 0; i < 8; i++) // longer than a single press would be kept
        {
            Host.Run(0.2f);
            Host.PointerDown(place);
            Host.Run(0.1f);
            Host.PointerUp();
            Assert.Equal(Hero, UserInterface.instance!.selectedUnit?.id);
        }
        // After a second without a press the same place no longer holds the selection, and the
        // press clears it.
        Host.Run(1);
        Host.PointerDown(place);
        Assert.Null(UserInterface.instance!.selectedUnit);
    }

    [Fact]
    public void The_stick_goes_with_a_press_on_it_and_steers_towards_one_beside_it()
    {
        var hero = Game.units[Hero];
        Host.PointerDown(new(140, 130));
        Host.Run(0.2f);
        Assert.Equal(default, hero.position);
        // The first press left the hero at rest; holding on just 3 pixels higher steers him
        // straight up, so direction is measured from where the stick was pressed.
        Host.PointerDown(new(140, 133));
        Host.Run(0.2f);
        Assert.True(hero.position is { X: 0, Y: > 0.5f });
        Host.PointerUp();
        var rest = hero.position;
        Host.Run(0.2f);
        Assert.Equal(rest, hero.position);
        // A new press to the side steers at once. Y must not change at all, so the direction is
        // purely along x.
        Host.PointerDown(new(235, 124));
        Host.Run(0.2f);
        Assert.Equal(rest.Y, hero.position.Y);
        Assert.True(hero.position.X > 0.5f);
    }

    [Fact]
    public void A_wall_is_slid_along_and_never_entered()
    {
        var wall = new SceneObject("Wall")
        {
            new PolygonCollider { Layer = "Boundaries", Points = [new(1, -50), new(2, -50), new(2, 50), new(1, 50)] },
        }.Spawn();
        Host.Hold(Keys.D, 2);
        var hero = Game.units[Hero];
        // The wall's near face is at x = 1, and the hero's own extent keeps him a little short of
        // it.
        Assert.InRange(hero.position.X, 0.8f, 1);
        float y = hero.position.Y;
        Host.Hold(Keys.D, 0.3f);
        Assert.Equal(y, hero.position.Y, 0.01f);
        wall.DestroyNow();
    }

    [Fact]
    public void Letters_that_are_typed_steer_nobody()
    {
        var field = new TextField();
        var text = new SceneObject("Text", Place.Fill()) { new Label() };
        new SceneObject("Chat")
        {
            new Canvas(),
            new SceneObject("Field", Place.Center(200, 50)) { new Image(), field, text },
        }.Spawn();
        Host.Frame();
        Interface.Focus = field;
        Host.Hold(Keys.D, 0.3f);
        Host.Hold(Keys.Space, 0.3f);
        // D would have moved the hero along x, so a zero shows that the focused field kept the key
        // from him.
        Assert.Equal(0, Game.units[Hero].position.X);
    }
}
