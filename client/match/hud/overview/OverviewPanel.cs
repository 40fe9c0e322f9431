/// Both sides at a glance: players, legends, their items and deeds.
public sealed class OverviewPanel : Component
{
    public required TeamOverviewCard teamA,
        teamB;

    protected override void FirstStep()
    {
        bool isSecondOwn = Game.instance?.side == 1;
        teamA.Init(Game.teamALoadout, !isSecondOwn);
        teamB.Init(Game.teamBLoadout, isSecondOwn);
    }
}
