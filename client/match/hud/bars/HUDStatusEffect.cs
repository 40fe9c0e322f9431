// A status effect's icon, with a timer.
public class HUDStatusEffect : Component
{
    public required Image statusEffectImage;

    // Darkens the elapsed part.
    public required Image timer;

    public required Label displayInfoText;

    /// <summary>
    /// When false, the icon has no running timer and stays until TurnOff or another update.
    /// </summary>
    bool shouldShowCooldown = true;
    float remainingTime,
        maxLifeTime;

    /// <summary>
    /// The icon starts hidden; the first UpdateEffect with time left, or without a cooldown, shows
    /// it through ShowTime.
    /// </summary>
    public static SceneObject Create(float size)
    {
        var info = Texts.OverWorld("", Place.BottomRight(-2, -3, size, 14), 13, TextAlign.Right);
        var effect = new HUDStatusEffect
        {
            statusEffectImage = new() { IsTouchable = false },
            timer = new(Kit.PieceNamed("spell-cooldown")) { Fill = ImageFill.Clockwise, IsTouchable = false },
            displayInfoText = info.Label,
        };
        var icon = new SceneObject("Effect", Place.Center(size, size))
        {
            effect,
            effect.statusEffectImage,
            new SceneObject("Timer", Place.Fill(1, 1, 1, 1)) { effect.timer },
            info,
        };
        icon.Active = false;
        return icon;
    }

    public void UpdateEffect(bool showCoolDown, float reTime, float maxTime, Picture? effectIcon, string displayInfo)
    {
        statusEffectImage.Picture = effectIcon;
        displayInfoText.Text = displayInfo;
        // A maximum of zero or less counts as no cooldown, which also keeps ShowTime from dividing
        // by zero.
        shouldShowCooldown = showCoolDown && maxTime > 0;
        remainingTime = reTime;
        maxLifeTime = maxTime;
        ShowTime();
    }

    /// <summary>
    /// Needed for effects without a cooldown, which do not run out by themselves.
    /// </summary>
    public void TurnOff() => Owner.Active = false;

    protected override void Step()
    {
        // Counts down locally between updates; the next UpdateEffect overwrites the value.
        remainingTime -= Time.Step;
        ShowTime();
    }

    void ShowTime()
    {
        // The elapsed share: with 3 of 12 seconds left it is 1 - 3 / 12 = 0.75. When no time is
        // left it reaches 1, and the next line hides the icon.
        timer.Share = shouldShowCooldown ? 1 - remainingTime / maxLifeTime : 0;
        Owner.Active = timer.Share < 1;
    }
}
