// Greets players by the name that they have given themselves.
sealed class UsernameWelcomeDisplay : Component
{
    public required SceneObject panel;
    public required Label usernameText;

    /// <summary>
    /// The name last written, before it is put in capitals. Comparing with it spares writing the
    /// label at each step.
    /// </summary>
    string? shown;

    public static SceneObject Create(Place place)
    {
        var name = Texts.Written(Place.Fill(84, 32, Space.Large, 10), size: 20);
        var panel = new SceneObject("Panel", Place.Fill())
        {
            Kit.Piece("panel-hud"),
            Kit.Icon("legends", Place.Left(18, 0, 52, 52)),
            Texts.Caption("Welcome back", Place.Fill(84, 14, Space.Large, 42)),
            name,
        };
        return new("Greeting", place)
        {
            new UsernameWelcomeDisplay { panel = panel, usernameText = name.Label },
            panel,
        };
    }

    protected override void Step()
    {
        // This component sits on the panel's parent, so it keeps running while the panel is hidden
        // and can bring it back. Without a profile the panel is inactive, which guards the
        // `profile!` below.
        var profile = State.profile.t;
        panel.Active = profile?.HasSetUsername == true;
        if (panel.Active && shown != profile!.Username)
            usernameText.Text = (shown = profile.Username)?.ToUpperInvariant() ?? "";
    }
}
