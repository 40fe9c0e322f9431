using System.Globalization;

/// A number or a word that pops out of a unit.
public sealed class HealthTick : Component
{
    public enum DisplayType
    {
        AttackDamage,
        MagicDamage,
        TrueDamage,
        Healing,
        Exp,
    }

    /// Depth before all units.
    public const float Before = 5;

    /// Of each size point, in game units.
    public const float PointSize = 0.013f;

    const float Gravity = -6,
        CriticalPoints = 5,
        HugePoints = 10;

    public required WorldText text;

    public Color normalColor = "#FFFFFF";
    public Color magicColor = "#D9B8FF";
    public Color trueColor = "#FFE9A3";
    public Color healingColor = "#8DF07A";
    public Color expColor = "#FFD35C";

    /// Game units a second.
    public float initialUpSpeed = 6;

    /// In points, for a change of next to nothing and for one of the share `maxPercent` of a unit's health.
    public float minSize = 25,
        maxSize = 40;
    public float maxPercent = 0.5f;

    /// Seconds.
    public float lifeTime = 0.7f;

    Vector2 velocity;
    float elapsedTime;
    bool isFalling;

    /// `direction` is the side to which it drifts, `percentOfTotal` the share of the unit's health.
    public void init(int direction, Vector3 position, int amount, DisplayType type, bool isCrit, float percentOfTotal)
    {
        init(direction, position, amount.ToString("#,##0", CultureInfo.InvariantCulture), type);
        AdjustSize(amount, isCrit, percentOfTotal);
    }

    public void init(int direction, Vector3 position, string message, DisplayType type)
    {
        velocity = StartVelocity(direction, initialUpSpeed);
        elapsedTime = 0;
        isFalling = type is not (DisplayType.Healing or DisplayType.Exp);
        Owner.Position = position - new Vector3(0, 0, Before);
        text.Block.Text = type == DisplayType.Healing ? "+" + message : message;
        text.Block.Color = type switch
        {
            DisplayType.MagicDamage => magicColor,
            DisplayType.TrueDamage => trueColor,
            DisplayType.Healing => healingColor,
            DisplayType.Exp => expColor,
            _ => normalColor,
        };
        SetSize(minSize, Weight.SemiBold);
    }

    public static Vector2 StartVelocity(int direction, float upSpeed) => new Vector2(Dice.Share * 1.5f * direction, upSpeed + Dice.Share) * 0.8f;

    void AdjustSize(int amount, bool isCrit, float percentOfTotal)
    {
        if (percentOfTotal <= 0)
            return;
        float size = percentOfTotal > maxPercent
            ? maxSize + HugePoints
            : float.Lerp(minSize, maxSize, percentOfTotal / maxPercent) + amount / 75;
        SetSize(isCrit ? size + CriticalPoints : size, isCrit ? Weight.Bold : Weight.SemiBold);
    }

    void SetSize(float points, Weight weight)
    {
        text.Block.Size = MathF.Floor(points) * PointSize;
        text.Block.Weight = weight;
    }

    protected override void Activated() => ObjectPoolable.RemoveAfter(this, lifeTime);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= lifeTime / 2)
            text.Block.Color = Sixtieths.Left(text.Block.Color, 0.95f);
        if (isFalling)
            velocity.Y += Gravity * Time.Step;
        velocity *= Sixtieths.Left(isFalling ? 0.98f : 0.95f);
        Owner.Position += new Vector3(velocity * Time.Step, 0);
    }
}
