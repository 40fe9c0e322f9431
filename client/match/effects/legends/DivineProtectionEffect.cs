// A bubble that flies from its caster to whom it protects. It flinches at every blow, and its colour tells how much it still takes.
public sealed class DivineProtectionEffect : ShellEffect
{
    const float FlightTime = 0.3f;

    // Shares of the shield from which on it looks whole, or only damaged.
    const float Whole = 0.69f,
        Damaged = 0.29f;

    static readonly Color originalColor = "#8FD6FF",
        yellowColor = "#FFD35C",
        redColor = "#FF6A5A";

    public required Sprite bubble;

    Unit? sourceUnit;
    float flight;

    public override void Init(Fields data)
    {
        sourceUnit = Game.FindUnit(data.Int("f"));
        flight = sourceUnit == null || sourceUnit == unit ? 1 : 0;
        bubble.Color = originalColor;
        base.Init(data);
    }

    protected override void Step()
    {
        if (!unit.Exists() || unit.isDead)
        {
            ObjectPoolable.RemoveAfter(this, 0);
            return;
        }
        flight = MathF.Min(flight + Time.Step / FlightTime, 1);
        var place = unit.Owner.Position;
        Owner.Position = flight < 1 && sourceUnit.Exists() ? Vector3.Lerp(sourceUnit.Owner.Position, place, flight) : place;
    }

    // "t" is what the shield could take at first, "v" what is left.
    public override void ProcessCommand(Fields data)
    {
        float left = data.Float("v") / data.Float("t");
        if (left <= 0)
            return;
        bubble.Color =
            left > Whole ? originalColor
            : left > Damaged ? yellowColor
            : redColor;
        animator.Play("hit");
    }
}
