using Quorvale.Api.Model;
using Quorvale.Ui;

// A level of the campaign with a star for each difficulty in which it is won.
sealed class CampaignLevelCard : Component
{
    public const float Width = 236,
        Height = 280;

    const float PictureHeight = 168;

    static readonly Color lockedTint = "#857BA3";

    public required MatchPicture picture;
    public required Label levelName;

    // For "normal", "hard" and "insane".
    public required Image[] stars;

    // Shown only for unlocked levels.
    public required SceneObject header;
    public required Button button;
    public required SceneObject lockImage;

    public static SceneObject Create()
    {
        var picture = MatchPicture.Create(Place.Top(0, 8, Width - 16, PictureHeight), LevelPictures.Of(""));
        var name = Texts.Name("", Place.Top(0, PictureHeight + 18, Width - 24, 28), TextAlign.Center, size: 18);
        var stars = new SceneObject("Stars", Place.Bottom(0, 14, 132, 42)) { new Row { Spacing = 3 } };
        for (int i = 0; i < 3; i++)
            stars.Add(Kit.Icon("star", Place.Center(42, 42)));
        var closed = Kit.Icon("lock", Place.Bottom(0, 14, 44, 44));
        var button = new QuorvaleButton { PressedScale = 0.98f };
        return new("Level", Place.Center(Width, Height))
        {
            new CampaignLevelCard
            {
                picture = picture.FindBelow<MatchPicture>()!,
                levelName = name.Label,
                stars = [.. stars.FindAllBelow<Image>()],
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

    public void Load(Level level)
    {
        Owner.Name = level.VersionedLevelId ?? "";
        picture.Picture = LevelPictures.Of(level.VersionedLevelId);
        levelName.Text = Localization.Localize(level.Title ?? "");
        for (int i = 0; i < stars.Length; i++)
            stars[i].Color = level.IsFinishedDifficulty(CampaignDifficultyButton.Difficulties[i]) ? Color.White : Color.Black.Fade(0.35f);
        button.Action = () => CampaignMenu.instance!.SelectLevel(level);
        bool isUnlocked = Level.IsUnlocked(level);
        header.Active = isUnlocked;
        button.IsInteractable = isUnlocked || QuorvaleSettings.IsDevModeAccess();
        lockImage.Active = !button.IsInteractable;
        picture.image.Color = button.IsInteractable ? Color.White : lockedTint;
    }
}
