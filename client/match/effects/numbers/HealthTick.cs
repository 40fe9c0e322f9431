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

    /// Numbers that start within so many seconds on one place make room for each other.
    const float Crowded = 0.08f;
    static readonly (float Time, Vector2 Place, float Height)[] starts = new (float, Vector2, float)[16];
    static int newest;

    Vector2 velocity;
    float elapsedTime;
    bool isFalling;

    /// `direction` is the side to which it drifts, `percentOfTotal` the share of the unit's health.
    public void init(int direction, Vector3 position, int amount, DisplayType type, bool isCrit, float percentOfTotal)
    {
        float size = minSize;
        if (percentOfTotal > maxPercent)
            size = maxSize + HugePoints;
        else if (percentOfTotal > 0)
            size = float.Lerp(minSize, maxSize, percentOfTotal / maxPercent) + amount / 75;
        if (isCrit && percentOfTotal > 0)
            size += CriticalPoints;
        Start(direction, position, amount.ToString("#,##0", CultureInfo.InvariantCulture), type, size, isCrit ? Weight.Bold : Weight.SemiBold);
    }

    public void init(int direction, Vector3 position, string message, DisplayType type) =>
        Start(direction, position, message, type, minSize, Weight.SemiBold);

    void Start(int direction, Vector3 position, string message, DisplayType type, float size, Weight weight)
    {
        velocity = StartVelocity(direction, initialUpSpeed);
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
        (block.Size, block.Weight) = (MathF.Floor(size) * PointSize, weight);
        Owner.Position = new(FindRoom(position.AsVector2(), block.Size), position.Z - Before);
    }

    public static Vector2 StartVelocity(int direction, float upSpeed) => new Vector2(Dice.Share * 1.5f * direction, upSpeed + Dice.Share) * 0.8f;

    /// Above those that have just popped up there.
    static Vector2 FindRoom(Vector2 place, float height)
    {
        for (int i = 0; i < starts.Length; i++)
        {
            var other = starts[i];
            float room = (height + other.Height) / 2;
            var way = Vector2.Abs(other.Place - place);
            if (MathF.Abs(Time.Now - other.Time) > Crowded || way.X > 2 * room || way.Y > room - 0.01f)
                continue;
            place.Y = other.Place.Y + room;
            i = -1; // somebody may be there too
        }
        starts[newest] = (Time.Now, place, height);
        newest = (newest + 1) % starts.Length;
        return place;
    }

    protected override void Activated() => ObjectPoolable.RemoveAfter(this, lifeTime);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= lifeTime / 2)
            text.Block.Color = text.Block.Color.Fade(Sixtieths.Left(0.95f));
        if (isFalling)
            velocity.Y += Gravity * Time.Step;
        velocity *= Sixtieths.Left(isFalling ? 0.98f : 0.95f);
        Owner.Position += new Vector3(velocity * Time.Step, 0);
    }
}
