// A shell of steel around a unit that takes less damage.
public sealed class IronskinEffect : BodyShellEffect
{
    protected override float Swollen => 1 / 7f;
    protected override float Settled => 0.125f;
}
