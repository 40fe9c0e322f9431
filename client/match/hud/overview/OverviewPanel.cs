// Both sides at a glance: players, legends, their items and deeds. The player's own stands on the left, as in the score.
public sealed class OverviewPanel : MatchWindow
{
    public required TeamOverviewCard left,
        right;

    protected override void FirstStep()
    {
        bool isSecondOwn = Game.instance?.side == 1;
        left.Init(isSecondOwn ? Game.teamBLoadout : Game.teamALoadout, isOwn: true);
        right.Init(isSecondOwn ? Game.teamALoadout : Game.teamBLoadout, isOwn: false);
    }
}
