/*
 * Update is meant to be called often and decides by battle time what is due. Three independent
 * timers hold the next due time of the clock, the purses and the rest; purses are built for each
 * view, the others are the same for everyone.
 */
using Engine;

namespace Quorvale.Battlefield;

// Periodically sends the HUD's values: the clock, gold, kills and spectators.
sealed class Scoreboard(Battle battle, Broadcaster broadcaster)
{
    const float ClockEvery = 1,
        PurseEvery = 0.5f,
        OthersEvery = 5;

    float clockAt,
        purseAt,
        othersAt;

    public void Update()
    {
        if (IsTime(ref clockAt, ClockEvery))
            broadcaster.Tell("t", new Fields(1).Put("t", battle.Time));
        if (IsTime(ref purseAt, PurseEvery))
            foreach (var view in broadcaster.Views)
            foreach (var side in battle.Sides)
                view.Tell("g", Purse(side, view));
        if (!IsTime(ref othersAt, OthersEvery))
            return;
        broadcaster.Tell("kda", Reports.Tallies(battle));
        broadcaster.Tell("v", Spectators());
    }

    /// <summary>
    /// Gold in hand is shown only for the viewer's own side, otherwise 0. A spectator's Side must
    /// match no index, as there is no Viewer to read.
    /// </summary>
    static Fields Purse(Side side, ClientView view) =>
        new Fields(5)
            .Put("side", side.Index)
            .Put("c", side.Deaths)
            .Put("g", side.Index == view.Side ? (int)view.Viewer!.Gold : 0)
            .Put("o", (int)side.Commanders.Sum(commander => commander.GoldEarned))
            .Put("t", side.TowersLost);

    Fields Spectators()
    {
        var names = new FieldList();
        foreach (var view in broadcaster.Views.Where(view => view.Viewer == null))
            names.Add(new Fields(1).Put("u", view.Name));
        return new Fields(2).Put("c", names.Count).Put("s", names);
    }

    /// <summary>
    /// Counts from the actual send, so delays shift the rhythm: due at 5 but called at 5.03, the
    /// clock is next due at 6.03.
    /// </summary>
    bool IsTime(ref float next, float every)
    {
        if (battle.Time < next)
            return false;
        next = battle.Time + every;
        return true;
    }
}
