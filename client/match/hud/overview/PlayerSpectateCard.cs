// A player whom spectators can follow.
public sealed class PlayerSpectateCard : Component
{
    public const float Width = 280,
        Height = 50;

    public required Button button;
    public required Label usernameText,
        teamText;

    public required BattlePassPanel battlePassPanel;

    // Shown while this player is followed.
    public required SceneObject highlight;

    /// <summary>
    /// Key of the player on this card, which `Step` compares with the followed one.
    /// </summary>
    string userKey = "";

    public static SceneObject Create()
    {
        SceneObject name = Texts.Written(Place.Fill(16, 0, 130, 4)),
            team = Texts.Caption("", Place.Right(44, 1, 86, 20), TextAlign.Right),
            membership = BattlePassPanel.Create(Place.Right(11, 2, 28, 28)),
            lit = new("Followed", Place.Fill()) { Kit.Piece("row-selected") };
        var button = new QuorvaleButton();
        var badge = membership.Find<BattlePassPanel>()!;
        badge.iconImage.IsTouchable = false; // there is no store in a match
        // The highlight comes before the texts and the badge, so that it is drawn behind them.
        return new("Player", Place.Center(Width, Height))
        {
            Kit.Piece("row"),
            button,
            new PlayerSpectateCard
            {
                button = button,
                usernameText = name.Label,
                teamText = team.Label,
                battlePassPanel = badge,
                highlight = lit,
            },
            lit,
            name,
            team,
            membership,
        };
    }

    public void Show(Profile player)
    {
        // The local copy is for the click action, which stays bound to this player even if the
        // field changes later.
        string key = userKey = player.Key!;
        usernameText.Text = player.Username ?? "";
        // Only membership in team A is tested. A player who isn't found there is labelled as team
        // B.
        teamText.Text = Localization.Localize(Game.teamALoadout?.Users?.Contains(key) == true ? "TEAM A" : "TEAM B");
        battlePassPanel.SetProfile(player);
        // Assigned rather than added, so showing another player on this card replaces the old
        // action.
        button.Action = () => UserInterface.instance!.FollowPlayer(key);
    }

    protected override void Step()
    {
        // Read anew on every step, because following can also end elsewhere: dragging on the
        // minimap clears `followPlayer`.
        highlight.Active = UserInterface.instance?.followPlayer == userKey;
        // The card of the followed player can't be clicked again until the spectator follows
        // someone else or no one.
        button.IsInteractable = !highlight.Active;
    }
}
