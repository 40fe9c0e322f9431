/// <summary>The season's track: a card for each level with its rewards, which are claimed here.</summary>
sealed partial class SeasonMenu : SingleMenu<SeasonMenu>
{
    public enum SeasonState
    {
        NoInfo,
        InfoGathered,
    }

    const float FocusRate = 5,
        LayoutSeconds = 0.1f,
        OpeningFocusSeconds = 1;

    static readonly Vector2 aboveMemberRow = new(-40, -35),
        aboveStandardRow = new(-40, -165);

    public required Label level,
        levelNext,
        exp,
        daysRemaining;
    public required ProgressBar bar;
    public required Button claimButton;
    public required ScrollView scrollRect;
    public required RowList<SeasonLevelCard> track;
    public required SceneObject seasonCompletePanel,
        seasonInProgressPanel,
        messageParent;

    // They stand where the claim button does while there is something to claim.
    public required SceneObject[] hints;

    /// <summary>By reward key. The level cards enter their reward cards here.</summary>
    public readonly Dictionary<string, SeasonRewardCard> rewardCardMap = [];

    List<SeasonLevelCard> cards = [];

    // While it is set, the view moves towards it and the player cannot scroll away.
    SeasonLevelCard? focusCard;
    SeasonState seasonState;
    bool isBuiltForMember;
    int claimsShown;

    static int Claims => SeasonRecords.Progress.ClaimedKeys?.Count ?? 0;

    SeasonLevelCard? CurrentCard => cards.Count == 0 ? null : cards[Math.Clamp(SeasonRecords.CurrentLevel, 0, cards.Count - 1)];

    protected override void Activated()
    {
        seasonState = SeasonState.NoInfo;
        Setup();
        Tracker.Track(Event.menu_season);
    }

    protected override void Step()
    {
        // After a purchase the new profile may arrive later than the season, and after a claim without an answer the new progress.
        bool isOutdated = isBuiltForMember != SeasonRecords.IsMember || claimsShown != Claims && !IsPlayingClaim;
        if (seasonState == SeasonState.NoInfo || isOutdated)
            Setup();
        if (Input.WasTouched)
            lastPress = Time.Real;
        if (focusCard != null)
            FocusRewardCard(focusCard, FocusRate);
    }

    /// <summary>Builds the track anew as soon as the season's records are there.</summary>
    public void ReloadSeason()
    {
        Log.Info("Reloading Season");
        seasonState = SeasonState.NoInfo;
        Setup();
    }

    void Setup()
    {
        TurnOffMessage();
        if (!SeasonRecords.HaveArrived || !IsRunning)
            return;
        rewardCardMap.Clear(); // not before, as a claim may be answered while the season is fetched anew
        bool isComplete = SeasonRecords.Progress.LvlClaimedTill >= Season.LastLevel;
        seasonCompletePanel.Active = isComplete;
        seasonInProgressPanel.Active = !isComplete;
        WriteHeader(State.season.t.Title ?? "");

        int reached = SeasonRecords.CurrentLevel;
        track.Show(
            SeasonRecords.Levels.Index(),
            (card, entry) => card.Setup(this, entry.Item, entry.Index + 1, entry.Index < reached, entry.Index == reached)
        );
        cards = [.. track.Shown];

        daysRemaining.Text = $"{SeasonRecords.DaysRemaining}";
        level.Text = $"{reached}";
        levelNext.Text = $"{reached + 1}";
        exp.Text = SeasonRecords.Missing;
        bar.Share = SeasonRecords.Share;
        seasonState = SeasonState.InfoGathered;
        isBuiltForMember = SeasonRecords.IsMember;
        claimsShown = Claims;
        OfferClaim();

        // Every reward that is given reloads the menu, which must not pull the view away from the next one.
        if (IsPlayingClaim)
            return;
        After(LayoutSeconds, DelayedSetFocusCardAfterLayout);
        After(OpeningFocusSeconds, OnOpenLeaveFocusOfCurrent);
        scrollRect.Stop();
        focusCard = null;
    }

    void OfferClaim() => ShowClaimButton(cards.Exists(card => card.HasUnclaimedReward));

    void ShowClaimButton(bool isShown)
    {
        claimButton.Owner.Active = isShown;
        foreach (var hint in hints)
            hint.Active = !isShown;
    }

    // On two lines, but only in English: other languages begin with the noun, which would stand alone on the small line.
    void WriteHeader(string seasonTitle)
    {
        string shown = Localization.Localize(seasonTitle).ToUpperInvariant();
        string[] words = Languages.IsEnglish ? shown.Split(' ', 2) : [shown];
        title = words.Length < 2 ? words[0] : words[1];
        subtitle = words.Length < 2 ? "" : words[0];
        overlayMenu?.WriteHeader();
    }

    void DelayedSetFocusCardAfterLayout()
    {
        focusCard = CurrentCard;
        if (focusCard != null)
            FocusRewardCard(focusCard, 0);
    }

    void OnOpenLeaveFocusOfCurrent() => focusCard = null;

    // Moves the card towards the middle of the view, as far as the track's ends allow. At rate 0 it jumps there.
    void FocusRewardCard(SeasonLevelCard card, float rate)
    {
        var content = scrollRect.Content;
        float view = scrollRect.Owner.Size.X,
            scale = content.LocalScale.X,
            centred = view / 2 - card.Owner.LocalPosition.X * scale,
            target = MathF.Min(0, MathF.Max(centred, view - content.Size.X * scale));
        scrollRect.Stop();
        var offset = content.Place!.Offset;
        content.Place.Offset = offset with { X = float.Lerp(offset.X, target, rate == 0 ? 1 : MathF.Min(1, Time.Step * rate)) };
    }

    public void PremiumLock() => ShowMessage(aboveMemberRow, Localization.Localize("Get BATTLE PASS To\nCollect Member Rewards!"));

    public void IsCurrentLock(bool isPremiumReward) =>
        ShowMessage(
            isPremiumReward ? aboveMemberRow : aboveStandardRow,
            Localization.Localize("Collect more Battle Points\nto unlock this item!")
        );

    void ShowMessage(Vector2 position, string text)
    {
        messageParent.Place!.Offset = position;
        messageParent.Active = true;
        messageParent.Find<SeasonClaimMessage>()!.SetMessage(text);
    }

    /// <summary>Shifts the message bubble sideways to the card that it is about.</summary>
    public void PointMessageAt(SceneObject card) => messageParent.Find<SeasonClaimMessage>()!.PointAt(card);

    public void TurnOffMessage() => messageParent.Active = false;
}
