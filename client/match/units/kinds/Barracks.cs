// Where creeps come from, and the cages of goblins. It does nothing itself.
public sealed class Barracks : Building
{
    // Only when somebody has hit it.
    protected override bool ShowsHealthBar => base.ShowsHealthBar && health != maxHealth;
}
