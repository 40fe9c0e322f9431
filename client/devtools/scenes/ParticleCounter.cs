// Counts the particles of some emitters and switches hidden ones on, one with each press of a key.
sealed class ParticleCounter : Component
{
    public required IReadOnlyList<SceneObject> particleSystemParents;

    List<Particles> pSystems = [];
    Label? text;

    protected override void FirstStep()
    {
        text = Owner.Find<Label>();
        pSystems = [.. particleSystemParents.SelectMany(parent => parent.FindAllBelow<Particles>(withInactive: true))];
    }

    protected override void Step()
    {
        int count = 0;
        foreach (var system in pSystems)
            count += system.Alive.Length;
        text?.Text = $"Particles: {Amounts.Grouped(count)}";
        if (Input.WasPressed(Keys.A))
            IncreaseParticles();
    }

    public void IncreaseParticles() => pSystems.Find(system => !system.Owner.Active)?.Owner.Active = true;

    public static void ReturnToTown() => Scenes.Load("Town");
}
