/*
 * Exercises sorting, inspecting, hiring and retiring legends, with a server whose world the test
 * can change directly. Start comes first in each test: it sets purse and roster on the server, has
 * the client's State fetch them and waits until both agree. Open then loads a legend straight into
 * ChampionMenu, without the way through the hall. From there the tests press buttons by their
 * labels, use Host.Run where a window needs time, and Await where an answer from the server is
 * due.
 */
using Quorvale;
using Quorvale.Api.Model;
using Quorvale.Server;

namespace Tests;

// The hall and the window about one legend, on the local server.
public sealed class LegendMenuTests : LocalGame
{
    static ChampionMenu Details => ChampionMenu.instance!;

    /// <summary>
    /// Empty unless a prompt is running, so the text left in a closed one cannot satisfy a check.
    /// </summary>
    static string Message => MessagePrompt.instance is { IsRunning: true } prompt ? prompt.text.Text : "";

    void Start(int coins = 0, int tokens = 0, int legends = 5)
    {
        StartGame();
        ChangePlayer(player =>
        {
            player.Profile.Coins = coins;
            player.Profile.LegendTokens = tokens;
            // This only adds legends. Asking for fewer than the player already has would leave the
            // count too high, and the wait below would not be met.
            while (player.Legends.Count < legends)
                player.Legends.Add(Recruit.Make(Server.World, "ogre", trained: 0, others: []));
        });
        // The change was made on the server alone, so the client's copies have to be fetched anew.
        State.champions.Update(true);
        State.profile.Update(true);
        // The old values stay in place until the answers arrive, hence the wait for the exact
        // numbers.
        Await(() => State.champions.t.Count == legends && State.profile.t!.Coins == coins && State.profile.t.LegendTokens == tokens);
        Await(() => State.offers.t != null);
        Host.Run(1);
    }

    Champion Open(Champion legend, bool isSpendingGems = false)
    {
        Details.Load(legend, isSpendingGems, isAbleToSwapThroughLegends: false);
        Host.Run(0.3f);
        return legend;
    }

    Champion OpenOffer(bool isSpendingGems) => Open(State.offers.t!.Champions![0], isSpendingGems);

    [Fact]
    public void The_hall_sorts_by_any_column_and_leads_to_a_legend_and_its_neighbours()
    {
        Start();
        var legends = State.championsOrdered;
        legends[1].Statistics = new() { GamesWon = 2, GamesLost = 1 };
        legends[3].Statistics = new() { GamesWon = 3, GamesLost = 1 };
        Host.Press("legends");
        Host.Run(0.5f);
        // Rows are read by their place among their siblings, which is the order on the screen.
        IEnumerable<ChampionsHallCard> Rows() => ChampionsMenu.instance!.rows.Shown.OrderBy(row => row.Owner.SiblingIndex);
        int[] Order() => [.. Rows().Select(row => legends.IndexOf(row.championFields[0].champion))];
        // Two wins in three games read 66.0%, so the share is cut to a whole percentage and not
        // rounded. Legends without statistics show a dash.
        Assert.Equal(["-", "66.0%", "-", "75.0%", "-"], Rows().Select(row => row.championFields[4].ToString()));
        Host.Press("WINS");
        Assert.Equal([3, 1, 0, 2, 4], Order());
        Host.Press("WINS");
        // The second press turns the direction round, but the three legends without wins keep the
        // order 0, 2, 4 among themselves, so reversing the first result would not do.
        Assert.Equal([0, 2, 4, 1, 3], Order());
        Host.Press("NAME");
        Assert.Equal(legends.Select(legend => legend.Name).Order(), Order().Select(index => legends[index].Name));

        Host.Press(Rows().First(row => row.championFields[0].champion == legends[0]).Owner);
        Assert.Equal("Land", Details.championAvatarCard.skeletonGraphic!.Skeleton.Current(0)!.Name);
        Assert.False(Details.previousLegend.Owner.Active);
        // The neighbours follow State.championsOrdered even though the hall is now sorted by name:
        // four steps lead from the first legend to the last.
        for (int i = 1; i < legends.Count; i++)
            Host.Press(Details.nextLegend.Owner);
        Assert.Equal((legends[^1], false), (Details.champion, Details.nextLegend.Owner.Active));
        // A legend reached through its neighbour stands already, whereas the one opened from the
        // hall was seen landing.
        Assert.Equal("Stand", Details.championAvatarCard.skeletonGraphic!.Skeleton.Current(0)!.Name);
    }

    [Fact]
    public void Without_a_token_the_price_turns_into_coins_and_the_hired_legend_walks_in()
    {
        Start(coins: 100_000);
        var offer = OpenOffer(isSpendingGems: false);
        // The price is quoted in tokens although the player has none; only the refused press below
        // turns it into coins.
        Assert.Equal("1", Details.buyCostLabel.Text);
        Host.Press("Hire");
        Assert.StartsWith("Not enough Legend Tokens", Message);
        Assert.EndsWith(" - BUY", Details.buyCostLabel.Text);
        Host.Press("Okay");
        Host.Run(0.3f);
        Host.Press("Hire");
        // Roster and purse are fetched separately, so both have to be waited for.
        Await(() => State.champions.t.ContainsKey(offer.Key!) && State.profile.t!.Coins == 100_000 - offer.CoinCost);
        Assert.Contains(TownUnits.instance!.townUnits, walker => walker.champion.Key == offer.Key);
        Assert.NotNull(State.champions.t[offer.Key!].Statistics?.Stats);
    }

