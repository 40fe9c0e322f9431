// The grid of campaign levels, and the windows for a level and for the tutorial, which open in front of it.
static class CampaignScreen
{
    const float Gap = 14;

    /// <summary>
    /// Returns the screen first and then its two windows. The menu holds the OverlayContentMenu of
    /// each window's content and opens them through it, so the contents are built before the menu.
    /// </summary>
    public static IEnumerable<SceneObject> Create()
    {
        var levels = new RowList<CampaignLevelCard>(Levels(), CampaignLevelCard.Create);
        var picture = MatchPicture.Create(Place.TopLeft(0, 0, 384, 216), LevelPictures.Of(""));
        // Texts begin at 412, which is 28 to the right of the picture's 384.
        var title = Texts.Title("", Place.TopLeft(412, 52, 660, 48), size: 36);
        var description = Texts.Body("", Place.TopLeft(412, 108, 660, 100), color: Palette.Second, size: 20);
        description.Label.VerticalAlign = VerticalAlign.Top;
        // Create returns the component, which the menu needs; the button to be placed is its
        // Owner.
        CampaignDifficultyButton normal = CampaignDifficultyButton.Create("normal"),
            hard = CampaignDifficultyButton.Create("hard"),
            insane = CampaignDifficultyButton.Create("insane");
        var start = new SceneObject("Start", Place.Fill())
        {
            new OverlayContentMenu { title = "CAMPAIGN" },
            picture,
            title,
            description,
            Opponents(),
            Choice(normal.Owner, hard.Owner, insane.Owner),
        };
        var tutorial = Tutorial();
        var menu = new CampaignMenu
        {
            title = "CAMPAIGN",
            scrollRect = levels,
            startLevelPanel = start.Find<OverlayContentMenu>()!,
            startTutorialPanel = tutorial.Find<OverlayContentMenu>()!,
            selectedPicture = picture.FindBelow<MatchPicture>()!,
            selectedTitle = title.Label,
            selectedDescription = description.Label,
            normalDifficultyButton = normal,
            hardDifficultyButton = hard,
            insaneDifficultyButton = insane,
        };
        var screen = Frames.Screen("Campaign", new SceneObject("Campaign", Place.Fill()) { menu, levels.Element });
        // Added after the menu exists, because the action is a method of that menu.
        screen.Add(Buttons.Second("TUTORIAL", Place.TopRight(20, 11, 220, 56), menu.PlayTutorialButton, "flag"));
        return [screen, Frames.Window("Level", 1120, 560, "flag", start), Frames.Window("Tutorial", 560, 540, "flag", tutorial)];
    }

    static SceneObject Levels()
    {
        // Five cards and the four gaps between them: 5 * (236 + 14) - 14 = 1236. The height starts
        // at 0, and the grid fits it to its rows.
        var all = new SceneObject("Content", Place.Top(0, 0, 5 * (CampaignLevelCard.Width + Gap) - Gap, 0))
        {
            new Grid(CampaignLevelCard.Width, CampaignLevelCard.Height) { Spacing = new(Gap), Fit = Fit.Height },
            new OneByOne(),
        };
        // Shows two rows at a time, 2 * 280 + 14 = 574 high, and scrolls to the rest.
        return new("Levels", Place.Center(1280, 2 * CampaignLevelCard.Height + Gap)) { new ScrollView(), all };
    }

    /// <summary>
    /// Five cards of 132 with four gaps of 14 take 716 of the 752 units. The count is tied to
    /// opponentOrder in CampaignMenu: a sixth card would have no position there.
    /// </summary>
    static SceneObject Opponents() =>
        new("Opponents", Place.BottomLeft(0, 0, 752, 214))
        {
            Kit.Piece("panel-inset"),
            new Row { Spacing = 14, Align = new(0.5f) },
            Several.Of(5, Opponent),
        };

    /// <summary>
    /// The action is set after creation because OnClick belongs to the card that Create has just
    /// made.
    /// </summary>
    static SceneObject Opponent()
    {
        var card = ChampionAvatarCard.Create(Place.Center(132, 176), 1.15f).Find<ChampionAvatarCard>()!;
        card.actionButton.Action = card.OnClick;
        return card.Owner;
    }

    /// <summary>
    /// Three buttons of 64 and two gaps of 11 fill the height of 214 exactly, so a further
    /// difficulty needs more room.
    /// </summary>
    static SceneObject Choice(params SceneObject[] difficulties) =>
        new("Difficulties", Place.BottomRight(0, 0, 296, 214))
        {
            new Column { Spacing = 11, Align = new(0, 0.5f) },
            difficulties,
        };

    /// <summary>
    /// Starts through PlayMenu directly, without touching the level selected in CampaignMenu.
    /// </summary>
    static SceneObject Tutorial() =>
        new("Tutorial", Place.Fill())
        {
            new OverlayContentMenu { title = "TUTORIAL" },
            MatchPicture.Create(Place.Top(0, 0, 512, 280), LevelPictures.Of("goblinTutorial1")),
            Texts.Body("New here? Learn to lead a legend, step by step.", Place.Top(0, 292, 512, 50), TextAlign.Center),
            Buttons.Main("PLAY", Place.Bottom(0, 4, 260, 72), () => PlayMenu.instance!.PlayTutorial(), "swords", 28),
        };
}
