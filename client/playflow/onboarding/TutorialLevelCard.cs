// A level of the tutorial: done, next or still to come.
public sealed class TutorialLevelCard : Component
{
    /// <summary>
    /// From the top, the picture ends at 10 + 176 = 186, the title spans 198 to 226 and the
    /// description 228 to 286. The play button's upper edge is at 370 - 14 - 62 = 294, so a change
    /// to one height must leave room for the others.
    /// </summary>
    public const float Width = 316,
        Height = 370;

    const float PictureHeight = 176,
        Margin = 10;

    public required Label levelNameText,
        descriptionText;
    public required SceneObject tickImage;
    public required Image tutorialImage;
    public required Button button,
        replayButton;

    public static SceneObject Create()
    {
        // Texts and picture start empty; Show fills them for a level. Play, replay and padlock
        // share the lower edge, and the animator state decides which of them is seen.
        SceneObject picture = MatchPicture.Create(Place.Top(0, Margin, Width - 2 * Margin, PictureHeight), LevelPictures.Of("")),
            name = Texts.Heading("", Place.Top(0, PictureHeight + 22, Width - 40, 28), TextAlign.Center, size: 20),
            about = Texts.Body("", Place.Top(0, PictureHeight + 52, Width - 40, 58), TextAlign.Center, Palette.Second, 15),
            play = Buttons.Main("PLAY", Place.Bottom(0, 14, 200, 62), icon: "swords"),
            again = Buttons.Second("REPLAY", Place.Bottom(0, 16, 200, 56), icon: "refresh"),
            tick = Kit.Icon("check", Place.TopRight(18, 18, 52, 52)),
            padlock = Kit.Icon("lock", Place.Bottom(0, 20, 48, 48));
        about.Label.VerticalAlign = VerticalAlign.Top;
        // With switches the parts by these names, so a renamed part must be renamed there too.
        play.Name = "Play";
        again.Name = "Replay";
        padlock.Name = "Padlock";
        return new("Tutorial Level", Place.Center(Width, Height))
        {
            Kit.Piece("panel"),
            new TutorialLevelCard
            {
                levelNameText = name.Label,
                descriptionText = about.Label,
                tickImage = tick,
                tutorialImage = picture.FindBelow<MatchPicture>()!.image,
                button = play.Button,
                replayButton = again.Button,
            },
            Motions(),
            picture,
            name,
            about,
            play,
            again,
            padlock,
            tick,
        };
    }

    static Animator Motions() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                With("completedAndLocked", "Replay", tick: 1),
                With("completed", "Replay", tick: 1),
                With("unlocked", "Play", tick: 0),
                With("future", "Padlock", tick: 0),
            },
        };

    // `foot` is the part at the card's lower edge.
    static AnimatorState With(string name, string foot, float tick)
    {
        // Start and end are the same value, so the tick is on or off for the whole state while its
        // scale grows from 0.4 to 1.
        var state = new AnimatorState(name, 0.25f)
        {
            { "check", Aspect.Active, tick, tick },
            { "check", Aspect.Scale, 0.4f, 1, Ease.Overshoot },
        };
        // Each state sets all three parts, so nothing is left over from the state before:
        // "unlocked" holds Play at 1 and Replay and Padlock at 0.
        foreach (string part in (string[])["Play", "Replay", "Padlock"])
            state.Add(part, Aspect.Active, part == foot ? 1 : 0, part == foot ? 1 : 0);
        return state;
    }

    // `distance` is 0 for the level that comes next, and negative for those that are done.
    public void Show(Level level, int distance)
    {
        Owner.Name = level.VersionedLevelId ?? "";
        levelNameText.Text = Localization.Localize(level.Title ?? "");
        descriptionText.Text = Localization.Localize(level.Description ?? "");
        tutorialImage.Picture = LevelPictures.Of(level.VersionedLevelId);
        tutorialImage.Color = distance > 0 ? "#857BA3" : Color.White;
        // Assigning replaces the earlier action, so a card shown again for another level starts
        // only that one. Both buttons start the level in the same way.
        button.Action = replayButton.Action = () => PlayMenu.instance?.SelectLevel(level, autoStart: true, "hard");
        if (distance == 0)
            Log.Debug($"Set card to unlocked: {Owner.Name}");
        // A distance of -3 plays "completedAndLocked", -1 "completed", 0 "unlocked" and 2
        // "future". The names must match those in Motions, whose animator Create puts on this same
        // object.
        Owner
            .Find<Animator>()!
            .Play(
                distance switch
                {
                    < -1 => "completedAndLocked",
                    -1 => "completed",
                    0 => "unlocked",
                    > 0 => "future",
                }
            );
    }
}
