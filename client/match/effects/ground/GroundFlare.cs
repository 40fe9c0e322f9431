// A ring as wide as a legend's second spell reaches.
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
