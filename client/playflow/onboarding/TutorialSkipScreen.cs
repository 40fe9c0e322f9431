// Builds the question to new players: the herald's greeting over three answers.
static class TutorialSkipScreen
{
    const float Width = 900,
        Inner = Width - 48,
        Gap = 14,
        AnswerWidth = (Inner - 2 * Gap) / 3,
        AnswerHeight = 196;

    public static SceneObject Create()
    {
        var menu = new TutorialSkipMenu { title = "WELCOME TO QUORVALE!" };
        var content = new SceneObject("Question", Place.Center(Inner, 0))
        {
            menu,
            new Column { Fit = Fit.Height, Spacing = Space.Wide },
            Greeting(),
            Stacks.Row(
                "Answers",
                Place.Center(Inner, AnswerHeight),
                Gap,
                Answer("flag", "NEVER HEARD OF IT", "Show me everything, from the first step.", menu.NeverHeardOf),
                Answer("swords", "PLAYED BEFORE", "Show me the controls in a short match.", menu.HavePlayedBefore),
                Answer("crown", "I KNOW IT WELL", "Skip the tutorial and take me to town.", menu.SkipTutorial)
            ),
        };
        return Frames.Prompt("Newcomer", Width, content);
    }

    static SceneObject Greeting()
    {
        var figure = new SceneObject("Figure", Place.Bottom(-14, -10, 440, 500)) { new FigureImage("art/stage/herald") };
        figure.LocalScale = new(0.55f);
        figure.Skeleton.Set(0, "arm2", loops: true);
        return new("Greeting", Place.Center(Inner, 150))
        {
            new SceneObject("Herald", Place.BottomLeft(0, -Space.Wide, 250, 244)) { new Clip(), figure },
            new SceneObject("Speech", Place.Fill(240, 14, 0, 14))
            {
                Kit.Piece("bubble"),
                Texts.Body(
                    "Two teams of legends, three lanes, and whoever fells the other side's core wins. Do you know this kind of game?",
                    Place.Fill(40, 10, 26, 10),
                    color: Palette.OnCream,
                    size: 19
                ),
            },
        };
    }

    static SceneObject Answer(string icon, string term, string about, Action action) =>
        new(term, Place.Center(AnswerWidth, AnswerHeight))
        {
            new Image(Kit.PieceNamed("row")) { CornerScale = 1.2f },
            new QuorvaleButton(action) { PressedScale = 0.97f },
            Kit.Icon(icon, Place.Top(0, 18, 72, 72)),
            Texts.Heading(term, Place.Top(0, 100, AnswerWidth - 32, 28), TextAlign.Center, size: 20),
            Texts.Body(about, Place.Top(0, 132, AnswerWidth - 40, 48), TextAlign.Center, Palette.Second, 15),
        };
}
