// Finds other players and asks them to be friends. It begins with those whom the player has met in matches.
sealed class AddFriendsMenu : SingleMenu<AddFriendsMenu>
{
    const float Refreshing = 5;
    const int ShortestSearch = 3;

    // Too many players still have this name.
    const string DefaultName = "Guest";

    public required TextField textSearchInput;
    public required RowList<AddFriendCard> players;

    // Shown in place of the list while there is nobody to list.
    public required SceneObject noResult;
    public required Label noResultSearchText;

    // Counts the searches, so that late answers to earlier ones are dropped.
    int requestNumber;

    static bool IsWorthSearching(string text) => text.Length >= ShortestSearch && text != DefaultName;

    protected override void Activated()
    {
        textSearchInput.SetQuietly("");
        Search(""); // forgets what was asked before
        textSearchInput.Focus();
        State.matchHistory.Update(true);
        this.Watch(SetupRecentlyPlayedList, State.matchHistory);
        this.Watch(UpdateRequestButtons, State.friends);
        Every(Refreshing, UpdateMoreFrequentlyWhenMenuOpen);
    }

    protected override void Deactivated() => CancelAll();

    void UpdateMoreFrequentlyWhenMenuOpen()
    {
        State.friends.Update(true);
        if (!State.matchHistory.HasState())
            State.matchHistory.Update(true);
    }

    void UpdateRequestButtons()
    {
        foreach (var player in players.Shown)
            player.ShowRequestButton();
    }

    void SetupRecentlyPlayedList()
    {
        if (IsWorthSearching(textSearchInput.Text))
            return; // the player is looking for somebody else by now
        noResult.Active = false;
        if (!State.matchHistory.HasState())
        {
            players.ShowLoading();
            return;
        }
        var met = State
            .matchHistory.t.SelectMany(match => (match.TeamAUsers ?? []).Concat(match.TeamBUsers ?? []))
            .Where(player => player.IsAi == false && player.Key != State.profile.t?.Key)
            .DistinctBy(player => player.Key)
            .ToList();
        BuildListWithProfiles(met, isRecentlyPlayed: true);
        if (met.Count == 0)
            InviteToSearch();
    }

    public void Search(string text)
    {
        int request = ++requestNumber;
        if (IsWorthSearching(text))
        {
            noResult.Active = false;
            FriendApi.Search(new() { Username = text }, answer => SearchResult(answer, text, request));
        }
        else if (!players.Shown.Any())
            InviteToSearch();
    }

    void SearchResult(SearchResponse? response, string searchTerm, int capturedRequestNumber)
    {
        if (capturedRequestNumber != requestNumber)
            return;
        BuildListWithProfiles(response?.Users ?? [], isRecentlyPlayed: false);
        if (response?.Users is { Count: 0 })
            Explain(string.Format(Localization.Localize("{0} could not be found"), searchTerm.ToUpperInvariant()));
    }

    void BuildListWithProfiles(List<Profile> profiles, bool isRecentlyPlayed) =>
        players.Show(profiles.OrderByDescending(player => player.TrueElo ?? 0), (card, player) => card.Init(player, isRecentlyPlayed));

    void InviteToSearch() => Explain(Localization.Localize("Look for your friends by their names."));

    void Explain(string words)
    {
        noResult.Active = true;
        noResultSearchText.Text = words;
    }
}
