// A number or a word that pops out of a unit.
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

    const float Gravity = -6,
        CriticalPoints = 5,
        HugePoints = 10;
    const int AmountForPoint = 75;

    public required WorldText text;

    // Physical damage, magic damage, and true damage, which no armour reduces.
    public Color normalColor = "#FFB547";
    public Color magicColor = "#D08CFF";
    public Color trueColor = "#FFFFFF";
    public Color healingColor = "#8DF07A";
    public Color expColor = "#FFD35C";

    // Game units per second.
    public float initialUpSpeed = 6;

    // Font sizes for the smallest change and for a change of `maxPercent` of the unit's health.
    public float minSize = 25,
        maxSize = 40;
    public float maxPercent = 0.5f;

    // Critical hits are bold instead.
    public Weight fontStyle = Weight.SemiBold;

    // Seconds.
    public float lifeTime = 0.7f;

    Vector2 velocity;
    float elapsedTime;
    bool isFalling;

    // `direction` is the side to which it drifts, `percentOfTotal` the amount as a fraction of the unit's health.
    public void init(int direction, Vector3 position, int amount, DisplayType type, bool isCrit, float percentOfTotal)
    {
        AdjustSize(amount, isCrit, percentOfTotal);
        Start(direction, position, Amounts.Grouped(amount), type);
    }

    public void init(int direction, Vector3 position, string message, DisplayType type)
    {
        AdjustSize(0, false, 0);
        Start(direction, position, message, type);
    }

    // Bigger hits get bigger numbers.
    void AdjustSize(int amount, bool isCrit, float percentOfTotal)
    {
        float size = minSize;
        if (percentOfTotal > maxPercent)
            size = maxSize + HugePoints;
        else if (percentOfTotal > 0)
            size = float.Lerp(minSize, maxSize, percentOfTotal / maxPercent) + amount / AmountForPoint;
        bool isStressed = isCrit && percentOfTotal > 0;
        text.Block.Size = FloatingText.SizeOf(isStressed ? size + CriticalPoints : size) * FloatingText.PointSize;
        text.Block.Weight = isStressed ? Weight.Bold : fontStyle;
    }

    void Start(int direction, Vector3 position, string message, DisplayType type)
    {
        velocity = FloatingText.StartVelocity(direction, initialUpSpeed);
        elapsedTime = 0;
        isFalling = type is not (DisplayType.Healing or DisplayType.Exp);
        var block = text.Block;
        block.Text = type == DisplayType.Healing ? "+" + message : message;
        block.Color = type switch
        {
            DisplayType.MagicDamage => magicColor,
            DisplayType.TrueDamage => trueColor,
            DisplayType.Healing => healingColor,
            DisplayType.Exp => expColor,
            _ => normalColor,
        };
        FloatingText.Start(text, position);
    }

    protected override void Activated() => ObjectPoolable.RemoveAfter(this, lifeTime);

    protected override void Deactivated() => FloatingText.End(text);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= lifeTime / 2)
            text.Block.Color = Sixtieths.Decay(text.Block.Color, 0.95f);
        if (isFalling)
            velocity.Y += Gravity * Time.Step;
        velocity *= Sixtieths.Decay(isFalling ? 0.98f : 0.95f);
        FloatingText.Move(text, velocity * Time.Step);
    }
}
