/// Aims a spell.
public class ControlSpellCast : Component
{
    public void CancelCast() { }
}
