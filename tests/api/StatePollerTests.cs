/*
 * Drives a StatePoller with the clock of a headless host and counts how often it runs its fetch
 * callback. Holder builds a poller whose callback just raises polls, so no data arrives unless a
 * test calls Set. PollsWhen moves the clock and then makes a single update. The tests cover
 * waiting times, forced updates, outdated request numbers and listeners.
 */
using Quorvale;

namespace Tests;

public class StatePollerTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();
    int polls;

    StatePoller<string?> Holder(float period, bool alwaysPoll = false, bool onlyFetchWhenAskedFor = false) =>
        new(null, () => polls++, period, alwaysPoll, onlyFetchWhenAskedFor: onlyFetchWhenAskedFor);

    /// <summary>
    /// The counter is reset after the frame, so the result is what this one Update asked for and
    /// not what happened before it.
    /// </summary>
    int PollsWhen(StatePoller<string?> holder, float seconds)
    {
        host.Frame(seconds);
        polls = 0;
        holder.Update(false);
        return polls;
    }

    [Fact]
    public void Without_data_a_holder_asks_every_2_seconds_and_with_data_by_its_period()
    {
        var holder = Holder(period: 15, alwaysPoll: true);
        // The seconds add up over the calls: 1.9 is too early, 2.1 is due. The wait then starts
        // again from that poll, which the next two lines show.
        Assert.Equal(0, PollsWhen(holder, 1.9f));
        Assert.Equal(1, PollsWhen(holder, 0.2f));
        Assert.Equal(0, PollsWhen(holder, 1.9f));
        Assert.Equal(1, PollsWhen(holder, 0.2f));

        holder.Set("data");
        Assert.Equal(0, PollsWhen(holder, 14.9f));
        Assert.Equal(1, PollsWhen(holder, 0.2f));

        // A null counts as a state for HasState but not as data for the timing: 2.1 seconds are
        // enough again, although the period is 15.
        holder.Set(null);
        Assert.True(holder.HasState());
        Assert.Equal(1, PollsWhen(holder, 2.1f));
    }

    [Fact]
    public void The_short_period_of_a_holder_counts_before_it_has_data() =>
        Assert.Equal(1, PollsWhen(Holder(period: 1.5f, alwaysPoll: true), 1.6f));

    [Fact]
    public void A_holder_that_does_not_always_poll_rests_once_it_has_data()
    {
        var holder = Holder(period: 2);
        holder.Set("data");
        Assert.Equal(0, PollsWhen(holder, 1000));
        // Clear brings the polling back at once, with no time passing.
        holder.Clear();
        Assert.Equal(1, PollsWhen(holder, 0));
    }

    [Fact]
    public void An_asked_for_holder_polls_only_when_forced()
    {
        var holder = Holder(period: 2, alwaysPoll: true, onlyFetchWhenAskedFor: true);
        Assert.Equal(0, PollsWhen(holder, 100));
        // Neither update waits for the period, although no time passes between them. PollsWhen has
        // left the counter at 0, so the 2 comes from these calls.
        holder.Update(true);
        holder.Update(true);
        Assert.Equal(2, polls);
    }

    [Fact]
    public void Two_holders_never_ask_at_the_same_time()
    {
        StatePoller<string?> first = Holder(2),
            second = Holder(2);
        // Both holders are due after 3 seconds. The second is held back 0.009 seconds after the
        // first has asked and may ask after 0.018.
        Assert.Equal(1, PollsWhen(first, 3));
        Assert.Equal(0, PollsWhen(second, 0.009f));
        Assert.Equal(1, PollsWhen(second, 0.009f));
    }

    [Fact]
    public void An_answer_overtaken_by_a_newer_request_or_an_action_is_late()
    {
        var holder = Holder(2);
        holder.Update(true);
        int first = holder.RequestNumber();
        Assert.True(holder.IsLatestRequest(first));
        holder.Update(true);
        Assert.False(holder.IsLatestRequest(first));

        int second = holder.RequestNumber();
        // No newer request is sent here; the call alone makes the number outdated.
        holder.InvalidateSentRequests();
        Assert.False(holder.IsLatestRequest(second));
    }

    [Fact]
    public void A_listener_may_remove_itself_while_it_is_called()
    {
        var holder = Holder(2);
        var told = new List<string>();
        // Menu takes itself off the list in the middle of the first Set. The listener behind it
        // must still be told in that same round, hence "town" twice and "menu" once.
        void Menu()
        {
            told.Add("menu");
            holder.RemoveListener(Menu);
        }
        holder.AddListener(Menu);
        holder.AddListener(() => told.Add("town"));

        holder.Set("a");
        holder.Set("b");
        Assert.Equal(["menu", "town", "town"], told);
    }
}
