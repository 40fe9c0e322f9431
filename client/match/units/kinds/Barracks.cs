/// Where creeps come from, and the cages of goblins. It does nothing itself.
public sealed class Barracks : Building
{
    /// Cages show their bar only when somebody has hit them.
    protected override bool ShowsHealthBar => base.ShowsHealthBar && health != maxHealth;
}
