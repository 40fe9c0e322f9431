using Quorvale.Api.Model;

namespace Quorvale.Server;

// Corrects what a wrong clock has dated, at the start and whenever the machine's clock is set: what has happened doesn't lie ahead, and
// nothing ends later than if it began now. Nobody waits for the right time, as some machines never know it.
sealed class DateRepair
{
    // The clocks of some machines drift apart.
    static readonly TimeSpan drift = TimeSpan.FromSeconds(5);

    readonly World world;
    DateTimeOffset knownStart;

    public DateRepair(World world)
    {
        this.world = world;
        knownStart = Start;
        world.Later(0, RepairAll);
    }

    // When the server started, as the machine's clock sees it now. It moves only if somebody sets the clock or the machine has slept.
    DateTimeOffset Start => world.Now - world.Uptime;

    // Call it before each change.
    public void FollowClock()
    {
        var change = Start - knownStart;
        if (change.Duration() < drift)
            return;
        knownStart += change;
        world.Matches.Redate(change);
        world.Later(0, RepairAll);
    }

    void RepairAll()
    {
        foreach (string key in world.Players.All.Where(player => !player.IsSimulated).Select(player => player.Key).ToList())
            Repair(world.Players.Open(key));
    }

    void Repair(Player player)
    {
        var now = world.Now;
        foreach (var training in player.Trainings)
        {
            var begun = training.DateStarted!.ToTime();
            if (begun <= now)
                continue;
            var length = training.DateToFinish!.ToTime() - begun;
            training.DateStarted = now.ToText();
            training.DateToFinish = (now + length).ToText();
        }
        player.OffersEnd = Earlier(player.OffersEnd, now.AddSeconds(Offers.SecondsToRefresh));
        player.LastWin = Earlier(player.LastWin, now);
        foreach (string pack in player.PacksBought.Keys.ToList())
            player.PacksBought[pack] = Earlier(player.PacksBought[pack], now);
        if (player.Profile.NewsReadDate is { Length: > 0 } read && now > world.Season.Beginning) // there is no older news
            player.Profile.NewsReadDate = Earlier(read.ToTime(), now).ToText();
        world.Season.Of(player); // first, so that what is left of an old season is given as at the last visit, to members too
        world.Memberships.Update(player);
    }

    static DateTimeOffset Earlier(DateTimeOffset one, DateTimeOffset other) => one < other ? one : other;
}
