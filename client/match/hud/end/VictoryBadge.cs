// Shakes the screen when its coat of arms lands.
sealed class VictoryBadge : Component
{
    // Real seconds, and canvas units.
    const float duration = 0.3f,
        magnitude = 14;

    // What has an impact, of the coat of arms' own events.
    static readonly string[] landings = ["swords-clang", "crack"];

    public required Group shaker;

    protected override void Created() => Owner.Skeleton.EventReached += Land;

    void Land(string name)
    {
        if (landings.Contains(name))
            ShakeScreen();
    }

    void ShakeScreen()
    {
        this.Tween(1, 0, duration, strength => shaker.Shift = magnitude * strength * new Vector2(Dice.Between(-1, 1), Dice.Between(-1, 1)));
        SoundManager.PlaySoundInterface("PlatformSlam", 128, SoundManager.MIXER_GROUP.DEFAULT, 0.8f, false);
    }
}
