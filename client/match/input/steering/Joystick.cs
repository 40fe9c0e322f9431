// Steers a legend with the pointer. A press on the ring centres it there; a press beside it steers that way immediately.
public sealed class Joystick : Component, IPressable
{
    // A press within this fraction of the screen's width counts as on the ring.
    static float radi => ControlInterface.IsTablet ? 0.065f : 0.07f;

    // How far the ring shifts towards a press beside it, in canvas units.
    const float Nudge = 20;

    const float IdleAlpha = 0.6f;

    // The ring, and the knob on top of it.
    public required Image joystickBounds,
        joystickStick;

    // Shows a new player how it works.
    public SceneObject? howToUseJoystickAnimation;

    [NotCloned]
    Press? press;

    Place Ring => joystickBounds.Owner.Place!;

    public bool IsDragging => Push != default;

    // With length 1: even the smallest push counts in full.
    public Vector3 GetDirection() => new(Push.Unit, 0);

    // From the ring's middle to the knob.
    Vector2 Push
    {
        get
        {
            if (press == null)
                return default;
            var way = From(press);
            float most = Ring.Size.X / 2;
            return way.Length() > most ? way.Unit * most : way;
        }
    }

    Vector2 From(Press press) => press.In(Owner) - Owner.Rect.Center - Ring.Offset;

    protected override void Activated()
    {
        ResetJoystick();
        howToUseJoystickAnimation?.Active = false;
    }

    public void ResetJoystick()
    {
        DragEnd();
        Ring.Offset = default;
    }

    void IPressable.Pressed(Press press)
    {
        GetPlacement(press);
        DragBegin(press);
    }

    void IPressable.Released(Press press) => ResetJoystick();

    // Places the ring for a new press.
    void GetPlacement(Press newPress)
    {
        ResetJoystick();
        var way = From(newPress);
        bool isOnRing = way.Length() < radi * Host.Current.ScreenSize.X / Interface.Scale;
        Ring.Offset = isOnRing ? way : way.Unit * Nudge;
    }

    // From now on the knob follows the press.
    void DragBegin(Press newPress)
    {
        press = newPress;
        Show(1);
    }

    void DragEnd()
    {
        press = null;
        Show(IdleAlpha);
    }

    protected override void LateStep() => joystickStick.Owner.Place!.Offset = Push;

    void Show(float alpha) => joystickBounds.Color = joystickStick.Color = Color.White.Fade(alpha);
}
