// Builds the spectator count and what only spectators see: both teams' scores, the players to follow and the other spectators.
static class SpectatorScreen
{
    // `score` is the players' scoreboard.
    public static SceneObject Create(Hud hud, Game game, SceneObject score)
    {
        // The size of 0 is provisional: `SpectatePlayersPanel.Init` sets it from the number of
        // players. The panel fills this list, while its element is placed among `players` below.
        var cards = new RowList<PlayerSpectateCard>(Lists.Column(Place.Center(0, 0)), PlayerSpectateCard.Create);
        hud.spectatePlayersPanel = new() { cards = cards };
        // Team A stands on the left of the clock and team B on the right.
        SceneObject a = SpectateTeamSummaryCard.Create(-1),
            b = SpectateTeamSummaryCard.Create(1),
            count = Texts.Name("", Place.Fill(38, 0, 10, 2)),
            names = Texts.Body("", Place.Top(-86, 39, 250, 110), TextAlign.Right, size: 14),
            players =
                new("Players", Place.BottomRight(28, 12, PlayerSpectateCard.Width, 280))
                {
                    new Column { Spacing = 4, Align = default },
                    hud.spectatePlayersPanel,
                    cards.Element,
                    Buttons.Second("SWITCH SIDES", Place.Center(PlayerSpectateCard.Width, 52), game.SwitchSpectatorSidesButton),
                };
        names.Label.VerticalAlign = VerticalAlign.Top;
        names.Label.Outline = 2.6f;
        names.Label.MaxLines = 6;
        hud.spectatorsPanel = new("Spectators", Place.Top(-314, 17, 70, 34))
        {
            new SpectatorsPanel { spectatorsUsernamesList = names },
            Kit.Piece("strip-hud"),
            Kit.Icon("spectate", Place.Left(8, 1, 26, 26)),
            count,
            names,
        };
        // Hidden at first like the parts below, but it isn't in `showObjectsWhenSpectating`, so it
        // has to be switched on separately.
        hud.spectatorsPanel.Active = false;
        hud.spectatorsText = count.Label;
        hud.spectatorsUsernamesText = names.Label;
        hud.teamASummaryCard = a.Find<SpectateTeamSummaryCard>();
        hud.teamBSummaryCard = b.Find<SpectateTeamSummaryCard>();
        // Extends the list, so entries that are already there stay. The two names must match
        // children of the scoreboard, since a missing one would put null into the list.
        hud.hideObjectsWhenSpectating = [.. hud.hideObjectsWhenSpectating, score.FindChild("Own")!, score.FindChild("Foes")!];
        // Both summaries take the place of the two sides that are hidden above.
        hud.showObjectsWhenSpectating = [a, b, players];
        foreach (var part in hud.showObjectsWhenSpectating)
            part.Active = false;
        score.Add([a, b]);
        // The right-hand assignment runs first: b moves to index 0, then a takes that index and
        // pushes b to 1.
        a.SiblingIndex = b.SiblingIndex = 0; // behind the clock
        // The summaries are missing here because they are already children of the scoreboard,
        // whose clock they flank.
        return new("Spectating", Place.Fill()) { hud.spectatorsPanel, players };
    }
}
