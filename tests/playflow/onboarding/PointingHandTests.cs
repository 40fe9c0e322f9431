/*
 * Sends the interface commands that steer the pointing hand and its highlights, then reads where
 * the hand is and which motion it plays. Interface builds a command, delivers it and runs one
 * frame, so Hand, Spot and Motion can be read straight afterwards. Units come from HudTest or are
 * created with a fixed id that the commands refer to.
 */
namespace Tests;

public sealed class PointingHandTests : HudTest
{
    static PointAtInterface Hand => UserInterface.instance!.pointAtInterface!;

    static Vector2 Spot => Hand.pointer.Position.AsVector2();

    static string Motion => Hand.pointingHand.Current(0)!.Name;

    // The server's command, for a control or a unit.
    void Interface(string word, string? element = null, int? unit = null)
    {
        var command = new Fields().Put("m", word);
        // Only what was given is put into the command. A unit of -1 is therefore sent, unlike
        // null, and it takes the hand away.
        if (element != null)
            command.Put("e", element);
        if (unit is { } id)
            command.Put("u", id);
        Do("interface", command);
        Host.Frame();
    }

    [Fact]
    public void Points_at_a_control_until_a_unit_is_more_important()
    {
        Interface("pointAt", "ShopButton");
        var shop = UserInterface.instance!.FindInterfaceElement("ShopButton")!;
        Assert.Equal(Shape.BoundsOf(shop).Center, Spot);
        Assert.Equal("isTapping", Motion);
        Interface("pointAtThumb", "ShopButton");
        Assert.Equal("isTappingThumb", Motion);

        Interface("pointAt", unit: Hero);
        // A spot above the button's top edge shows that the hand has moved from the shop to the
        // hero.
        Assert.True(Spot.Y > Shape.BoundsOf(shop).Top);
        Interface("pointAt", "ShopButton");
        // Asked for the shop again, the hand stays with the unit, which takes precedence until it
        // is given up.
        Assert.True(Spot.Y > Shape.BoundsOf(shop).Top);
        Interface("pointAt", unit: -1);
        Assert.False(Hand.pointer.IsActive);
    }

    [Fact]
    public void Leads_the_eye_to_a_unit_beyond_the_edge()
    {
        var unit = Create(2);
        unit.Enabled = false; // it would walk back
        unit.Owner.Position = new(1000, 0, 0);
        Interface("pointAt", unit: 2);
        // The unit stands far to the right, so the hand stops at the screen's edge, at 1280, and
        // points instead of tapping.
        Assert.Equal((1280, "isPointing"), (Spot.X, Motion));
        Assert.Equal(-90, Hand.rotation.LocalAngle, 0.5f);
    }

    [Fact]
    public void Marks_a_unit_from_its_arrival_until_the_lesson_goes_on()
    {
        // Sent a second before unit 2 exists, so the mark must be remembered and applied when the
        // unit arrives.
        Mark(true);
        Host.Run(1);
        var unit = Create(2);
        Host.Frame();
        Assert.True(IsMarked());
        Mark(false);
        // The ripple may take a moment to fade, so it is looked for only after 1.5 seconds.
        Host.Run(1.5f);
        Assert.False(IsMarked());

        void Mark(bool isOn) => Do("interface", new Fields().Put("m", "highlight").Put("u", 2).Put("h", isOn));
        bool IsMarked() => unit.Owner.Children.Any(child => child.Name == "HighlightRipple");
    }

    [Fact]
    public void Every_named_control_can_be_found()
    {
        string[] names =
        [
            "Menu",
            "ShopButton",
            "Map",
            "Gold",
            "Items",
            "Joystick",
            "Attack",
            "Spell1",
            "Spell3",
            "CommanderSpell",
            "Lane",
            "BUY",
        ];
        Assert.All(names, name => Assert.NotNull(UserInterface.instance!.FindInterfaceElement(name)));
        Interface("hide", "Map");
        Assert.NotNull(ClickMap.Find("Menu")); // the way out
    }
}
