// Shows one side's players and legends before the match, and stores their records in `Game` for the match itself.
sealed class LoadoutPreGameDisplay : Component
{
    public enum MatchSide
    {
        Left,
        Right,
    }

    // The name plate holds two names and grows with more.
    const float NameHeight = 17,
        AroundNames = 30;

    // The lanes in the order in which their legends are fetched, and the card that shows each.
    static readonly (string Lane, int Card)[] laneCards = [("adc", 0), ("top", 1), ("mid", 3), ("jun", 2), ("sup", 4)];

    public required MatchSide matchSide;
    public required SceneObject namePlate;
    public required Label usernameText;
    public required BattlePassPanel battlePassPanel;
    public required ChampionAvatarCard[] cards;

    // The side's players, all in the same order for everybody, and the names that are known already.
    List<string> users = [];
    /// <summary>
    /// Keyed by user key and filled in whatever order the profiles arrive. The order on the plate
    /// comes from `users`, so a late answer cannot shuffle the names.
    /// </summary>
    readonly Dictionary<string, string> usernames = [];
    Match match = new();
    /// <summary>
    /// Stays false until the profile of a member is on the battle pass panel. Up to then each
    /// arriving profile takes the panel over from the one before, and afterwards none does.
    /// </summary>
    bool hasLoadedAMember;

    /// <summary>
    /// Clears the view at once and fills it when the answers come: first the loadout, then a
    /// profile for each player and a record for each legend. Without a key nothing is requested,
    /// and the name plate, the panel and the cards stay hidden.
    /// </summary>
    public void Load(Match match, string? loadoutKey, int side)
    {
        namePlate.Active = false;
        Log.Debug("Load the pre game loadout display");
        this.match = match;
        battlePassPanel.Owner.Active = false;
        usernameText.Text = "";
        BlankCards();
        if (loadoutKey != null)
            LoadoutApi.GetLoadout(loadoutKey, loadout => Receive(loadout, side));
    }

    void BlankCards()
    {
        foreach (var card in cards)
        {
            card.PreGameCardSetUp();
            card.Owner.Active = false;
        }
    }

    /// <summary>
    /// Keeps the loadout in `Game` and starts the requests for the players and legends. Side 0 is
    /// team A, and every other number is team B.
    /// </summary>
    void Receive(Loadout? loadout, int side)
    {
        // The answer may come after another match has begun, whose loadouts it must not overwrite.
        if (loadout == null || match != Game.match)
            return;
        if (loadout.Users?.Contains(State.profile.t?.Key!) == true)
            Game.loadout = loadout;
        if (side == 0)
            Game.teamALoadout = loadout;
        else
            Game.teamBLoadout = loadout;
        // Checked only after the loadout is stored, because the match needs the record even if
        // this display is gone. The two callbacks below keep the same order.
        if (IsDestroyed)
            return;
        Log.Debug("Received loadout");
        users = loadout.Users ?? [];
        foreach (string user in users)
            UserApi.GetUsersProfile(user, profile => ReceivePlayer(user, profile));
        BlankCards();
        // A match without a level counts as having no legends.
        int legends = match.Level?.NumLegends ?? 0;
        Log.Debug($"Num champion cards to show: {legends}");
        // A card is filled only if its lane is in use at this number of legends and the loadout
        // names a legend for it. The others stay as `BlankCards` left them.
        foreach (var (lane, card) in laneCards)
            if (
                PlayMenu.IsUsedPositionAtThisLegendNumber(lane, legends)
                && Loadout.GetChampionKeyFromPosition(loadout, lane) is { Length: > 0 } key
            )
                UpdateChampionCard(key, cards[card]);
    }

    public void UpdateChampionCard(string championKey, ChampionAvatarCard card)
    {
        Log.Debug($"Load: {championKey}");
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
                // The rating stays visible only if `IsMultiplayer` is exactly false, so an unknown
                // value hides it too. The two named levels hide it in any case.
                if (match.IsMultiplayer != false || match.Level?.VersionedLevelId is "goblinTutorial1" or "firstRealGame")
                    card.HideRating();
            },
            (status, message) => Log.Warning($"{message} {status}")
        );
    }

    void ReceivePlayer(string user, Profile? profile)
    {
        if (profile == null)
            return;
        Game.userProfiles[user] = profile;
        if (IsDestroyed)
            return;
        if (!hasLoadedAMember)
        {
            battlePassPanel.SetProfile(profile);
            battlePassPanel.Owner.Active = true;
            hasLoadedAMember = profile.HasMembership == true;
        }
        // Only the player's own name is replaced, and a missing `HasSetUsername` counts as not
        // set.
        bool isNameless = user == State.profile.t?.Key && profile.HasSetUsername != true;
        string name = isNameless ? Localization.Localize("YOU") : profile.Username ?? "";
        usernames[user] = name.Equals("TUTORIAL", StringComparison.OrdinalIgnoreCase)
            ? Localization.Localize(name).ToUpperInvariant()
            : name;
        // Goes through `users` and skips those whose profile is not here yet, so the list grows
        // with each answer and keeps its order.
        usernameText.Text = string.Join("\n", users.Where(usernames.ContainsKey).Select(known => usernames[known]));
        bool isAlone = usernames.Count == 1;
        usernameText.Size = isAlone ? 22 : 14;
        usernameText.MinSize = isAlone ? 14 : null; // several names have a line each and do not shrink
        usernameText.MaxLines = usernames.Count;
        var plate = namePlate.Place!;
        // Three names need 30 + 3 * 17 = 81. The plate only ever grows, because its present height
        // is the lower bound.
        plate.Size = new(plate.Size.X, MathF.Max(plate.Size.Y, AroundNames + usernames.Count * NameHeight));
        namePlate.Active = true;
    }
}
