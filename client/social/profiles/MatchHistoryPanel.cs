// A player's recent matches.
sealed class MatchHistoryPanel : Component
{
    // After a request that has failed.
    const float SecondsBetweenTries = 2;

    public required RowList<MatchHistoryCard> cards;

    /// <summary>
    /// Also tells whose answer is awaited: `Ask` compares it by reference, so another record of the
    /// same player counts as a new one.
    /// </summary>
    Profile? user;
    /// <summary>
    /// Null while the answer is awaited, which `WriteAgain` tells apart from an empty history.
    /// </summary>
    List<Match>? matches;

    public static SceneObject Create(Place place)
    {
        var list = Lists.Column(Place.Fill(10, 10, 10, 10));
        list.FindBelow<Column>()!.Spacing = 6;
        var cards = new RowList<MatchHistoryCard>(
            list,
            MatchHistoryCard.Create,
            empty: "No battles yet. The first one is always the hardest."
        );
        return new("Matches", place)
        {
            Kit.Piece("panel-inset"),
            new MatchHistoryPanel { cards = cards },
            list,
        };
    }

    public void Init(Profile user)
    {
        this.user = user;
        // Otherwise a change of language during loading would bring back the rows of the player
        // shown before.
        matches = null;
        cards.ShowLoading();
        Ask();
    }

    void Ask()
    {
        // Drops a retry that is still waiting, so that a new `Init` doesn't leave two chains of
        // requests running.
        Cancel(Ask);
        var asked = user!;
        MatchApi.MatchHistoryForUser(
            asked.Key,
            answer =>
            {
                if (user == asked) // not when it comes late, for the player shown before
                    InitMatchHistory(answer?.Matches ?? []);
            },
            (_, _) =>
            {
                // Retries end when the panel stops running or shows another player; the next
                // `Init` asks afresh.
                if (user == asked && IsRunning)
                    After(SecondsBetweenTries, Ask);
            }
        );
    }

    public void InitMatchHistory(List<Match> history)
    {
        // Kept unfiltered, since `WriteAgain` passes it through here again.
        matches = history;
        cards.Show(history.Where(IsComplete), (card, match) => card.Init(match));
    }

    /// <summary>
    /// The patterns fail on null as well, so a missing list of users leaves the match out just like
    /// an empty one.
    /// </summary>
    static bool IsComplete(Match match) =>
        match is { TeamAUsers.Count: > 0, TeamBUsers.Count: > 0, DateFinished: not null, WinningLoadout: not null };

    protected override void Activated() => this.Watch(WriteAgain);

    // In the new language.
    void WriteAgain()
    {
        if (matches != null)
            InitMatchHistory(matches);
    }
}
