using Quorvale;

// A second roster, for legends on offer. Nobody joins it, but the player's legends would leave room for them.
public sealed class TownRecruitableUnits : SingleComponent<TownRecruitableUnits>
{
    public readonly List<TownUnit> townUnits = [];

    protected override void FirstStep() => this.WatchAlways(Init, State.offers, State.skins);

    // Legends on offer wait in the tavern, so there are no walkers to rebuild.
    public void Init() { }
}
