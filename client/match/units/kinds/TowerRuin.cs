/// A tower that falls in on itself, and what is left of it.
sealed class TowerRuin : Component
{
    const float FallTime = 0.7f,
        BetweenBursts = 0.25f;

    /// Share of its height to which the tower is pressed before the ruin shows.
    const float Lowest = 0.3f;

    /// How far it sways, in game units.
    const float Sway = 0.05f;

    required public SceneObject tower;
    required public SceneObject rubble;

    float fallen;

    public static void Place(Vector3 place, Picture tower)
    {
        var falling = new SceneObject("tower") { new Sprite(tower) };
        var rubble = new SceneObject("rubble") { new Sprite(BattlefieldMap.PictureOf("tower-ruin")) };
        rubble.Active = false;
        var ruin = new SceneObject("Tower Ruin") { falling, rubble, new TowerRuin { tower = falling, rubble = rubble } };
        ruin.LocalPosition = place;
        ruin.Spawn();
    }

    protected override void FirstStep()
    {
        Burst();
        After(BetweenBursts, Burst);
        After(2 * BetweenBursts, Burst);
    }

    void Burst()
    {
        var burst = EffectArt.Create("Burst", "tower-fall");
        burst.LocalPosition = Owner.Position - new Vector3(0, 0, 0.1f);
        burst.Spawn().Destroy(EffectArt.LifeOf("tower-fall"));
    }

    protected override void Step()
    {
        if (rubble.Active)
            return;
        fallen += Time.Step / FallTime;
        float share = fallen * fallen;
        tower.LocalScale = new(1 + 0.1f * share, float.Lerp(1, Lowest, share), 1);
        tower.LocalPosition = new(Dice.Between(-Sway, Sway), 0, 0);
        if (fallen < 1)
            return;
        tower.Destroy();
        rubble.Active = true;
    }
}
