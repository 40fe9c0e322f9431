/*
 * Keeps a self-renewing timer that sends creeps down the lanes for both sides. Begin books the
 * first SetOut; each timed SetOut books the next and, unless IsHalted is set, calls March, which
 * raises the wave count and fills the lanes. A direct call of March ignores IsHalted.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// Spawns the creep waves: one column for each lane, from both cores.
sealed class Waves(Battle battle)
{
    const float Gap = 0.9f,
        FromCore = 2.6f;

    readonly GameRules rules = battle.Rules.Game;
    readonly HashSet<(Lane Lane, int Side)> upgraded = [];
    int wave;

    public bool IsHalted { get; set; }

    public void Begin() => battle.After(rules.FirstWave, SetOut);

    void SetOut()
    {
        // Booked before the halt is checked, so a halt skips waves but keeps the rhythm.
        battle.After(rules.WaveEvery, SetOut);
        if (!IsHalted)
            March();
    }

    // Sends the next wave at once.
    public void March()
    {
        wave++;
        foreach (var lane in battle.Map.Lanes.Values)
        foreach (var side in battle.Sides)
            if (!battle.Plan.IsSingleLane || lane.Name == "mid")
                SetOut(lane, side);
    }

    void SetOut(Lane lane, Side side)
    {
        bool isUpgraded = !side.Other.Towers.Any(tower => tower.Lane == lane);
        // Add runs before the wave test, so a lane without towers in wave 1 is recorded silently
        // and stays unannounced.
        if (isUpgraded && upgraded.Add((lane, side.Index)) && wave > 1) // where no tower ever stood, it's no news
            battle.Listener?.OnCreepsUpgraded(side);
        IEnumerable<string> kinds = rules.Wave.Select(kind =>
            side.Plan.IsGoblin ? FixedUnits.Goblin
            : isUpgraded ? kind + "Upgraded"
            : kind
        );
        if (wave % rules.BigEvery == 0)
            kinds = kinds.Append(FixedUnits.BigCreep);
        int place = 0;
        foreach (string kind in kinds)
        {
            var offset = new Vector2(0, (place % 3 - 1) * 0.55f);
            // Place 0 leads: with six kinds it starts at 2.6 + 6 * 0.9 = 8, and a big creep, at
            // place 6, at 2.6.
            var start = lane.At(side.Index, FromCore + (rules.Wave.Length - place) * Gap) + offset;
            float factor = side.Plan.CreepFactor * (isUpgraded ? side.Plan.UpgradedCreepFactor : 1);
            battle.Add(new Creep(battle, battle.Rules.Units[kind], side.Index, lane, start, offset, factor));
            place++;
        }
    }
}
