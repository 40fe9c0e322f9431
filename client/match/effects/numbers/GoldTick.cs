using System.Globalization;

// Gold that somebody has earned.
public sealed class GoldTick : Component
{
    const float LastHitPoints = 5,
        LargePoints = 50;

    // Of the bonus that is counted over, a second.
    const float CountSpeed = 20;

    public required WorldText text;
    public required Sprite coinIcon;

    // The line below with what came on top.
    public required WorldText bonusText;

    public Color normalColor = "#FFD35C";

    // Without it the number ends in "g".
    public bool displayGoldIcon = true;

    public float initialUpSpeed = 6;
    public float minSize = 25;

    // Size of the bonus as a share of the number's.
    public float sizeRatio = 0.5f;

    // It fades from half of this on and is gone after three times as long. In seconds; twice as long with a bonus.
    public float lifeTime = 0.7f;

    // Seconds before the bonus is counted over.
    public float waitTime = 0.5f;

    Vector2 velocity;
    float basicAmount,
        bonusAmount;
    float elapsedTime;

    public void init(int direction, Vector3 position, int amount, bool isLastHit, int bonusAmount)
    {
        velocity = FloatingText.StartVelocity(direction, initialUpSpeed);
        (basicAmount, this.bonusAmount) = (amount, bonusAmount);
        coinIcon.Owner.Active = displayGoldIcon;
        text.Block.Text = Write(amount) + (displayGoldIcon ? "" : "g");
        text.Block.Color = normalColor;
        float size = MathF.Floor(minSize + amount / 25 + (isLastHit ? LastHitPoints : 0));
        text.Block.Size = size * FloatingText.PointSize;
        Owner.Position = FloatingText.StartPlace(position, text.Block.Size);
        if (size > LargePoints)
            coinIcon.Owner.LocalScale += new Vector3(size / 200);
        bonusText.Owner.Active = bonusAmount >= 1;
        if (bonusAmount >= 1)
            SetUpBonusGold(size);
    }

    void SetUpBonusGold(float mainTextSize)
    {
        lifeTime *= 2;
        bonusText.Block.Text = Write(bonusAmount);
        bonusText.Block.Size = MathF.Floor(mainTextSize * sizeRatio) * FloatingText.PointSize;
    }

    static string Write(float amount) => amount.ToString("+#,##0", CultureInfo.InvariantCulture);

    protected override void FirstStep() => Owner.Destroy(lifeTime * 3);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= lifeTime / 2)
        {
            text.Block.Color = text.Block.Color.Fade(Sixtieths.Left(0.95f));
            bonusText.Block.Color = bonusText.Block.Color.Fade(Sixtieths.Left(0.95f));
            coinIcon.Color = coinIcon.Color.Fade(Sixtieths.Left(0.9f));
        }
        velocity *= Sixtieths.Left(0.95f);
        Owner.Position += new Vector3(velocity * Time.Step, 0);
        if (bonusText.Owner.Active)
            HandleBonusGold();
    }

    void HandleBonusGold()
    {
        bonusText.Owner.LocalPosition -= new Vector3(velocity / 5 * Time.Step, 0);
        waitTime -= Time.Step;
        if (waitTime > 0)
            return;
        float step = MathF.Min(Time.Step * CountSpeed, bonusAmount);
        bonusAmount -= step;
        basicAmount += step;
        text.Block.Text = Write(basicAmount);
        bonusText.Block.Text = Write(bonusAmount);
        bonusText.Owner.Active = bonusAmount > 0;
    }
}
