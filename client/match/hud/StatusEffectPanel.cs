/// What the selected unit is under.
public class StatusEffectPanel : Component
{
    public void SelectNewUnit(Unit unit) { }
}
