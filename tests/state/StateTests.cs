/*
 * Drives the polling in State against a local server and checks what is asked, in which order, and
 * which answers are accepted. Run alternates State.Update with frames of the host, and AskedWithin
 * gives the requests that fall into such a stretch of time. The other tests force single records
 * with Update(true) and then run briefly so that the answers come in.
 */
using Quorvale;

namespace Tests;

public sealed class StateTests : RestTest
{
    void Run(float seconds)
    {
        // The frame is the loop's step: it moves Time.Real on, without which the loop would not
        // end. The closing Frame(0) gives the host one more turn.
        for (float end = Time.Real + seconds; Time.Real < end; server.Host.Frame())
            State.Update();
        server.Host.Frame(0);
    }

    List<string> AskedWithin(float seconds)
    {
        server.Asked.Clear();
        Run(seconds);
        // This is the server's own list, not a copy: it grows with later requests and is emptied
        // by the next call.
        return server.Asked;
    }

    [Fact]
    public void Nothing_but_the_tables_is_fetched_before_they_are_there()
    {
        Run(1.9f);
        // The log is emptied after 1.9 seconds, so the list shows what is asked between 1.9 and
        // 2.1 seconds.
        Assert.Equal(["GET /tuner/production Basic token"], AskedWithin(0.2f));
    }

    [Fact]
    public void All_that_is_missing_is_fetched_one_after_the_other()
    {
        // Once the tables are there, the other records may be fetched.
        State.tuner.Set(new());
        Run(1.9f);
        // Keeps method and path only: "GET /friend Basic token" becomes "GET /friend".
        List<string> asked = [.. AskedWithin(1).Select(request => string.Join(' ', request.Split(' ').Take(2)))];
        // Sorts just the entries at 11 and 12, whose order may vary; the rest must already be in
        // the expected order.
        asked.Sort(11, 2, null); // the two campaigns are asked for at once
        Assert.Equal(
            [
                "GET /user",
                "GET /champion",
                "GET /loadout/current",
                "POST /online",
                "GET /offer",
                "GET /iap",
                "GET /news",
                "GET /training",
                "GET /client/version/1.0.0",
                "GET /skin",
                "POST /level/production",
                "GET /campaign/goblinTutorial/data",
                "GET /campaign/primary/data",
                "GET /friend",
                "GET /user/campaign",
                "GET /",
                "GET /lootbox",
                "GET /progression",
                "GET /emote",
                "GET /season",
                "GET /season/progress",
                "GET /user/loadouts",
            ],
            asked
        );
    }

    [Fact]
    public void A_frame_in_which_nothing_is_due_allocates_nothing()
    {
        State.tuner.Set(new());
        // What is done only on the first updates is over before the measurement.
        Run(0.1f);
        Assert.Equal(0, Allocations.During(State.Update));
    }

    [Fact]
    public void Late_answers_for_the_previous_account_are_dropped()
    {
        server.Answer = (200, """{"key": "old", "champions": [{"key": "old"}]}""");
        State.profile.Update(true);
        State.champions.Update(true);
        State.loadout.Update(true);
        // No frame has passed since the three requests, so their answers arrive after the account
        // was cleared.
        State.Clear();
        Run(0.1f);
        Assert.Equal((false, false, false), (State.profile.HasState(), State.champions.HasState(), State.loadout.HasState()));

        // The same answer counts when it is asked for after Clear, so what decides is when the
        // request was made, not the content.
        State.profile.Update(true);
        Run(0.1f);
        Assert.Equal("old", State.profile.t!.Key);
    }

    [Fact]
    public void Of_two_legends_with_one_key_the_first_counts()
    {
        server.Answer = (200, """{"champions": [{"key": "a", "name": "first"}, {"key": "b"}, {"key": "a"}]}""");
        State.champions.Update(true);
        Run(0.1f);
        // The ordered list keeps the double entry, three in all, while the dictionary has two keys
        // and "first" under "a".
        Assert.Equal(["a", "b", "a"], State.championsOrdered.Select(legend => legend.Key));
        Assert.Equal((2, "first"), (State.champions.t.Count, State.champions.t["a"].Name));
    }

    [Fact]
    public void Listeners_hear_of_the_community_only_when_it_was_counted()
    {
        Addresses.CommunityInvite = "https://chat.example/join";
        Addresses.CommunityChat = server.Address + "/widget.json";
        // The usable answer comes last, because the same record serves all three rounds and must
        // still be empty after the first two.
        foreach (string text in new[] { "{}", "no JSON", """{"presence_count": 12.9}""" })
        {
            server.Answer = (200, text);
            State.discordData.Update(true);
            Run(0.05f);
            Assert.Equal(text.Contains("12.9"), State.discordData.HasState());
        }
        // 12.9 is cut to 12, not rounded to 13.
        Assert.Equal(12, State.discordData.t.UsersOnline);
    }
}
