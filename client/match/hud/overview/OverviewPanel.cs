// The overview of both teams: players, legends, items and scores. The player's team, or the one that a spectator watches, is on
// the left, as on the scoreboard.
public sealed class OverviewPanel : MatchWindow
{
    public required TeamOverviewCard left,
        right;

    protected override void Activated()
    {
        base.Activated();
        bool isSecondOwn = Game.instance is { } match && (match.side == 1 || match.IsSpectatingTeam(1));
        left.Init(isSecondOwn ? Game.teamBLoadout : Game.teamALoadout);
        right.Init(isSecondOwn ? Game.teamALoadout : Game.teamBLoadout);
        OverviewScreen.MakeRoom(Math.Max(Game.teamALoadout?.Users?.Count ?? 0, Game.teamBLoadout?.Users?.Count ?? 0), left, right);
    }
}
