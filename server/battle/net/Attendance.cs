using Quorvale.Battlefield;

namespace Quorvale.Server;

// Which players of a match are here. It tells the others who drops out, comes back or resigns, and ends a match that all have left.
// Used on the room's own thread; `enqueue` takes what has to run there.
sealed class Attendance
{
    // How long players who have all gone can take to come back.
    const double SecondsToReturn = 90;

    // A resigned player's legends go shopping, and the news of it would push the word about the player aside.
    const double SecondsToRead = 4;

    readonly World world;
    readonly Battle battle;
    readonly Broadcaster broadcaster;
    readonly Action<Action> enqueue;
    readonly Side[] sidesWithPeople;

    // In the order in which they dropped out.
    readonly List<Commander> away = [];
    int departures;

    // To be made within a change of the world.
    public Attendance(World world, Battle battle, Broadcaster broadcaster, Action<Action> enqueue)
    {
        this.world = world;
        this.battle = battle;
        this.broadcaster = broadcaster;
        this.enqueue = enqueue;
        sidesWithPeople = [.. battle.Sides.Where(side => side.Commanders.Any(commander => commander.IsHuman))];
        if (sidesWithPeople.Length > 0)
            AwaitSomebody();
    }

    public void Enter(Commander player)
    {
        if (away.Remove(player))
            broadcaster.TellOf(player, "{0} is back.");
    }

    public void DropOut(Commander player)
    {
        away.Add(player);
        Leave(player, "{0} has lost the connection.");
    }

    public void Resign(Commander player)
    {
        Leave(player, "{0} has resigned.");
        world.Change(() => world.Later(SecondsToRead, () => enqueue(() => player.HasResigned = true)));
    }

    void Leave(Commander player, string news)
    {
        if (battle.Winner != null)
            return;
        broadcaster.TellOf(player, news);
        world.Change(AwaitSomebody);
    }

    void AwaitSomebody()
    {
        int departure = ++departures;
        world.Later(SecondsToReturn, () => enqueue(() => EndIfAlone(departure)));
    }

    // The side that all left first has lost.
    void EndIfAlone(int departure)
    {
        if (departure == departures && !broadcaster.Views.Any(view => view.Viewer != null))
            battle.End(sidesWithPeople.MinBy(side => away.FindLastIndex(player => player.Side == side.Index))!.Other.Index);
    }
}
