// The banner that slides in at the top while the server does not answer.
static class ConnectionTrouble
{
    // It stays below the row with the profile and the purse, which leaves no room for it.
    const float Top = 94,
        Height = 58,
        HiddenY = Top + Height + Space.Medium;

    public static SceneObject Create()
    {
        var motions = new Animator
        {
            IsInRealTime = true,
            States =
            {
                new("HasIssue", 0.2f) { { "Panel", Aspect.Y, 0, Ease.Out } },
                new("!HasIssue", 0.15f) { { "Panel", Aspect.Y, HiddenY, Ease.In } },
            },
        };
        return new("Connection", Place.Fill())
        {
            new Canvas { Order = InFrontWhileConnecting.Front - 1 }, // below the title screen, which has its own message
            motions,
            new ConnectionWithApiTroublePanel { connectionPanelAnimator = motions },
            new SceneObject("Panel", Place.Top(0, Top, 400, Height))
            {
                new Group { BlocksInput = false },
                Kit.Piece("panel"),
                Kit.Icon("warning", Place.Left(16, 0, 34, 34)),
                Texts.Name("The server does not answer…", Place.Fill(62, 0, 18, 0), color: Palette.Gold, size: 18),
            },
        };
    }
}
