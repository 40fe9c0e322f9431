// Tells in town how a match has ended that the player has lost from sight.
sealed class MissedMatch : SingleComponent<MissedMatch>
{
    // Names the stored key of the match whose end this player has still to see.
    const string OpenMatch = "openMatch";

    const float SecondsBetweenQuestions = 2;

    // A match went on without the player when the town last looked.
    bool isGoingOn;

    // The server has still to say how the match has ended, and what that has changed.
    public bool IsAsking { get; private set; }

    // Whether there will be something to tell at once.
    public bool HasNews => IsAsking || IsOver;

    bool IsOver => isGoingOn && State.currentMatch.t?.Key == null;

    // Null once the player has seen how the match ended.
    public static void Note(string? key)
    {
        Preferences.Set(OpenMatch, key ?? "");
        Preferences.Save();
    }

    // Call it while the player is in town.
    public void Follow()
    {
        isGoingOn |= State.currentMatch.t?.Key != null; // it may end while the server is being asked
        if (IsAsking || !IsOver)
            return; // two answers would tell it twice
        isGoingOn = false;
        Ask();
    }

    // Until the server answers, or a newcomer would play a match again that is won.
    public void Ask()
    {
        Cancel(Ask);
        string key = Preferences.GetText(OpenMatch);
        IsAsking = key != "";
        if (!IsAsking)
            return;
        MatchApi.MatchHistory(
            answer =>
            {
                if (answer?.Matches?.Exists(match => match.Key == key) == true)
                    MatchApi.RedeemReward(key, AskWhatItChanged, Fail);
                else
                    IsAsking = false; // it goes on
            },
            Fail
        );
    }

    // The onboarding goes on by what has been won.
    void AskWhatItChanged(MatchRedeemRewardData? reward) => State.FetchCampaignProgress(() => Tell(reward), Fail);

    void Tell(MatchRedeemRewardData? reward)
    {
        IsAsking = false;
        Note(null);
        State.Refresh(); // the reward may have come after the town had asked
        MessagePrompt.ShowMessage($"Your last match is over: {MatchEndController.NameOf(reward?.DidWin)}");
    }

    void Fail(int status, string message)
    {
        if (status < ConnectToGameController.ServerError)
            IsAsking = false;
        else
            After(SecondsBetweenQuestions, Ask);
    }
}
