// The open custom matches, to join or to watch. Developers also see every running match.
sealed class LobbiesMenu : SingleMenu<LobbiesMenu>
{
    const float Refreshing = 5;

    public required Button createLobbyButton;
    public required RowList<LobbyCard> cards;

    /// <summary>
    /// Null until the first answer about lobbies, which keeps the loading rows in place even if the
    /// matches arrive sooner.
    /// </summary>
    LobbiesList? lobbyList;
    MatchesResponse? activeMatches;

    protected override void Activated()
    {
        cards.ShowLoading();
        // Both requests start at once and then repeat. They are answered independently, and either
        // answer draws the list again from the latest of both.
        Every(Refreshing, UpdateLobbyList, 0);
        Every(Refreshing, UpdateMatches, 0);
    }

    protected override void Deactivated() => CancelAll();

    // Whoever creates or joins a lobby goes on there.
    protected override void Step()
    {
        // Watching the party here covers creating and joining alike: those methods just change
        // State.currentParty, and this step then leads on to the lobby.
        if (!Party.IsInLobby() || overlayMenu?.IsShowing() != true)
            return; // it still runs while it closes
        CloseMenu();
        LobbyMenu.instance?.ShowMenu();
    }

    void UpdateLobbyList() =>
        PartyApi.GetLobbies(
            answer =>
            {
                Log.Debug($"Got lobbies count: {answer?.Lobbies?.Count ?? 0}");
                // A null answer becomes an empty list, which ends the loading state. A failed
                // request instead keeps the last list, and the timer asks again.
                lobbyList = answer ?? new();
                RenderLobbiesList();
            },
            (_, message) => Log.Warning($"Error retrieving lobbies: {message}")
        );

    void UpdateMatches()
    {
        // Asked anew at each refresh. Without this access no matches are requested.
        if (QuorvaleSettings.IsDevModeAccess())
            MatchApi.GetActiveMatches(answer =>
            {
                Log.Debug($"{answer?.Matches?.Count ?? 0} active matches");
                activeMatches = answer;
                RenderLobbiesList();
            });
    }

    void RenderLobbiesList()
    {
        // An answer may arrive after the menu has closed, when there are no rows to fill.
        if (lobbyList == null || !IsRunning)
            return;
        // Lobbies and matches are different types, so each is turned into an action that fills a
        // card, and one list can show both, lobbies first. The dates are compared as plain text,
        // which gives the order of time as long as they share one format with the year first and
        // fixed widths.
        var lobbies = (lobbyList.Lobbies ?? [])
            .OrderBy(lobby => lobby.DateCreated, StringComparer.Ordinal)
            .Select<Party, Action<LobbyCard>>(lobby => card => Show(card, lobby));
        var matches = (activeMatches?.Matches ?? [])
            .OrderBy(match => match.DateCreated, StringComparer.Ordinal)
            .Select<Match, Action<LobbyCard>>(match => card => ShowToWatch(card, TitleOf(match), match.Key));
        cards.Show(lobbies.Concat(matches), (card, fill) => fill(card));
    }

    static void Show(LobbyCard card, Party lobby)
    {
        string title = string.Format(Localization.Localize("{0}'s Lobby"), lobby.Leader?.Username);
        // A lobby with a match key already has a match, so its card offers watching instead of
        // joining. Otherwise a lobby with three users reads "JOIN (3/10)".
        if (lobby.MatchKey != null)
        {
            ShowToWatch(card, title, lobby.MatchKey);
            return;
        }
        card.title.Text = title;
        card.numberOfUsers.Text = $"{Localization.Localize("JOIN")} ({lobby.Users?.Count ?? 0}/10)";
        card.joinButton.Owner.Name = "JOIN";
        card.joinButton.Action = () => card.joinButton.Send(() => Join(lobby));
    }

    static void ShowToWatch(LobbyCard card, string title, string? matchKey)
    {
        card.title.Text = title;
        card.numberOfUsers.Text = Localization.Localize("SPECTATE");
        card.joinButton.Owner.Name = "SPECTATE";
        card.joinButton.Action = () => SpectateMenu.Spectate(matchKey);
    }

    /// <summary>
    /// Names a match after the first player of each team, such as "Ann vs Bob" and the time played.
    /// The two tutorial levels name the first team's player alone. A missing team or name gives
    /// "?".
    /// </summary>
    static string TitleOf(Match match)
    {
        string first = FirstOf(match.TeamAUsers);
        return match.Level?.VersionedLevelId switch
        {
            "goblinTutorial1" => $"{first} Tutorial 1",
            "firstRealGame" => $"{first} Tutorial 2",
            _ => $"{first} vs {FirstOf(match.TeamBUsers)} - {Elapsed(match)}",
        };
    }

    static string FirstOf(List<Profile>? team) => team?.FirstOrDefault()?.Username ?? "?";

    /// <summary>
    /// Drops fractions of a second, so 65.9 seconds count as 65. A start that cannot be read gives
    /// an empty text.
    /// </summary>
    static string Elapsed(Match match) =>
        TimeHelpers.Read(match.DateStarted) is { } start ? MatchPanel.FormatSeconds((int)(Time.Utc - start).TotalSeconds) : "";

    static void Join(Party lobby) =>
        PartyApi.JoinLobby(
            lobby.Key,
            answer =>
            {
                // Joining brings no party along, so the party is fetched again. The menu stays
                // open until that shows the player in a lobby.
                if (answer?.Success == true)
                    State.currentParty.Update(true);
                else
                    MessagePrompt.ShowMessage(answer?.Message ?? "");
            },
            (_, message) => MessagePrompt.ShowMessage(message)
        );

    public void CreateLobby() =>
        createLobbyButton.Send(() =>
            PartyApi.CreateLobby(party =>
            {
                // Without a party the menu stays as it is. With one, replacing the state is
                // enough, as Step then opens the lobby.
                if (party == null)
                    return;
                State.currentParty.Replace(party);
                Log.Info("Joined a lobby party");
            })
        );
}
