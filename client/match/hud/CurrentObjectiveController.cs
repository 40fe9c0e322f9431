// Shows a level's current objective.
public class CurrentObjectiveController : Component
{
    public required Animator animator;
    public required Label titleText;

    /// <summary>
    /// Title of the objective announced last. Finish compares with it, so news about another
    /// objective leaves the banner alone.
    /// </summary>
    string currentTitle = "";

    // Translated titles. No objective is shown twice.
    readonly HashSet<string> objectivesSeen = [];

    /// <summary>
    /// The animation states address their targets by path below the returned object, such as
    /// "Banner/flag", so a renamed part must be renamed there too.
    /// </summary>
    public static SceneObject Create(Place place)
    {
        var title = Texts.Name("", Place.Fill(40, 0, 14, 2));
        SceneObject flag = Kit.Icon("flag", Place.Left(8, 1, 26, 26)),
            check = Kit.Icon("check", Place.Left(8, 1, 26, 26));
        // Neither icon shows until a state switches one on and the other off.
        check.Active = flag.Active = false;
        // In the finishing state the check mark springs up during the first 0.6 seconds; the
        // banner stays readable until 1.6 and has faded out at 2.
        var motions = new Animator
        {
            IsInRealTime = true,
            States =
            {
                new("NewObjective", 0.3f)
                {
                    { "Banner", Aspect.Alpha, 0, 1 },
                    { "Banner", Aspect.X, 60, 0, Ease.Overshoot },
                    { "Banner/flag", Aspect.Active, 1, 1 },
                    { "Banner/check", Aspect.Active, 0, 0 },
                },
                new("ObjectiveFinished", 2)
                {
                    { "Banner/flag", Aspect.Active, 0, 0 },
                    { "Banner/check", Aspect.Active, 1, 1 },
                    { "Banner/check", Aspect.Scale, 0, 1, Ease.Elastic, 0, 0.6f },
                    { "Banner", Aspect.Alpha, 1, 0, Ease.In, 1.6f, 2 },
                },
            },
        };
        // Hides the banner by transparency until "NewObjective" raises the alpha.
        var unseen = new Group { Alpha = 0, BlocksInput = false };
        var banner = new SceneObject("Banner", Place.Fill()) { Kit.Piece("strip-hud"), unseen, flag, check, title };
        return new("Objective", place)
        {
            new CurrentObjectiveController { animator = motions, titleText = title.Label },
            motions,
            banner,
        };
    }

    // "t" is the title, "i" of "n" the progress; "f" is present when the objective is finished.
    public void ProcessObjective(Fields data)
    {
        // Translated first, because both the set and the comparison in Finish work with translated
        // titles. A missing title counts as "".
        string title = Localization.Localize(data.Text("t") ?? "");
        if (data.Has("f"))
            Finish(title);
        else if (!objectivesSeen.Contains(title))
        {
            currentTitle = title;
            // With the title "Towers", "i" 1 and "n" 3 this reads "Towers (1/3)".
            titleText.Text = $"{title} ({data.Int("i")}/{data.Int("n")})";
            animator.Play("NewObjective");
        }
        // Finished titles are added too, so an objective whose end is reported first is not
        // announced afterwards.
        objectivesSeen.Add(title);
    }

    void Finish(string title)
    {
        // The banner shows another objective, whose display must not end.
        if (title != currentTitle)
            return;
        animator.Play("ObjectiveFinished");
        Run(SoundManager.PlaySoundInterfaceDelayed("lvlup", 0.2f, volume: 0.5f));
    }
}
