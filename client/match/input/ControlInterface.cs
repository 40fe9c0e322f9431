/// Joystick, attack and spell buttons of the steered legend.
public class ControlInterface : Component
{
    public Joystick? joystick;

    public void Init(Unit unit) { }
}
