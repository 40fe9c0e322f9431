// Lists the human players for spectators. A click follows that player's view.
public sealed class SpectatePlayersPanel : Component
{
    public required PlayerSpectateCard[] cards;

    // Called at the start of the match and when the spectator switches sides.
    public void Init()
    {
        var players = Users(Game.teamALoadout).Concat(Users(Game.teamBLoadout)).Where(player => player.IsAi == false).ToList();
        for (int i = 0; i < cards.Length; i++)
            cards[i].Show(i < players.Count ? players[i] : null);
    }

    static IEnumerable<Profile> Users(Loadout? side) =>
        (side?.Users ?? []).Select(key => Game.userProfiles.GetValueOrDefault(key)).OfType<Profile>();
}
