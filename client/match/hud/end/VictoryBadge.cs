// Shakes the badge when it lands.
sealed class VictoryBadge : Component
{
    // In real seconds and canvas units.
    const float duration = 0.3f,
        magnitude = 14;

    // The badge's animation events that cause a shake.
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
        SoundManager.PlaySoundInterface("PlatformSlam", volume: 0.8f);
    }
}
