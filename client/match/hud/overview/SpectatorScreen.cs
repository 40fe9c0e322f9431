/// What only spectators see: the score of both sides, whom they can follow, and who else watches.
static class SpectatorScreen
{
    /// More players than that are in no match.
    const int Players = 4;

    /// `score` is that of the players.
    public static SceneObject[] Create(Hud hud, SceneObject score)
    {
        SceneObject own = score.FindChild("Own")!,
            foes = score.FindChild("Foes")!,
            a = SpectateTeamSummaryCard.Create(Place.Top(-117, 12, 142, 46), "own"),
            b = SpectateTeamSummaryCard.Create(Place.Top(117, 12, 142, 46), "enemy"),
            names = Texts.Body("", Place.TopRight(20, 182, 238, 200), TextAlign.Right),
            players = new("Players", Place.BottomRight(20, 20, 250, 220)) { new Column { Spacing = 4, Align = default } };
        (names.Label.Size, names.Label.VerticalAlign, names.Label.Outline) = (14, VerticalAlign.Top, 2.6f);
        SceneObject[] cards = [.. Enumerable.Range(0, Players).Select(_ => PlayerSpectateCard.Create())];
        foreach (var card in cards)
            players.Add(card);
        hud.spectatePlayersPanel = new() { cards = [.. cards.Select(card => card.Find<PlayerSpectateCard>()!)] };
        players.Add(hud.spectatePlayersPanel);
        (hud.teamASummaryCard, hud.teamBSummaryCard) = (a.Find<SpectateTeamSummaryCard>(), b.Find<SpectateTeamSummaryCard>());
        hud.spectatorsUsernamesText = names.Label;
        foreach (var card in (SceneObject[])[a, b])
        {
            score.Add(card);
            card.SiblingIndex = 0; // behind the clock
        }
        hud.hideObjectsWhenSpectating = [.. hud.hideObjectsWhenSpectating, own, foes];
        hud.showObjectsWhenSpectating = [a, b, names, players];
        foreach (var part in hud.showObjectsWhenSpectating)
            part.Active = false;
        return [new("Spectating", Place.Fill()) { new NearMiddle(), names, players }];
    }
}
