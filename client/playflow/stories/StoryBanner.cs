// Builds the herald's banner below the score. He stands at its left end, and his hat reaches above it.
static class StoryBanner
{
    /// <summary>
    /// Only the width is fixed; the banner's height comes from its content.
    /// </summary>
    const float Width = 650,
        Top = 68;

    // `news` is what else stands below the score.
    public static SceneObject Create(params SceneObject[] news)
    {
        // The negative insets make the frame larger than the herald's 176 by 76 slot, so he can
        // reach above the banner, while Clip cuts off what lies beyond the frame.
        var figure = new SceneObject("Figure", Place.Bottom(-10, -34, 440, 500)) { new FigureImage("art/stage/herald") };
        // Halves the figure: 440 by 500 is shown as 220 by 250.
        figure.LocalScale = new(0.5f);
        var herald = new SceneObject("Herald", Place.Center(176, 76))
        {
            new SceneObject("Frame", Place.Fill(-30, -120, -30, -11)) { new Clip(), figure },
        };
        var words = Texts.Paragraph("", color: Palette.OnCream, size: 18);
        words.Label.MaxLines = 16; // the buttons below it must stay on the screen
        // StoryMessage gets this component through words.Find and starts it with SetupSpeech for
        // each message that has text.
        words.Add(
            new TalkingText
            {
                displayType = TalkingText.DisplayType.WordByWord,
                wordDelayDifference = 0.06f,
                wordFadeSpeed = 30,
            }
        );
        // The handlers look up StoryMessage.instance when they are used, since the component is
        // only made further down.
        SceneObject okay = Buttons.Second("Okay", Place.Center(120, 48), () => StoryMessage.instance?.OkayButton()),
            box = Controls.CheckBox(Place.Center(34, 34), isTicked => StoryMessage.instance?.CheckBoxValueChanged(isTicked)),
            never = Stacks.Row(
                "Never Again",
                Place.Center(220, 48),
                Space.Small,
                box,
                Texts.Caption("Don't show again", Place.Center(176, 24), color: Palette.SecondOnCream)
            );
        // AnswerKeys clicks the button of its own owner, so it has to be added to the Okay button
        // itself and not to the row around it.
        okay.Add(new AnswerKeys());
        var ground = Kit.Piece("tooltip");
        ground.IsTouchable = false; // clicks beside the buttons are meant for the battlefield
        // The height of 0 is only a start: the Row below fits it to the content.
        // StoryMessage.MakeRoom reads the resulting Size.Y, so a banner 150 high moves the news
        // down by 150 plus Space.Small.
        var banner = new SceneObject("Bubble", Place.Top(0, Top, Width, 0))
        {
            ground,
            new Row
            {
                Fit = Fit.Height,
                Padding = new(16, 8, 24, 8),
                Spacing = Space.Medium,
                Align = new(0, 0.5f),
            },
            herald,
            new SceneObject("Speech", Place.Center(0, 0))
            {
                new Column { Fit = Fit.Height, Spacing = Space.Small },
                words,
                new SceneObject("Answers", Place.Center(0, 48))
                {
                    new Row
                    {
                        Fit = Fit.Height,
                        Spacing = Space.Large,
                        Align = new(0, 0.5f),
                    },
                    okay,
                    never,
                },
            }.Wide(),
        };
        var motions = Motions();
        // One parent for all the notices lets MakeRoom move them together by changing a single
        // offset.
        var others = new SceneObject("News", Place.Fill()) { news };
        // StoryMessage and the animator sit on this root and not on the banner, because hiding
        // switches the banner's Active to 0 while the message queue must still be worked through.
        return new("Story", Place.Fill())
        {
            motions,
            new StoryMessage
            {
                messageBanner = banner,
                announcer = figure.Skeleton,
                messageText = words.Find<TalkingText>()!,
                checkbox = never,
                okayButton = okay,
                motions = motions,
                news = others,
            },
            others,
            banner,
        };
    }

    /// <summary>
    /// Two names are matched by their text: "Bubble" is the banner object made in Create, and
    /// "isShowing" is the value of StoryMessage.Showing. Change either only together with its
    /// counterpart. Showing takes 0.2 seconds and moves the banner from Y 40 to 0 as it fades in;
    /// hiding takes 0.15. It runs in real time, like the times in StoryMessage.
    /// </summary>
    static Animator Motions() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("isShowing", 0.2f)
                {
                    { "Bubble", Aspect.Active, 1, 1 },
                    { "Bubble", Aspect.Alpha, 0, 1 },
                    { "Bubble", Aspect.Y, 40, 0, Ease.Overshoot },
                },
                new("!isShowing", 0.15f) { { "Bubble", Aspect.Alpha, 0 }, { "Bubble", Aspect.Active, 1, 0, Ease.In } },
            },
        };
}
