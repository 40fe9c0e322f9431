// The banner for messages from the server and for the reason why an action failed.
public sealed class ServerMessagePanel : Component
{
    // Its y position: normally just below the score, where it hides no health bars; lower while a kill banner shows.
    const float High = -72,
        Low = -158;

    // The banner is as wide as its message, and must stay on the screen.
    const int LongestMessage = 120;

    public required Label messageText;
    public required Image messageImage;

    // The real time at which it hides.
    float end;

    public static SceneObject Create()
    {
        var words = Texts.Name("", Place.Center(0, 24), size: 18);
        words.Label.MinSize = null;
        words.Label.Fit = Fit.Width;
        var picture = new SceneObject("Picture", Place.Center(34, 34)) { new Image { KeepsAspect = true } };
        var banner = new SceneObject("Message", Place.Top(0, -High, 0, 46))
        {
            Kit.Piece("strip-hud"),
            new Group { BlocksInput = false },
            new ServerMessagePanel { messageText = words.Label, messageImage = picture.Image },
            new Row
            {
                Fit = Fit.Width,
                Padding = new(22, 0, 22, 2),
                Spacing = 10,
                Align = new(0.5f),
            },
            new Animator { IsInRealTime = true, States = { new("Enter", 0.2f) { { "", Aspect.Scale, 0.8f, 1, Ease.Overshoot } } } },
            picture,
            words,
        };
        banner.Active = false;
        return banner;
    }

    // Repeating a message only keeps it longer: a refused attack is tried again many times a second.
    public void Init(string message, float timeToShowFor)
    {
        end = Time.Real + timeToShowFor;
        string text = Localization.Localize(message).ReplaceLineEndings(" ");
        if (text.Length > LongestMessage)
            text = text[..LongestMessage] + "…";
        if (Owner.Active && messageText.Text == text)
            return;
        Owner.Active = true;
        MakeWay();
        Owner.Find<Animator>()!.Play("Enter");
        messageText.Text = text;
        messageImage.Owner.Active = Mentions("super minions"); // the message announces stronger creeps
        if (messageImage.Owner.Active)
            messageImage.Picture = AssetCache.GetProfile(Mentions("enemy") ? "enemyCreepUpgraded" : "creepUpgraded");

        bool Mentions(string words) => message.Contains(words, StringComparison.OrdinalIgnoreCase);
    }

    protected override void Step()
    {
        MakeWay();
        if (Time.Real >= end)
            SetInActive();
    }

    void MakeWay() => Owner.Place!.Offset = new(0, Game.instance?.killFeed?.IsDisplaying == true ? Low : High);

    public void SetInActive() => Owner.Active = false;
}
