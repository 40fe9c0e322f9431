// Sizes the ring round the rock giant's totem to its range.
public sealed class RockGiantTotem : Component
{
    public required DisplayRadiusToEclipse ring;

    // The totem itself is scaled after it has been activated. Scenes for developers have no tables.
    protected override void Activated()
    {
        if (Tuner.isLoaded)
            After(0, ShowRange);
    }

    void ShowRange()
    {
        var range = Tuner.GetProjectileParameter("rockGiantTotem", "range");
        if (range.Exists)
            ring.SetNewSize(range.Number / Owner.LocalScale.X);
    }
}
