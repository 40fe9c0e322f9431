/*
 * Compares what the lane cards show with the legends of the loadout, first in the play menu and
 * then on the loading screen that follows the choice of a level. The two screens order their lanes
 * differently: mid is the third card in the menu and the fourth while loading.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// The legends of the lanes, in the play menu and on the loading screen.
public sealed class LaneDisplayTests : LoadoutMenuTest
{
    [Fact]
    public void The_clock_of_a_legend_in_training_opens_its_progress()
    {
        OpenPlayMenu();
        // The training is set in the client's state alone; the next frame lets the cards take it
        // up.
        State.training.Set(
            new()
            {
                Training =
                [
                    new()
                    {
                        Key = "training",
                        Champion = Seen.Mid,
                        Stat = "health",
                        DateStarted = $"{Time.Utc:o}",
                        DateToFinish = $"{Time.Utc.AddHours(1):o}",
                    },
                ],
            }
        );
        Host.Frame();
        Assert.Equal([false, false, true, false, false], Play.selectChampionCards.Select(card => card.currentlyTraining.Active));
        Host.Press("clock");
        Assert.Equal(Seen.Mid, TrainingProgressMenu.instance!.training!.Champion);
    }

    /// <summary>
    /// A card without a legend yields a dash, so a level for three gives "adc top - mid -", in the
    /// fixed card order adc, top, jun, mid, sup.
    /// </summary>
    [Theory]
    [InlineData(1, "- - - mid -")]
    [InlineData(3, "adc top - mid -")]
    [InlineData(5, "adc top jun mid sup")]
    public void The_loading_screen_shows_the_lanes_that_play(int legends, string lanes)
    {
        StartGame();
        Play.SelectLevel(State.levels.t.Values.First(level => level.NumLegends == legends), autoStart: true, "normal");
        Await(() => Scenes.Current == "ConnectToGame");
        var side = ConnectToGameController.instance!.teamALoadoutDisplay;
        Await(() => side.namePlate.Active && side.cards.Count(card => card.champion != null) == legends);
        Assert.Equal(lanes, string.Join(' ', side.cards.Select(card => Loadout.GetChampionPosition(card.champion) ?? "-")));
        Assert.Equal("Newcomer", side.usernameText.Text);
        Assert.True(side.battlePassPanel.Owner.Active);
    }
}
