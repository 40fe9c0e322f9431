// A shield bubble that flies from the caster to the protected unit. It pulses when hit, and its colour shows the strength left.
public sealed class DivineProtectionEffect : ShellEffect
{
    const float FlightTime = 0.3f;

    // Above these fractions of its strength the shield looks intact or damaged.
    const float IntactAbove = 0.69f,
        DamagedAbove = 0.29f;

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

    // "t" is the shield's total strength, "v" what is left of it.
    public override void ProcessCommand(Fields data)
    {
        float left = data.Float("v") / data.Float("t");
        if (left <= 0)
            return;
        bubble.Color =
            left > IntactAbove ? originalColor
            : left > DamagedAbove ? yellowColor
            : redColor;
        animator.Play("hit");
    }
}
