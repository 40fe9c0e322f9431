// Where creeps come from. It has no behaviour of its own.
public sealed class Barracks : Building
{
    public override bool CanBeHarmed => false;

    // Only once it has been damaged.
    protected override bool ShowsHealthBar => base.ShowsHealthBar && health != maxHealth;
}
