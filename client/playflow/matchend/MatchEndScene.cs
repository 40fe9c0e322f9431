// The scene that shows the rewards after a match, set in the town square at dusk.
static class MatchEndScene
{
    const string Square = "art/stage/back-match-end.svg";

    /// <summary>
    /// The scale follows the screen's height, with 1080 as 1: a screen 2160 high gets the picture
    /// at scale 2.
    /// </summary>
    public static IEnumerable<Task> Prepare() => [Pictures.Get(Square).Prepare(Host.Current.ScreenSize.Y / 1080, priority: -1)];

    /// <summary>
    /// As an iterator it runs only while the caller enumerates it: first the camera, then the
    /// music, then the object with the whole presentation. The labels are created empty and handed
    /// to MatchEndController together with the groups and lines.
    /// </summary>
    public static IEnumerable<SceneObject> Create()
    {
        LegendRewardsScene.Prepare();
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };
        yield return RewardMusic.Create();

        var title = Texts.OverWorld("", Place.Top(0, 26, 900, 96), 76);
        title.Label.Outline = 7;
        title.Label.OutlineDrop = 3;
        var titleGroup = new Group { Alpha = 0 };
        title.Add(titleGroup);
        // Upper row: coins on the left, gems on the right. Lower row: rating on the left, loot
        // boxes on the right.
        var (tokens, tokenTotal, tokenLine) = Area("loot-box", Slot(1, 1));
        var (coins, coinTotal, coinLine) = Area("coin", Slot(-1, 0));
        var (gems, gemTotal, gemLine) = Area("gem", Slot(1, 0));
        var rating = Total();
        // A second group, on the number alone, goes to the controller as oldEloRect, while the
        // group of the whole panel goes there as OldEloGroup.
        rating.Add(new Group());
        var ratingArea = new SceneObject("Rating", Slot(-1, 1))
        {
            new Group { Alpha = 0 },
            Kit.Piece("panel"),
            Kit.Icon("trophy", Place.Left(16, 0, 66, 66)),
            rating,
        };
        var legends = PodiumLegends.Create(Place.Bottom(0, 116, 400, 300));
        var next = Buttons.Main("CONTINUE", Place.Bottom(0, 28, 260, 74), icon: "next");
        // The button starts invisible and takes no input, so it can't be pressed before the group,
        // which the controller gets as continueButtonGroup, is changed.
        var nextGroup = new Group { Alpha = 0, TakesInput = false };
        next.Add(nextGroup);
        var taps = new Group();
        // Fills the whole canvas to catch taps anywhere. It is the last child of the scene, after
        // the continue button, and the controller gets its group as impatientTapGroup.
        var tapToSpeedUp = new SceneObject("Haste", Place.Fill()) { taps, new TouchArea() };
        var bar = ExperienceBar(Place.Top(0, 138, 560, 64));
        // These names must match those given in ExperienceBar; a renamed part would be found no
        // more. "Old" and "New" lie one level deeper, inside the track.
        var oldFill = bar.FindChild("Old")!.Image;
        var newFill = bar.FindChild("New")!.Image;
        var controller = new MatchEndController
        {
            resultTitleText = title.Label,
            resultTitleRect = titleGroup,
            experienceBarGroup = bar.Find<Group>()!,
            experienceBar = newFill,
            experienceBarOld = oldFill,
            previousLevelText = bar.FindChild("This level")!.Label,
            nextLevelText = bar.FindChild("Next level")!.Label,
            experiencedText = bar.FindChild("Gain")!.Label,
            tokenAreaGroup = tokens.Find<Group>()!,
            tokenLineLabel = tokenTotal,
            tokenCreditLine = tokenLine,
            coinAreaGroup = coins.Find<Group>()!,
            coinLineLabel = coinTotal,
            coinGain = Gain(coins),
            coinCreditLine = coinLine,
            gemAreaGroup = gems.Find<Group>()!,
            gemLineLabel = gemTotal,
            gemGain = Gain(gems),
            gemCreditLine = gemLine,
            OldEloGroup = ratingArea.Find<Group>()!,
            oldEloRect = rating.Find<Group>()!,
            oldEloLabel = rating.Label,
            legends = legends.Find<PodiumLegends>()!,
            continueButtonGroup = nextGroup,
            impatientTapGroup = taps,
        };
        // Connected only now because controller and buttons need each other: the controller takes
        // their groups when it is created, and the buttons call its methods.
        next.Button.Action = controller.ContinueButton;
        tapToSpeedUp.Add(new QuorvaleButton(controller.ImpatientTapButton));
        yield return new SceneObject("Match end")
        {
            new Canvas(),
            controller,
            Backdrop.Create(Backdrop.Layer(Pictures.Get(Square))),
            legends,
            title,
            bar,
            coins,
            gems,
            ratingArea,
            tokens,
            next,
            tapToSpeedUp,
        };
    }

    // The place of a total: left or right of the legends, in the upper or lower row.
    static Place Slot(int side, int row) => Place.Center(side * 486, 110 - row * 132, 280, 88);

    /// <summary>
    /// The 88 units on the left keep the number clear of the icon, which starts at 16 and is 66
    /// wide, so ends at 82.
    /// </summary>
    static SceneObject Total() => Texts.OverWorld("", Place.Fill(88, 0, 20, 0), 40);

    static SceneObject ExperienceBar(Place place)
    {
        // Leaves 56 units on either side for the level badges, which are 52 wide. The old fill
        // comes after the new one and so covers it: only the experience gained shows in gold.
        var track = new SceneObject("Track", Place.Fill(56, 12, 56, 22))
        {
            Kit.Piece("bar-track"),
            Fill("New", "gold"),
            Fill("Old", "blue"),
        };
        return new("Experience", place)
        {
            new Group { Alpha = 0 },
            track,
            Level("This level", Place.Left(0, 0, 52, 56)),
            Level("Next level", Place.Right(0, 0, 52, 56)),
            Named("Gain", Texts.OverWorld("", Place.Bottom(0, -10, 300, 28), 20, color: Palette.Gain)),
        };
    }

    static SceneObject Fill(string name, string color)
    {
        var fill = Kit.Piece($"bar-fill-{color}");
        // The bar is empty until the controller, which gets both fills, sets their shares.
        fill.Share = 0;
        return new(name, Place.Fill(3, 3, 3, 3)) { fill };
    }

    static SceneObject Level(string name, Place place) => Named(name, Badge.Level(place));

    /// <summary>
    /// Renames a finished element so that FindChild can find it, and returns the same object for
    /// use within an initializer.
    /// </summary>
    static SceneObject Named(string name, SceneObject element)
    {
        element.Name = name;
        return element;
    }

    // At the lower edge of its area, as below the experience.
    static Label Gain(SceneObject area)
    {
        // The offset of 34 centres the text below the number, not the panel: the number's margins
        // are 88 and 20, which moves its middle by (88 - 20) / 2 = 34.
        var gain = Texts.OverWorld("", Place.Bottom(34, -12, 200, 28), 22, color: Palette.Gain);
        area.Add(gain);
        return gain.Label;
    }

    /// <summary>
    /// Builds a panel and also returns the two parts that the controller needs from it. The icon's
    /// name becomes the object's name too.
    /// </summary>
    static (SceneObject Area, Label Total, MatchEndResourceCreditLine Line) Area(string icon, Place place)
    {
        var total = Total();
        // The line starts below the panel. Rows are 132 apart and panels 88 high, so 44 units are
        // free between them, enough for the 36 that it reaches down.
        var line = MatchEndResourceCreditLine.Create(Place.Bottom(0, -36, 280, 32));
        var area = new SceneObject(icon, place)
        {
            new Group { Alpha = 0 },
            Kit.Piece("panel"),
            Kit.Icon(icon, Place.Left(16, 0, 66, 66)),
            total,
            line,
        };
        return (area, total.Label, line.Find<MatchEndResourceCreditLine>()!);
    }
}