    [Theory]
    [InlineData(5, "has joined your team.", false)]
    [InlineData(12, "maximum", true)]
    public void A_token_takes_the_offer_away_at_once_and_a_refusal_brings_it_back(int legends, string message, bool isStillOffered)
    {
        Start(tokens: 1, legends: legends);
        var offer = OpenOffer(isSpendingGems: false);
        // Kept to recognise the moment when the state holds a new object with the server's answer.
        var before = State.offers.t;
        Details.Buy();
        // Checked before any frame runs, so the offer has to vanish without waiting for the
        // server. With 12 legends the server refuses, and the fresh offers contain it again.
        Assert.False(ChampionMenu.IsLegendOfferForUser(offer));
        Await(() => Message.Contains(message) && State.offers.t != before);
        Assert.Equal(isStillOffered, ChampionMenu.IsLegendOfferForUser(offer));
    }

    [Fact]
    public void A_full_roster_advertises_the_battle_pass()
    {
        // There are coins in plenty, so the full roster is the only ground for a refusal.
        Start(coins: 100_000, legends: 12);
        OpenOffer(isSpendingGems: true);
        Host.Press("Hire");
        var prompt = BattlePassAdvertisementPrompt.instance!;
        Await(() => prompt.IsRunning);
        Assert.Equal("You have the maximum of 12 Legends. Purchase Battle Pass to increase Legend limit to 24.", prompt.text.Text);
    }

    [Fact]
    public void A_member_with_a_full_roster_is_not_told_to_become_one()
    {
        // Membership raises the limit from 12 to 24, so 24 legends make the roster full for a
        // member, who gets a plain message in place of the advertisement.
        Start(coins: 100_000, legends: 24);
        ChangePlayer(player => player.Profile.HasMembership = true);
        State.profile.Update(true);
        Await(() => State.profile.t!.HasMembership == true);
        OpenOffer(isSpendingGems: true);
        Host.Press("Hire");
        Await(() => Message.Contains("maximum of 24"));
        Assert.False(BattlePassAdvertisementPrompt.instance!.IsRunning);
    }

    [Fact]
    public void A_legend_retires_after_a_question_but_not_from_the_queue()
    {
        Start(legends: 6);
        var legend = Open(State.championsOrdered[5]);
        // The client counts as queued only during this one call; the flag is cleared before the
        // second attempt, which has to succeed.
        State.matchMakingStatus.t.IsInQueue = true;
        Details.Sell();
        State.matchMakingStatus.t.IsInQueue = false;
        Assert.StartsWith("Can't sell", Message);
        Host.Run(0.3f);
        Host.Press("Okay");
        Host.Run(0.3f);
        Host.Press("RETIRE");
        Host.Run(0.3f);
        Host.Press("Yes");
        // The purse was empty, so it ends up holding just half of the legend's price, in whole
        // coins.
        Await(() => State.champions.t.Count == 5 && State.profile.t!.Coins == legend.CoinCost / 2 && !Details.IsRunning);
    }

    [Fact]
    public void An_old_record_of_an_own_legend_opens_the_current_one_throughout()
    {
        Start();
        var current = State.championsOrdered[0];
        // The record shares only key and class with the current legend and has no stats, so any
        // part of the window that still read it would show.
        Open(
            new()
            {
                Key = current.Key,
                ChampionClass = current.ChampionClass,
                Stats = [],
            }
        );
        Assert.Same(current, Details.champion);
        Assert.Equal($"{Training.GetTrainingLevel(current)}/350", Details.totalTrainingPoints.Text);
    }

    [Fact]
    public void A_simulated_players_legend_has_played_that_players_matches()
    {
        Start();
        var other = Server.World.Players.All.First(player => player.IsSimulated);
        // The legend's wins are those of its owner's profile, and no average on its cards may be a
        // bare zero.
        Assert.Equal(other.Profile.Wins, Open(other.Legends[0]).Statistics!.GamesWon);
        Assert.DoesNotContain("0", Details.legendGameStatistics.cards.Shown.Select(card => card.value.Text));
    }

    [Fact]
    public void Another_players_legend_shows_its_averages_and_nothing_to_change()
    {
        Start();
        var legend = Recruit.Make(Server.World, "ogre", trained: 3, others: []);
        legend.Statistics!.Add(new() { Kills = 4, GoldEarned = 5000 }, hasWon: true);
        legend.Statistics!.Add(new() { Kills = 1, GoldEarned = 2000 }, hasWon: false);
        Open(legend);
        // Averages are taken over both matches, won or lost: (4 + 1) / 2 kills are 2.5 and (5000 +
        // 2000) / 2 gold are 3500.
        Assert.Equal(["2.5", "0", "0", "0", "3500"], Details.legendGameStatistics.cards.Shown.Select(card => card.value.Text));
        Assert.All(["RETIRE", "CUSTOMIZE", "Hire", "Legend spell"], button => Assert.Null(ClickMap.Find(button)));
    }
}
