/// The ring within which a tower shoots.
public class AttackRadiusDisplay : Component
{
    public void SetUp(Unit unit, float range) { }

    public void SwapTargets(Unit? target) { }
}
