// The walkers of legends on offer, for which the player's legends would leave room. There are none: those legends wait in the tavern.
public sealed class TownRecruitableUnits : SingleComponent<TownRecruitableUnits>
{
    public readonly List<TownUnit> townUnits = [];
}
