// A level of the campaign with a star for each difficulty in which it is won.
sealed class CampaignLevelCard : Component
{
    /// <summary>
    /// The grid in CampaignScreen takes its cell size from these, and the window onto the list is
    /// two card heights tall.
    /// </summary>
    public const float Width = 236,
        Height = 280;

    const float PictureHeight = 168;

    static readonly Color lockedTint = "#857BA3";

    public required MatchPicture picture;
    public required Label levelName;

    // For "normal", "hard" and "insane".
    public required Image star1,
        star2,
        star3;

    // Shown only for unlocked levels.
    public required SceneObject header;
    /// <summary>
    /// Its action is missing until Load sets it, because it depends on the level.
    /// </summary>
    public required Button button;
    public required SceneObject lockImage;

    /// <summary>
    /// Makes a card without a level. The objects are created first, since the component refers to
    /// the same ones that are placed in the tree, and Load fills them afterwards.
    /// </summary>
    public static SceneObject Create()
    {
        var picture = MatchPicture.Create(Place.Top(0, 8, Width - 16, PictureHeight), LevelPictures.Of(""));
        var name = Texts.Name("", Place.Top(0, PictureHeight + 18, Width - 24, 28), TextAlign.Center, size: 18);
        SceneObject normal = Star(),
            hard = Star(),
            insane = Star(),
            stars =
                new("Stars", Place.Bottom(0, 14, 132, 42))
                {
                    new Row { Spacing = 3 },
                    normal,
                    hard,
                    insane,
                };
        // Shares the bottom of the card with the stars, so Load must not show both.
        var closed = Kit.Icon("lock", Place.Bottom(0, 14, 44, 44));
        var button = new QuorvaleButton { PressedScale = 0.98f };
        return new("Level", Place.Center(Width, Height))
        {
            new CampaignLevelCard
            {
                picture = picture.FindBelow<MatchPicture>()!,
                levelName = name.Label,
                star1 = normal.Image,
                star2 = hard.Image,
                star3 = insane.Image,
                header = stars,
                button = button,
                lockImage = closed,
            },
            Kit.Piece("panel"),
            button,
            picture,
            name,
            stars,
            closed,
        };
    }

    static SceneObject Star() => Kit.Icon("star", Place.Center(42, 42));

    /// <summary>
    /// Sets both outcomes of each state and not just one, so loading another level into the same
    /// card leaves nothing of the former.
    /// </summary>
    public void Load(Level level)
    {
        Owner.Name = level.VersionedLevelId ?? "";
        picture.Picture = LevelPictures.Of(level.VersionedLevelId);
        levelName.Text = Localization.Localize(level.Title ?? "");
        star1.Color = StarColor(level, "normal");
        star2.Color = StarColor(level, "hard");
        star3.Color = StarColor(level, "insane");
        // Assigned and not added, so a card that is loaded twice still selects only its latest
        // level.
        button.Action = () => CampaignMenu.instance!.SelectLevel(level);
        bool isUnlocked = Level.IsUnlocked(level);
        header.Active = isUnlocked;
        // Developer access opens locked levels too. Such a card can be pressed and has neither
        // lock nor tint, but its stars stay hidden, because the header follows isUnlocked alone.
        button.IsInteractable = isUnlocked || QuorvaleSettings.IsDevModeAccess();
        lockImage.Active = !button.IsInteractable;
        picture.image.Color = button.IsInteractable ? Color.White : lockedTint;
    }

    /// <summary>
    /// A star not yet won is darkened and not removed, so the three keep their places: a level won
    /// only at "hard" lights the middle one.
    /// </summary>
    static Color StarColor(Level level, string difficulty) =>
        level.IsFinishedDifficulty(difficulty) ? Color.White : Color.Black.Fade(0.35f);
}
