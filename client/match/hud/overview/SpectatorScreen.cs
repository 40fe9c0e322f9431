// How many watch the match, and what only they see: the score of both sides, whom they can follow, and who else watches.
static class SpectatorScreen
{
    // More players than that are in no match.
    const int Players = 4;

    // `score` is that of the players.
    public static SceneObject Create(Hud hud, Game game, SceneObject score)
    {
        var cards = Several.Of(Players, PlayerSpectateCard.Create);
        hud.spectatePlayersPanel = new() { cards = cards.Each<PlayerSpectateCard>() };
        SceneObject a = SpectateTeamSummaryCard.Create(-1),
            b = SpectateTeamSummaryCard.Create(1),
            count = Texts.Name("", Place.Fill(38, 0, 10, 2)),
            names = Texts.Body("", Place.Top(-330, 56, 110, 110), TextAlign.Right),
            players =
                new("Players", Place.BottomRight(20, 12, PlayerSpectateCard.Width, 280))
                {
                    new Column { Spacing = 4, Align = default },
                    hud.spectatePlayersPanel,
                    cards,
                    Buttons.Second("SWITCH SIDES", Place.Center(PlayerSpectateCard.Width, 52), game.SwitchSpectatorSidesButton),
                };
        (names.Label.Size, names.Label.VerticalAlign, names.Label.Outline, names.Label.MaxLines) = (14, VerticalAlign.Top, 2.6f, 6);
        hud.spectatorsPanel = new("Spectators", Place.Top(-314, 17, 70, 34))
        {
            Kit.Piece("strip-hud"),
            Kit.Icon("spectate", Place.Left(8, 1, 26, 26)),
            count,
        };
        hud.spectatorsPanel.Active = false;
        (hud.spectatorsText, hud.spectatorsUsernamesText) = (count.Label, names.Label);
        (hud.teamASummaryCard, hud.teamBSummaryCard) = (a.Find<SpectateTeamSummaryCard>(), b.Find<SpectateTeamSummaryCard>());
        hud.hideObjectsWhenSpectating = [.. hud.hideObjectsWhenSpectating, score.FindChild("Own")!, score.FindChild("Foes")!];
        hud.showObjectsWhenSpectating = [a, b, names, players];
        foreach (var part in hud.showObjectsWhenSpectating)
            part.Active = false;
        score.Add([a, b]);
        a.SiblingIndex = b.SiblingIndex = 0; // behind the clock
        return new("Spectating", Place.Fill()) { hud.spectatorsPanel, names, players };
    }
}
