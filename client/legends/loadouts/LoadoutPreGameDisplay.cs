using Quorvale;
using Quorvale.Api;
using Quorvale.Api.Model;

// One side's players and legends, before the match. What arrives here the match needs too.
sealed class LoadoutPreGameDisplay : Component
{
    public enum MatchSide
    {
        Left,
        Right,
    }

    public required MatchSide matchSide;
    public required SceneObject namePlate;
    public required Label usernameText;

    // In the order in which lanes are used; small matches leave the last of them empty.
    public required ChampionAvatarCard[] cards;

    readonly List<string> usernames = [];
    Match match = new();

    public void Load(Match match, string? loadoutKey, int side)
    {
        this.match = match;
        namePlate.Active = false;
        usernameText.Text = "";
        foreach (var card in cards)
            card.Owner.Active = false;
        if (loadoutKey != null)
            LoadoutApi.GetLoadout(loadoutKey, loadout => Receive(loadout, side));
    }

    void Receive(Loadout? loadout, int side)
    {
        if (loadout == null || match != Game.match)
            return;
        if (loadout.Users?.Contains(State.profile.t?.Key!) == true)
            Game.loadout = loadout;
        if (side == 0)
            Game.teamALoadout = loadout;
        else
            Game.teamBLoadout = loadout;
        if (IsDestroyed)
            return;
        foreach (string user in loadout.Users ?? [])
            UserApi.GetUsersProfile(user, profile => ReceivePlayer(user, profile));
        for (int i = 0; i < Math.Min(match.Level?.NumLegends ?? 0, cards.Length); i++)
            if (Loadout.GetChampionKeyFromPosition(loadout, Loadout.useOrder[i]) is { Length: > 0 } key)
                UpdateChampionCard(key, cards[i]);
    }

    void UpdateChampionCard(string championKey, ChampionAvatarCard card) =>
        ChampionApi.GetChampion(
            championKey,
            legend =>
            {
                if (legend == null)
                    return;
                Game.legendProfiles[championKey] = legend;
                if (IsDestroyed)
                    return;
                card.PreGameLoad(legend, matchSide);
                if (match.IsMultiplayer != false || match.Level?.VersionedLevelId is "goblinTutorial1" or "firstRealGame")
                    card.HideRating();
            },
            (status, message) => Log.Warning($"{message} {status}")
        );

    void ReceivePlayer(string user, Profile? profile)
    {
        if (profile == null)
            return;
        Game.userProfiles[user] = profile;
        if (IsDestroyed)
            return;
        bool isNameless = user == State.profile.t?.Key && profile.HasSetUsername != true;
        string name = isNameless ? Localization.Localize("YOU") : profile.Username ?? "";
        usernames.Add(name.Equals("TUTORIAL", StringComparison.OrdinalIgnoreCase) ? Localization.Localize(name).ToUpperInvariant() : name);
        usernameText.Text = string.Join("\n", usernames);
        usernameText.Size = usernames.Count > 1 ? 14 : 22;
        namePlate.Active = true;
    }
}
