/*
 * Checks the menu of tutorial levels against the player's campaign progress. Each case writes
 * levels and progress into State before Enter, then opens the overlay, reads its cards, notches
 * and bar, and closes it with Escape.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class TutorialOverlayTests : TownVisit
{
    static readonly string[] levels = ["goblinTutorial1", "goblinTutorial2", "goblinTutorial3"];

    /// <summary>
    /// Single checks the card as well: it throws unless exactly one of the three buttons is active.
    /// </summary>
    static string ButtonOf(TutorialLevelCard card) =>
        card.Owner.Children.Single(part => part.Active && part.Name is "Play" or "Replay" or "Padlock" && part.Active).Name;

    /// <summary>
    /// The first unfinished level gets Play and those after it Padlock. One notch more than the
    /// finished levels is lit, so 3 finished give 4.
    /// </summary>
    [Theory]
    [InlineData(0, "Play Padlock Padlock", 1)]
    [InlineData(1, "Replay Play Padlock", 2)]
    [InlineData(3, "Replay Replay Replay", 4)]
    public void Shows_what_is_done_next_and_to_come(int finished, string buttons, int notches)
    {
        State.campaignData.Set(
            new() { ["goblinTutorial"] = new() { Levels = [.. levels.Select(id => new Level { VersionedLevelId = id })] } }
        );
        State.campaignProgress.Set(new() { Levels = [.. levels.Take(finished).Select(id => new LevelProgress { LevelId = id })] });
        Enter();
        var overlay = TutorialOverlay.instance!;
        Assert.False(overlay.Owner.IsActive);
        overlay.ShowMenu();
        Host.Run(0.5f);
        Assert.Equal(buttons, string.Join(' ', overlay.Owner.FindAllBelow<TutorialLevelCard>().Select(ButtonOf)));
        Assert.Equal(notches, overlay.Owner.FindAllBelow<ProgressNotchCard>().Count(notch => notch.fill.Owner.Active));
        Host.Run(3);
        Assert.Equal(finished / 3f, overlay.progressBar.AnchorMax.X, 3);
        Host.Key(Keys.Escape);
        Assert.False(overlay.Owner.IsActive);
    }
}
