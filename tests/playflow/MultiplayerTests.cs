/*
 * Checks the menu for playing with others: the lock on ranked matches and the invitation to a
 * party. The constructor enters the town and opens the menu. Each test then changes State and runs
 * some frames, in which the menu has to notice the change by itself.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// The menu of the ways to play with others.
public sealed class MultiplayerTests : TownVisit
{
    static MultiplayerSelectMenu Menu => MultiplayerSelectMenu.instance!;

    public MultiplayerTests()
    {
        Enter();
        Menu.ShowMenu();
    }

    /// <summary>
    /// Wins below zero are the wins still missing, so -3 asks for 3 games. With wins missing, level
    /// 5 stays locked while level 6 is open. A null reason stands for no lock.
    /// </summary>
    [Theory]
    [InlineData(0, 1, null)]
    [InlineData(-1, 5, "WIN 1 GAME TO UNLOCK")]
    [InlineData(-3, 1, "WIN 3 GAMES TO UNLOCK")]
    [InlineData(-3, 6, null)]
    public void Ranked_matches_open_with_enough_wins_or_a_high_level(int wins, int level, string? reason)
    {
        (State.profile.t!.Wins, State.profile.t.Level) = (wins, level);
        Host.Run(0.3f);
        Assert.Equal((reason != null, reason == null), (Menu.lockPanel.Active, Menu.rankedPanelCanvas.TakesInput));
        if (reason != null)
            Assert.Equal(reason, Menu.levelsUntilUnlockText.Text);
    }

    [Fact]
    public void Friends_can_be_invited_until_there_is_a_party()
    {
        Host.Run(0.5f);
        Assert.NotNull(ClickMap.Find("INVITE"));
        // The second user has no key and has accepted nothing, yet the party already ends the
        // inviting.
        PartyUser you = new() { Key = State.profile.t!.Key, AcceptedInvite = true };
        State.currentParty.Set(
            new()
            {
                Key = "party",
                IsLobby = false,
                Leader = you,
                Users = [you, new()],
            }
        );
        Host.Run(0.3f);
        Assert.Null(ClickMap.Find("INVITE"));
        Assert.All(Menu.inPartyObjects, part => Assert.True(part.IsActive));
    }
}
