/// A line of the news.
public sealed class InfoNotification : Component
{
    /// Opacity a second by which it fades more with every reason to go.
    const float notificationFadeSpeed = 1;

    const float Height = 36,
        Icon = 28;

    public required Group canvasGroup;

    /// Real seconds until it begins to fade.
    float lifeTime = 3;
    float fadeSpeed;

    public static SceneObject Create(string message)
    {
        var words = Texts.Name("", Place.Center(0, 20));
        (words.Label.Text, words.Label.Size, words.Label.MinSize, words.Label.Fit) = (Localization.Localize(message), 15, null, Fit.Width);
        return Create([words]);
    }

    public static SceneObject Create(Picture? leftSide, Picture? rightSide) => Create([Sign(leftSide), Sign(rightSide)]);

    static SceneObject Sign(Picture? picture) => new("Sign", Place.Center(Icon, Icon)) { new Image { Picture = picture, KeepsAspect = true } };

    static SceneObject Create(SceneObject[] parts)
    {
        var group = new Group();
        var notice = new SceneObject("Notice", Place.Center(0, Height))
        {
            Kit.Piece("strip-hud"),
            group,
            new InfoNotification { canvasGroup = group },
            new Row { Fit = Fit.Width, Padding = new(14, 0, 14, 2), Spacing = 10, Align = new(0, 0.5f) },
            new Animator { IsInRealTime = true, Start = "Enter", States = { new("Enter", 0.2f) { { "", Aspect.X, -40, 0, Ease.Out } } } },
        };
        foreach (var part in parts)
            notice.Add(part);
        return notice;
    }

    public void FadeFaster() => fadeSpeed += notificationFadeSpeed;

    protected override void Step()
    {
        if (fadeSpeed > 0)
        {
            canvasGroup.Alpha -= fadeSpeed * Time.RealStep;
            if (canvasGroup.Alpha <= 0)
                Owner.FindAbove<InfoFeed>()?.RemoveNotification(this);
        }
        else if ((lifeTime -= Time.RealStep) < 0)
            FadeFaster();
    }
}
