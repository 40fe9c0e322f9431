// A floating number that shows earned gold.
public sealed class GoldTick : Component
{
    const float LastHitPoints = 5,
        LargePoints = 50;

    // Gold per second that moves from the bonus line to the main number.
    const float CountSpeed = 20;

    public required WorldText text;
    public required Sprite coinIcon;

    // The line below the number, which shows the bonus gold.
    public required WorldText bonusText;

    public Color normalColor = "#FFD35C";

    // Without it the number ends in "g".
    public bool displayGoldIcon = true;

    public float initialUpSpeed = 6;
    public float minSize = 25;

    // The bonus's font size relative to the number's.
    public float sizeRatio = 0.5f;

    // Seconds; doubled with a bonus. The text starts to fade after half of this and is destroyed after three times this.
    public float lifeTime = 0.7f;

    // Seconds before the bonus starts to move to the main number.
    public float waitTime = 0.5f;

    Vector2 velocity;
    float basicAmount,
        bonusAmount;
    float elapsedTime;

    public void init(int direction, Vector3 position, int amount, bool isLastHit, int bonusAmount)
    {
        velocity = FloatingText.StartVelocity(direction, initialUpSpeed);
        basicAmount = amount;
        this.bonusAmount = bonusAmount;
        coinIcon.Owner.Active = displayGoldIcon;
        text.Block.Text = Write(amount) + (displayGoldIcon ? "" : "g");
        text.Block.Color = normalColor;
        float size = FloatingText.SizeOf(minSize + amount / 25 + (isLastHit ? LastHitPoints : 0));
        text.Block.Size = size * FloatingText.PointSize;
        FloatingText.Start(text, position);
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

    static string Write(float amount) => amount.ToString("+#,###", Languages.Numbers);

    protected override void FirstStep() => Owner.Destroy(lifeTime * 3);

    protected override void Deactivated() => FloatingText.End(text);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= lifeTime / 2)
        {
            text.Block.Color = Sixtieths.Decay(text.Block.Color, 0.95f);
            bonusText.Block.Color = Sixtieths.Decay(bonusText.Block.Color, 0.95f);
            coinIcon.Color = Sixtieths.Decay(coinIcon.Color, 0.9f);
        }
        velocity *= Sixtieths.Decay(0.95f);
        FloatingText.Move(text, velocity * Time.Step);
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
