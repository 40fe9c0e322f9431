using Quorvale.Api.Model;

// The people who play. A click on one shows the match through those eyes.
public sealed class SpectatePlayersPanel : Component
{
    public required PlayerSpectateCard[] cards;

    // The spectator sees another side, or the match has just begun.
    public void Init()
    {
        var players = Users(Game.teamALoadout).Concat(Users(Game.teamBLoadout)).Where(player => player.IsAi == false).ToList();
        for (int i = 0; i < cards.Length; i++)
            cards[i].Show(i < players.Count ? players[i] : null);
    }

    static IEnumerable<Profile> Users(Loadout? side) =>
        (side?.Users ?? []).Select(key => Game.userProfiles.GetValueOrDefault(key)).OfType<Profile>();
}
