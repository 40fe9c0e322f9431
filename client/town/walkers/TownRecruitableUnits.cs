// A second roster, for legends on offer. They wait in the tavern, so it is empty; the player's legends would leave room for its walkers.
public sealed class TownRecruitableUnits : SingleComponent<TownRecruitableUnits>
{
    public readonly List<TownUnit> townUnits = [];
}
