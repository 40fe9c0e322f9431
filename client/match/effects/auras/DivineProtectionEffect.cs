// A shield bubble that flies from the caster to the protected unit. It flinches when hit, and its colour shows the strength left.
public sealed class DivineProtectionEffect : ShellEffect
{
    // The share of its flight per second.
    const float FlightSpeed = 2;

    const float InFrontOfUnit = 0.01f;

    // Above these percentages of its strength it is full, damaged or nearly broken.
    const float FullAbove = 69,
        DamagedAbove = 29;

    // How much it grows when hit, and for how many seconds.
    const float Flinch = 0.05f,
        FlinchTime = 0.1f;

    // Opacity lost per sixtieth of a second at the end.
    const float FadeSpeed = 0.01f;

    public required Sprite renderer;
    public required ShieldOffsetMat glow;

    Unit? sourceUnit;
    int durability;
    float destinationTime,
        flinchTime;

    protected override float Swollen => 1 / 4f;
    protected override float Settled => 1 / 5f;

    public override void Init(Fields data)
    {
        sourceUnit = Game.FindUnit(data.Int("f"));
        destinationTime = sourceUnit == null || sourceUnit == unit ? 1 : 0; // out of sight, or itself
        durability = 3;
        flinchTime = 0;
        renderer.Color = Color.White;
        glow.ChangeShieldColor(durability);
        base.Init(data);
    }

    protected override void Step()
    {
        if (!unit.Exists() || unit.isDead)
        {
            ObjectPoolable.RemoveAfter(this, 0);
            return;
        }
        base.Step();
        if (unit == null)
            return; // it has just gone
        SetDestination(unit);
        if (flinchTime > 0)
            HitChangeColor();
    }

    // It flies to the unit and then stays on it.
    void SetDestination(Unit unit)
    {
        destinationTime = MathF.Min(destinationTime + FlightSpeed * Time.Step, 1);
        var destination = unit.Owner.Position + new Vector3(0, unit.Height / 2, -InFrontOfUnit);
        Owner.Position =
            destinationTime < 1 && sourceUnit.Exists()
                ? Vector3.Lerp(sourceUnit.Owner.Position, destination, destinationTime)
                : destination;
    }

    // "t" is the shield's total strength, "v" what is left of it.
    public override void ProcessCommand(Fields data)
    {
        float shieldRatio = data.Float("v") / data.Float("t") * 100;
        durability =
            shieldRatio > FullAbove ? 3
            : shieldRatio > DamagedAbove ? 2
            : shieldRatio > 0 ? 1
            : durability;
        flinchTime = FlinchTime;
    }

    // Its new colour shows after the flinch.
    void HitChangeColor()
    {
        flinchTime -= Time.Step;
        if (flinchTime > 0)
            Owner.LocalScale = new(Size + Flinch);
        else
        {
            Owner.LocalScale = new(Size);
            glow.ChangeShieldColor(durability);
        }
    }

    protected override void Vanish()
    {
        renderer.Color = renderer.Color with { A = MathF.Max(0, renderer.Color.A - FadeSpeed * Sixtieths.Elapsed) };
        base.Vanish();
    }
}
