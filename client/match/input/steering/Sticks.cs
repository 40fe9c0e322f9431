// Builds the on-screen sticks for moving and aiming.
static class Sticks
{
    // Can also be pressed beside its ring.
    public static SceneObject Move(Place place)
    {
        var knob = new SceneObject("Knob", Place.Center(80, 80)) { Piece("stick-knob") };
        var ring = new SceneObject("Ring", Place.Center(176, 176)) { Piece("stick-base"), knob, RoundButtons.Key("WASD") };
        return new("Stick", place)
        {
            new TabletComfortAdjustment(),
            new TouchArea(),
            new Joystick { joystickBounds = ring.Image, joystickStick = knob.Image },
            ring,
        };
    }

    public static SceneObject Aim()
    {
        var ring = Piece("stick-base");
        var knob = new SceneObject("Knob", Place.Center(60, 60)) { Piece("stick-knob") };
        return new("Aim", Place.Center(160, 160))
        {
            ring,
            new SpellJoyStick { joystickBounds = ring, joystickStick = knob.Image },
            knob,
        };
    }

    static Image Piece(string name) => new(Kit.PieceNamed(name)) { IsTouchable = false };
}
