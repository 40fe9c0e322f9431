/// Steers a legend.
public class Joystick : Component
{
    public Vector3 GetDirection() => default;

    public void ResetJoystick() { }
}
