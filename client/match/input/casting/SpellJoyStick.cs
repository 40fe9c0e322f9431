// The aiming stick that opens over a spell button. Its rim corresponds to the spell's full range.
public sealed class SpellJoyStick : Component
{
    // Minimum distance from the bottom edge when it opens under the pointer, as a fraction of the screen's height.
    const float bottomCap = 0.1f;

    const float IdleAlpha = 0.5f;

    // The ring, and the knob on top of it.
    public required Image joystickBounds,
        joystickStick;

    // How far the ring had to move into the window. The aim does not jump: the knob slides under the pointer only as that nears the rim.
    Vector2 slip;

    Place Knob => joystickStick.Owner.Place!;
    float Rim => Owner.Size.X / 2;

    // Whether the player has dragged. Until then the spell aims automatically.
    public bool IsAiming { get; private set; }

    // With length 1, or zero until the player aims.
    public Vector2 GetDirection() => IsAiming ? GetLocationInCircle().Unit : default;

    // With length 1 at the rim.
    public Vector2 GetLocationInCircle() => Knob.Offset / Rim;

    // `aim` is the spell's automatic aim.
    public void FirstContact(SceneObject button, Press press, Vector2 aim)
    {
        Owner.Active = true;
        Owner.Position = button.ToWorld(new(button.Rect.Center, 0));
        ResetJoystick();
        if (QuorvaleSettings.DynamicSpellJoystick())
        {
            Knob.Offset = aim * Rim;
            Owner.Position = Owner.ToWorld(new(press.In(Owner) - Knob.Offset, 0));
        }
        StayInWindow();
    }

    void StayInWindow()
    {
        var screen = Host.Current.ScreenSize;
        var middle = Owner.Position.AsVector2();
        float scale = Owner.ToWorld(Vector3.UnitX).X - middle.X,
            rim = Rim * scale;
        var inside = Vector2.Clamp(middle, new(rim, MathF.Max(rim, bottomCap * screen.Y)), screen - new Vector2(rim));
        Owner.Position = new(inside, 0);
        slip = (middle - inside) / scale;
    }

    void ResetJoystick()
    {
        Knob.Offset = default;
        Show(IdleAlpha);
    }

    public void DragBegin(Press press)
    {
        IsAiming = true;
        Show(1);
        Drag(press);
    }

    public void Drag(Press press)
    {
        float moved = Vector2.Distance(press.Start, press.Position) / Interface.Scale;
        var way = press.In(Owner) - slip * Math.Clamp(2 - 2 * moved / Rim, 0, 1);
        Knob.Offset = way.Length() > Rim ? way.Unit * Rim : way;
    }

    public void TurnOff()
    {
        IsAiming = false;
        Owner.Active = false;
    }

    void Show(float alpha) => joystickBounds.Color = joystickStick.Color = Color.White.Fade(alpha);
}
