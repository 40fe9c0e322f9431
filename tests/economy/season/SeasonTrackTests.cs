/*
 * Writes season and progress records straight into State, lets the town draw them, and reads back
 * the cards, texts and buttons that result. SetSeason builds the records, Open enters the town and
 * shows the menu, and Message and Menu give the tests something to compare. Records are set before
 * Open unless a test wants them to arrive while the menu is already showing. State is static, so a
 * test that needs the season to be absent clears it first.
 */
using Quorvale;
using Quorvale.Api.Model;
using static SeasonRewardCard.RewardState;

namespace Tests;

// What the track and the altar's preview show for given records.
public sealed class SeasonTrackTests : TownVisit
{
    static SeasonMenu Menu => SeasonMenu.instance!;

    /// <summary>
    /// Null stands for no visible message, so a single comparison tells both whether one shows and
    /// what it says.
    /// </summary>
    static string? Message => Menu.messageParent.Active ? Menu.messageParent.Find<SeasonClaimMessage>()!.mainText.Text : null;

    static LootBoxReward Coins(string key, bool isForMembers = false) =>
        new()
        {
            Key = key,
            RewardType = "coins",
            Coins = 10,
            IsOnlyForMembers = isForMembers,
        };

    /// <summary>
    /// Level n holds a reward for everyone, keyed "all" and n, and one for members, keyed "members"
    /// and n. Only all1 starts as claimed, so whatever else lies on a reached level still waits for
    /// the player.
    /// </summary>
    static void SetSeason(int levels, int reached, string title = "Harvest Moon")
    {
        var rewards = Enumerable
            .Range(1, levels)
            .Select(level => new SeasonReward { Rewards = [Coins($"all{level}"), Coins($"members{level}", isForMembers: true)] });
        State.season.Set(new() { Title = title, SeasonRewards = [.. rewards] });
        State.seasonProgress.Set(
            new()
            {
                CurrentLevel = reached,
                ExperienceForPreviousLevel = 1000,
                CurrentExperience = 1500,
                ExperienceForNextLevel = 3000,
                ClaimedKeys = ["all1"],
            }
        );
    }

    void Open()
    {
        Enter();
        Menu.ShowMenu(); // not by the strip, which the banner about the missing server may cover
        Host.Run(1.2f);
    }

    /// <summary>
    /// With level 2 reached, level 3 is the current one and level 4 lies beyond it. Both member
    /// cards are locked for a player without membership, but only the one on a reached level says
    /// how to get at it.
    /// </summary>
    [Theory]
    [InlineData("all1", "Claimed", null)]
    [InlineData("members1", "Locked", "Get BATTLE PASS To\nCollect Member Rewards!")]
    [InlineData("all3", "Current", "Collect more Battle Points\nto unlock this item!")]
    [InlineData("all4", "NotAvaliable", null)]
    [InlineData("members4", "Locked", null)]
    public void A_reward_that_cannot_be_claimed_may_tell_why(string key, string state, string? message)
    {
        SetSeason(levels: 5, reached: 2);
        Open();
        var card = Menu.rewardCardMap[key];
        card.button.Click();
        Host.Run(0.5f);
        Assert.Equal((state, message), ($"{card.rewardState}", Message));
        // The message has to go by itself; nothing is pressed to close it.
        Host.Run(3);
        Assert.Null(Message);
    }

    /// <summary>
    /// The last word of the season's name becomes the title and what stands before it the subtitle,
    /// which stays empty for a single word. On 45 levels the position follows progress, about 0.5
    /// at level 22, while a track of five stays at 0 even when all are reached.
    /// </summary>
    [Theory]
    [InlineData("Harvest Moon", "MOON", "HARVEST", 5, 5, 0)]
    [InlineData("Frost", "FROST", "", 45, 0, 0)]
    [InlineData("Frost", "FROST", "", 45, 22, 0.5f)]
    [InlineData("Frost", "FROST", "", 45, 45, 1)]
    public void It_opens_at_the_player_s_level(string season, string title, string subtitle, int levels, int reached, float position)
    {
        SetSeason(levels, reached, season);
        Open();
        Assert.Equal((title, subtitle), (Menu.overlayMenu!.titleText!.Text, Menu.overlayMenu.subtitleText!.Text));
        // The bar's share is (1500 - 1000) / (3000 - 1000) = 0.25, and 3000 - 1500 leaves 1,500
        // points to go. The next level is simply reached + 1, so 5 of 5 shows 6.
        Assert.Equal(
            ($"{reached + 1}", "<color='#00ABE6'>1,500 BP</color> until next level", 0.25f),
            (Menu.levelNext.Text, Menu.exp.Text, Menu.bar.Share)
        );
        Assert.Equal(position, Menu.scrollRect.Position.X, 0.01f);
    }

    [Fact]
    public void It_waits_for_the_season_and_for_a_membership_that_arrives_after_it()
    {
        State.season.Clear();
        Open();
        Assert.Empty(Menu.track.Shown);
        SetSeason(levels: 3, reached: 1);
        Host.Run(0.1f);
        // Level 1 is reached but all1 is claimed and members1 needs a membership, so there is
        // nothing to claim yet.
        Assert.False(Menu.claimButton.Owner.Active);
        // The profile is changed in place and the menu is not reopened, so the open menu has to
        // notice by itself.
        State.profile.t!.HasMembership = true;
        Host.Run(0.1f);
        Assert.Equal((Completed, true), (Menu.rewardCardMap["members1"].rewardState, Menu.claimButton.Owner.Active));
    }

    [Fact]
    public void A_level_with_two_rewards_in_a_row_is_wider_and_survives_an_unknown_skin()
    {
        Expect("names an unknown skin");
        SetSeason(levels: 2, reached: 2);
        // Neither extra reward is for members, so both join all1 in the standard row. The skin
        // without a known name must give an unavailable card and not stop the coins after it. They
        // are added before Open, so the track is built with them.
        SeasonRecords.Levels[0].Rewards!.AddRange([new() { Key = "odd", RewardType = "skin" }, Coins("more")]);
        Open();
        var (first, second) = (Menu.track.Shown.First(), Menu.track.Shown.Last());
        Assert.Equal([Claimed, NotAvaliable, Completed], first.standardRewards.Shown.Select(card => card.rewardState));
        Assert.True(first.Owner.Size.X > 2 * second.Owner.Size.X);
    }

    [Theory]
    [InlineData(44, "LEVEL 45")]
    [InlineData(45, null)]
    public void The_altar_shows_the_next_level_and_leads_to_the_track(int reached, string? next)
    {
        State.season.Clear();
        Enter();
        Host.Press("PLAY");
        Host.Run(0.5f);
        // The panel is kept in a variable because the same one is looked at again after the season
        // has arrived and the altar has been reopened.
        var preview = AlterMenu.instance!.seasonPreviewPanel;
        Assert.False(preview.Owner.Active);
        Host.Key(Keys.Escape);
        Host.Run(0.5f);

        SetSeason(levels: 45, reached);
        Host.Press("PLAY");
        Host.Run(0.5f);
        // With 44 of 45 levels reached the preview names level 45. With all 45 there is no next
        // level, and the panel for a complete season stands in its place.
        Assert.Equal(next, preview.nextLevelRewards!.Owner.IsActive ? preview.nextLevelRewards.titleText.Text : null);
        Assert.Equal(next == null, preview.seasonCompletePanel.Active);
        Host.Press(preview.Owner);
        Assert.True(Menu.IsShowing());
    }
}
