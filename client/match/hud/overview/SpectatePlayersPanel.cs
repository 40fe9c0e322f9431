// Lists the human players for spectators. A click follows that player's view.
public sealed class SpectatePlayersPanel : Component
{
    // More than these are reached by scrolling.
    const int InSight = 4;

    public required RowList<PlayerSpectateCard> cards;

    // Called at the start of the match and when the spectator switches sides.
    public void Init()
    {
        var players = Users(Game.teamALoadout).Concat(Users(Game.teamBLoadout)).Where(player => player.IsAi == false).ToList();
        cards.Show(players, (card, player) => card.Show(player));
        float height = Math.Min(players.Count, InSight) * (PlayerSpectateCard.Height + Space.Tiny);
        cards.Element.Place!.Size = new(PlayerSpectateCard.Width + Lists.BarRoom, height);
    }

    static IEnumerable<Profile> Users(Loadout? side) =>
        (side?.Users ?? []).Select(key => Game.userProfiles.GetValueOrDefault(key)).OfType<Profile>();
}
