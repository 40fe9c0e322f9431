static class FindingMatchScreen
{
    public static SceneObject Create()
    {
        var altar = AltarSearchingEffect.Create(Place.Left(16, 0, 112, 112));
        var waited = Line(30);
        var estimate = Line(2);
        var games = Texts.Caption("", Place.Fill(30, 0, 0, 0));
        games.Label.IsRich = true;
        var spectate = new SceneObject("Spectate", Place.Left(144, -30, 240, 24)) { Kit.Icon("spectate", Place.Left(0, 0, 24, 24)), games };
        var cancel = Buttons.Danger("Cancel", Place.Right(20, 0, 136, 56), () => FindingMatchPanel.instance!.CancelMatchmaking());
        var panel = new SceneObject("Finding match", Place.Top(0, 96, 560, 124))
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
        panel.Active = false;
        return panel;
    }

    static SceneObject Line(float y)
    {
        var line = Texts.Name("", Place.Left(144, y, 244, 24));
        line.Label.IsRich = true;
        return line;
    }
}
