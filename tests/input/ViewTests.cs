/*
 * Checks what the camera shows and whom it follows through pans, drags, selections, the shop and
 * shakes. Most tests first end the control of the hero, so that the view is free to go elsewhere.
 * They then move it through UserInterface or the pointer, let the host run, and measure the
 * camera's region or read the view reports that the server heard.
 */
namespace Tests;

public sealed class ViewTests : InputTest
{
    static Vector2 View => Camera.Main!.Region.Center;

    static UserInterface Player => UserInterface.instance!;

    void LookAround()
    {
        Do("controlEnd", new());
        Player.SelectUnit(null, justFollow: false, forceControlToEnd: false);
        Host.Run(1); // the view comes to rest
        // The result is ignored; the call is there to clear away the orders heard so far.
        Orders();
    }

    [Fact]
    public void A_pan_of_no_length_ends_at_once_and_the_next_follows()
    {
        // A duration of zero must neither block the queue nor spoil the position from which the
        // next pan starts.
        Player.AddCameraPan(new(new Vector3(View, 0), 0, holdsAtEnd: false));
        var points = new FieldList();
        foreach (float x in new[] { View.X, 6, 6 })
            points.Add(new Fields().Put("x", x).Put("y", View.Y));
        Player.AddCameraPan(new(new Fields().Put("t", 1f).Put("l", true).Put("positions", points)));
        Host.Run(0.5f);
        // Halfway along a leg from 0 to 6 the view is near 3.
        Assert.InRange(View.X, 2.5f, 3.5f);
        Host.Run(1);
        Assert.Equal(6, View.X, 0.01f);
        Assert.False(Player.IsInterfaceLocked());
        Assert.Null(Player.controlUnit);
    }

    [Fact]
    public void Who_follows_nobody_at_the_start_is_led_to_the_own_middle_legend()
    {
        LookAround();
        Create(7, "hero", new(12, 0));
        Game.time = 4.5f;
        // Unit 7 is announced first and for the same lane, so neither arrival nor lane alone may
        // decide; the legend has to be the player's own.
        foreach (int legend in new[] { 7, Hero })
            Do("s", new Fields().Put("id", legend).Put("ailane", "mid"));
        Assert.Equal(Hero, Player.selectedUnit?.id);
    }

    [Fact]
    public void The_map_goes_with_the_pointer_as_far_as_there_is_land()
    {
        LookAround();
        var before = View;
        Host.Drag(new(700, 360), new(400, 360));
        // Dragging 300 pixels to the left moves the view right by the same distance in world
        // units, which keeps the land under the pointer.
        Assert.Equal(300 / Camera.Main!.PixelsPerUnit, View.X - before.X, 0.1f);
        // Twenty drags of 1150 pixels ask for far more than the map has, so only its edge can stop
        // the view.
        for (int i = 0; i < 20; i++)
            Host.Drag(new(1200, 360), new(50, 360));
        Host.Run(2);
        Assert.InRange(Camera.Main.Region.Right, 35, 39.5f); // the cards at the left hide some of it
    }

    [Theory]
    [InlineData(-28.6f)]
    [InlineData(28.6f)]
    public void The_shop_leaves_the_legend_in_view_in_either_base(float x)
    {
        var legend = Create(7, "hero", new(x, 0), isOwn: true);
        Do("controlEnd", new());
        Player.SelectUnit(legend, justFollow: true, forceControlToEnd: true);
        CommandHud.instance!.OpenShop();
        Host.Run(2);
        // The legend has to stand clear of the left 315 pixels and at least 75 pixels clear of the
        // shop on the right.
        Assert.InRange(Camera.Main!.ToScreen(legend.Owner.Position).X, 315, 1280 - ShopScreen.Reach - 75);
    }

    [Fact]
    public void Nobody_follows_a_foe_who_has_turned_invisible()
    {
        Do("controlEnd", new());
        var foe = Create(7, "hero", View);
        Player.SelectUnit(foe, justFollow: false, forceControlToEnd: true);
        Host.Run(0.1f);
        Assert.Same(foe, Player.followUnit);
        foe.Hidden = true;
        Host.Run(0.1f);
        Assert.Null(Player.followUnit);
    }

    [Fact]
    public void A_drag_that_begins_on_a_unit_moves_the_map_behind_it()
    {
        LookAround();
        Create(7, "hero", View);
        Host.Run(0.1f);
        float before = View.X;
        // The drag starts 20 pixels from the view's centre, where the unit stands, and ends 200
        // pixels further left.
        Host.Drag(new(640, 380), new(440, 380));
        Assert.Equal(200 / Camera.Main!.PixelsPerUnit, View.X - before, 0.1f);
    }

    [Fact]
    public void The_server_hears_of_the_view_while_it_moves_and_seldom_while_it_rests()
    {
        LookAround();
        Host.Run(20);
        Await(() => Server.Heard.Any(heard => heard.Command == "c"));
        Assert.InRange(Server.Heard.Count(heard => heard.Command == "c"), 1, 2);
        // Earlier reports must be gone, or First below would find one from the time at rest.
        Orders();
        Player.SelectUnit(Create(7, "creepMelee", new(12, 0)), justFollow: true, forceControlToEnd: false);
        Host.Frame();
        Await(() => Server.Heard.Any(heard => heard.Command == "c"));
        var report = Server.Heard.First(heard => heard.Command == "c").Fields;
        // The report gives the creep's place as x and its id as s.
        Assert.Equal((12, 7), (report.Float("x"), report.Int("s")));
        Assert.Equal(MatchView.WatchingWidth, report.Float("w"), 0.01f);
    }

    [Fact]
    public void A_shake_does_not_hold_up_the_view()
    {
        CameraController.instance!.Shake(0.5f, 0.2f);
        Host.Hold(Keys.D, 0.45f);
        Assert.True(CameraController.instance.Owner.X > 0.5f);
        Host.Run(0.5f);
        // The walk moves the controller's object, while the shake may only displace the camera
        // within it and has to leave that offset at exactly zero.
        Assert.Equal(default, Camera.Main!.Owner.LocalPosition);
    }
}
