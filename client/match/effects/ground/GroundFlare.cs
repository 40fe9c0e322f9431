// A ring that shows the radius of a legend's second spell.
public sealed class GroundFlare : Component
{
    public string unitClass = "pyromaniac";
    public required DisplayRadiusToEclipse ellipse;

    protected override void FirstStep()
    {
        string? spell = Tuner.GetUnitParameter(unitClass, "spells")[1].Text;
        if (spell != null && Tuner.HasUnitSpellParameter(unitClass, spell, "affectRadius"))
            ellipse.SetNewSize(Tuner.GetUnitSpellParameter(unitClass, spell, "affectRadius").Number);
    }
}
