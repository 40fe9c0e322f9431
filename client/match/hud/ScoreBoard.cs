// Builds the display of both teams' kills and the match clock. A click opens the overview.
static class ScoreBoard
{
    public static SceneObject Create(Hud hud, Game game)
    {
        SceneObject own = Side(-1, "swords"),
            foes = Side(1, "skull"),
            clock = Texts.OverWorld("", Place.Fill(0, 0, 0, 5), 26);
        clock.Label.Outline = 2.4f;
        game.championKillsText = own.Label;
        game.championDeathsText = foes.Label;
        game.timeText = clock.Label;
        return new("Score", Place.Top(0, 0, 374, 64))
        {
            new QuorvaleButton(() => hud.overviewPanel?.Open()),
            own,
            foes,
            new SceneObject("Clock", Place.Top(0, 8, 148, 56)) { new CoversFight(), Kit.Piece("score-clock"), clock },
        };
    }

    // `way` is -1 for the left of the clock, 1 for the right. The panel's first label is the kill count.
    public static SceneObject Side(int way, string icon)
    {
        var kills = Texts.OverWorld("", Place.Center(-22 * way, 1, 50, 40), 28);
        kills.Label.Text = "0";
        return new(way < 0 ? "Own" : "Foes", Place.Top(117 * way, 12, 142, 46))
        {
            new CoversFight(),
            Kit.Piece(way < 0 ? "score-own" : "score-enemy"),
            kills,
            Kit.Icon(icon, Place.Center(43 * way, 1, 28, 28)),
        };
    }
}
