using Quorvale.Ui;

/// Whose legends fell how often, and how long the match has lasted. A tap tells more.
static class ScoreBoard
{
    public static SceneObject Create(Hud hud, Game game)
    {
        SceneObject own = Texts.OverWorld("0", Place.Fill(20, 0, 30, 4), 28),
            foes = Texts.OverWorld("0", Place.Fill(30, 0, 20, 4), 28),
            clock = Texts.OverWorld("", Place.Fill(0, 0, 0, 5), 26),
            watchers = Texts.Name("", Place.Fill(38, 0, 10, 2));
        clock.Label.Outline = 2.4f;
        (game.championKillsText, game.championDeathsText, game.timeText) = (own.Label, foes.Label, clock.Label);
        (hud.spectatorsPanel, hud.spectatorsText) = (new("Spectators", Place.Top(-228, 18, 70, 34)) { Kit.Piece("strip-hud"), Kit.Icon("spectate", Place.Left(8, 1, 26, 26)), watchers }, watchers.Label);
        hud.spectatorsPanel.Active = false;
        return new("Score", Place.Top(0, 0, 0, 0))
        {
            new SceneObject("Own", Place.Top(-117, 12, 142, 46)) { Kit.Piece("score-own"), own },
            new SceneObject("Foes", Place.Top(117, 12, 142, 46)) { Kit.Piece("score-enemy"), foes },
            new SceneObject("Clock", Place.Top(0, 8, 148, 56)) { Kit.Piece("score-clock"), new QuorvaleButton(() => hud.overviewPanel?.Active = !hud.overviewPanel.Active), clock },
            hud.spectatorsPanel,
        };
    }
}
