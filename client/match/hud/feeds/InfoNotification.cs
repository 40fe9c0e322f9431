// One notification of the info feed.
public sealed class InfoNotification : Component
{
    // Opacity per second, and by how much it grows when there are too many.
    const float notificationFadeSpeed = 1;

    const float Height = 38,
        Icon = 30;

    public required Group canvasGroup;

    // Real seconds until it begins to fade.
    float lifeTime = 3;
    /// <summary>
    /// Zero means that it isn't fading yet. InfoFeed.Add raises it for each notification beyond the
    /// newest three, and the raises add up: when a fifth arrives while all are present, the oldest
    /// goes from 1 to 2 and the second from 0 to 1.
    /// </summary>
    float fadeSpeed;

    /// <summary>
    /// The width is fixed and the height follows the text, up to five lines.
    /// </summary>
    public static SceneObject Create(string message, float width, bool isWarning)
    {
        var words = Texts.Paragraph("", size: isWarning ? 18 : 15);
        words.Label.Text = message;
        words.Label.Weight = Weight.Bold;
        words.Label.MaxLines = 5; // a name in it may be endless
        var ground = isWarning ? "row-enemy" : "panel-hud";
        return Create(Place.Center(width, 0), ground, new Column { Fit = Fit.Height, Padding = new(14, 9) }, words);
    }

    /// <summary>
    /// Here the height is fixed and the width follows the icons.
    /// </summary>
    public static SceneObject Create(Picture? leftSide, Picture? rightSide, Vector2 leftWidthAdjust, Vector2 rightWidthAdjust)
    {
        var row = new Row
        {
            Fit = Fit.Width,
            Padding = new(12, 0),
            Spacing = 2,
            Align = new(0, 0.5f),
        };
        return Create(
            Place.Center(0, Height),
            "strip-hud",
            row,
            Sign(leftSide, leftWidthAdjust),
            Kit.Icon("next", Place.Center(14, 14)),
            Sign(rightSide, rightWidthAdjust)
        );
    }

    /// <summary>
    /// The adjustment is added to the 30-unit square: (6, 0) gives 36 by 30. The picture keeps its
    /// proportions within it.
    /// </summary>
    static SceneObject Sign(Picture? picture, Vector2 more) =>
        new("Sign", Place.Center(Icon + more.X, Icon + more.Y))
        {
            new Image { Picture = picture, KeepsAspect = true },
        };

    /// <summary>
    /// The same group is placed on the notice and given to the component, so lowering its opacity
    /// fades the whole notice.
    /// </summary>
    static SceneObject Create(Place place, string ground, Layout layout, params SceneObject[] parts)
    {
        var group = new Group();
        return new("Notice", place)
        {
            Kit.Piece(ground),
            group,
            new GivesWay(),
            new InfoNotification { canvasGroup = group },
            layout,
            new Animator
            {
                IsInRealTime = true,
                Start = "Enter",
                States = { new("Enter", 0.2f) { { "", Aspect.X, -40, 0, Ease.Out } } },
            },
            parts,
        };
    }

    // Starts to fade, or fades faster.
    public void ChangeFadeSpeed(float change = notificationFadeSpeed) => fadeSpeed += change;

    // Starts to fade at this speed.
    public void Dissapear(float speed) => fadeSpeed = speed;

    /// <summary>
    /// Goes through the feed so that its list drops the notification too; one left there would
    /// still count towards the limit.
    /// </summary>
    public void RemoveMe() => Owner.FindAbove<InfoFeed>()?.RemoveNotification(this);

    protected override void Step()
    {
        // Left alone, a notification waits 3 seconds, then fades for 1. A raised speed skips what
        // remains of the wait, because the countdown runs only at speed zero.
        if (fadeSpeed > 0)
        {
            canvasGroup.Alpha -= fadeSpeed * Time.RealStep;
            if (canvasGroup.Alpha <= 0)
                RemoveMe();
        }
        else if ((lifeTime -= Time.RealStep) < 0)
            ChangeFadeSpeed();
    }
}
