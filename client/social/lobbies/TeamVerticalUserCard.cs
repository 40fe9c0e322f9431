// A member of a lobby's team.
sealed class TeamVerticalUserCard : Component
{
    /// <summary>
    /// `LobbyTeamPanel` gives its free places the same height, so that members cover them exactly.
    /// Five cards with four gaps of 7 take 398 of the 400 that the panel has inside its margins.
    /// </summary>
    public const float Height = 74;

    const float MarkSize = 42,
        IconButtonSize = 50;

    public required Label username;

    // The tick in the box.
    public required Image readyCheck;
    /// <summary>
    /// These are made without an action. `LobbyMenu.Show` sets the actions and the visibility each
    /// time it fills the card, so they always concern the member shown.
    /// </summary>
    public required Button readyButton,
        kickButton,
        switchTeamsButton;

    public static SceneObject Create(string piece)
    {
        var box = Kit.Piece("checkbox");
        box.Color = Color.White.Fade(0.4f);
        // The tick has an object of its own because `LobbyMenu.Show` switches `readyCheck.Owner`:
        // the empty box has to stay when the tick goes.
        var check = new SceneObject("Check", Place.Fill()) { Kit.Piece("checkbox-selected") };
        var name = Texts.Written(Place.Center(0, 30), size: 20);
        var ready = Buttons.Confirm("READY", Place.Center(116, 52));
        var kick = Buttons.Icon("close", Place.Center(IconButtonSize, IconButtonSize));
        kick.Name = "Kick";
        var swap = Buttons.Icon("swap", Place.Center(IconButtonSize, IconButtonSize));
        return new SceneObject("Member", Place.Center(0, Height))
        {
            new TeamVerticalUserCard
            {
                username = name.Label,
                readyCheck = check.Image,
                readyButton = ready.Button,
                kickButton = kick.Button,
                switchTeamsButton = swap.Button,
            },
            Kit.Piece(piece),
            new Row
            {
                Spacing = 6,
                Padding = new(Space.Large, 0, 10, 4),
                Align = new(0, 0.5f),
            },
            new SceneObject("Mark", Place.Center(MarkSize, MarkSize)) { box, check },
            name.Wide(),
            ready,
            kick,
            swap,
        }.Wide();
    }
}
