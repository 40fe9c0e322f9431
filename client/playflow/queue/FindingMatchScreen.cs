/// <summary>
/// Builds the hidden matchmaking panel: the altar effect, two lines for the waiting times, a row
/// that opens the spectate menu, and a cancel button. Create makes these parts first, because each
/// is used twice: as a child of the panel, and as a reference in FindingMatchPanel, which can then
/// reach their labels and buttons directly.
/// </summary>
static class FindingMatchScreen
{
    public static SceneObject Create()
    {
        var altar = AltarSearchingEffect.Create(Place.Left(16, 0, 112, 112));
        var waited = Line(38);
        var estimate = Line(10);
        var games = Texts.Name("", Place.Fill(44, 0, 34, 4), size: 15);
        games.Label.IsRich = true;
        var spectate = new SceneObject("Spectate", Place.Left(136, -34, 250, 44))
        {
            Kit.Piece("row"),
            new QuorvaleButton(() => SpectateMenu.instance?.ShowMenu()) { PressedScale = 0.98f },
            Kit.Icon("spectate", Place.Left(Space.Medium, 2, 26, 26)),
            games,
            Kit.Icon("next", Place.Right(Space.Small, 2, 22, 22)),
        };
        var cancel = Buttons.Danger("Cancel", Place.Right(20, 0, 136, 56), () => FindingMatchPanel.instance!.CancelMatchmaking());
        var panel = new SceneObject("Finding match", Place.Top(0, 96, 560, 136))
        {
            new FindingMatchPanel
            {
                ignoreCloseAll = true, // joining a queue closes all others
                timeWaited = waited.Label,
                timeToWaitEstimate = estimate.Label,
                spectatePanel = spectate,
                spectateInfoText = games.Label,
                altar = altar.Find<AltarSearchingEffect>()!,
                cancelButton = cancel.Button,
            },
            Kit.Piece("panel"),
            altar,
            waited,
            estimate,
            spectate,
            cancel,
        };
        // Nothing in this class activates the panel again; that is left to whoever holds it.
        panel.Active = false;
        return panel;
    }

    /// <summary>
    /// The two lines are placed 28 apart and are 24 high, which leaves a gap of 4 between them.
    /// </summary>
    static SceneObject Line(float y)
    {
        var line = Texts.Name("", Place.Left(144, y, 244, 24));
        line.Label.IsRich = true;
        return line;
    }
}
