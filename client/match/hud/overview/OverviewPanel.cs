// The overview of both teams: players, legends, items and scores. The player's team is on the left, as on the scoreboard.
public sealed class OverviewPanel : MatchWindow
{
    public required TeamOverviewCard left,
        right;

    protected override void FirstStep()
    {
        bool isSecondOwn = Game.instance?.side == 1;
        left.Init(isSecondOwn ? Game.teamBLoadout : Game.teamALoadout);
        right.Init(isSecondOwn ? Game.teamALoadout : Game.teamBLoadout);
    }
}
