// Ends the way back from a match: the outcome, the account's experience, each reward, and what the legends have learned.
// Meanwhile the town is made ready.
sealed class PostMatchController : Component
{
    /// <summary>
    /// All in seconds. The tries and the continue button count from the first step, the badge and
    /// the rating from the arrival of the rewards.
    /// </summary>
    const float SecondsBeforeContinue = 3,
        SecondsBeforeFirstTry = 1,
        SecondsBetweenTries = 2,
        SecondsBeforeRating = 0.2f,
        SecondsBeforeVictory = 0.3f;

    public required PostMatchAccountExp experienceDisplay;
    public required PostMatchCurrencyDisplay currencyDisplay;
    public required PostMatchTrainingPoints trainingPointDisplay;
    public required PostMatchChestEarned chestEarned;
    public required LegendRewardsController legendRewardScreen;
    public required SceneObject victoryBadge,
        defeatBadge,
        continueButton,
        loadingScreen,
        postgameScreen,
        trainingRewards,
        retrievingMatchData;
    public required Label seasonExp,
        reasonText,
        loadingText;
    public required PostMatchAddFriendsMenu addFriendsMenu;

    /// <summary>
    /// Lets ShowRewards start once, although Step looks for the data again and again.
    /// </summary>
    bool dataLoaded;
    /// <summary>
    /// Set in FirstStep. LoadTown needs it, and the button that leads there appears 3 seconds
    /// later.
    /// </summary>
    SceneLoad loadAsync = null!;

    protected override void FirstStep()
    {
        // Its people come from the match itself, so they can be shown while the rewards are still
        // on their way.
        addFriendsMenu.Owner.Active = true;
        currencyDisplay.SetupPreMatchCurrencies(0, 0, 0);
        After(SecondsBeforeContinue, ShowContinueButton);
        After(SecondsBeforeFirstTry, RetrieveMatchReward);
        loadAsync = Scene.LoadAsync(Scene.SCENE.Town);
        // Holds the loaded town back until LoadTown allows it; otherwise the scene could change
        // while the rewards are still being shown.
        loadAsync.MayActivate = false;
    }

    /// <summary>
    /// Comes whether or not the rewards have arrived, so the player can leave even if no answer
    /// comes. The town has been loading since the first step.
    /// </summary>
    void ShowContinueButton()
    {
        continueButton.Active = true;
        Log.Info("Start load async of town");
    }

    /// <summary>
    /// Asks after 1, 3, 5 seconds and so on. The chain ends by itself at the first call that finds
    /// the data.
    /// </summary>
    void RetrieveMatchReward()
    {
        if (State.matchRedeemRewardData != null)
            return;
        State.UpdateMatchRedeemRewardData();
        Log.Info("Attempt to get more rewards");
        After(SecondsBetweenTries, RetrieveMatchReward);
    }

    protected override void Step()
    {
        State.Update(); // keeps polling, or the server would take the player out of the party
        if (dataLoaded || State.matchRedeemRewardData is not { Rewards: not null } data)
            return;
        // Set before the showing starts, so that the next step can't start it a second time.
        dataLoaded = true;
        Run(ShowRewards(data));
    }

    /// <summary>
    /// Sets all starting values in one go, then hands over one reward after the other with a pause
    /// in between, and ends with the match's course, the loot boxes and the training points. Each
    /// pause lasts the currency display's additiveTime.
    /// </summary>
    IEnumerable<Wait> ShowRewards(MatchRedeemRewardData data)
    {
        var pause = Wait.RealSeconds(currencyDisplay.additiveTime);
        foreach (var (index, line) in data.Rewards!.Index())
            Log.Info(
                $"Reward {index}: {line.Gems} gems, {line.Coins} coins, {line.ReasonTitle}, rating {line.Rating}, {line.LootBoxes} boxes"
            );
        postgameScreen.Active = true;
        retrievingMatchData.Active = false;
        currencyDisplay.WasRankedGame(data.CurrentElo != null);
        SetExperience(data);
        SetBattlePoints(data);
        SetPreMatchCurrencies(data);
        SetOutcome(data);
        legendRewardScreen.SetUp();
        // The rating is counted once as a difference, not line by line: 1200 before and 1215 now
        // give 15. Without a previous rating the whole present one counts as gained.
        if (data.CurrentElo is { } rating)
            currencyDisplay.RankEarned(rating - (data.PreviousElo ?? 0), SecondsBeforeRating);
        yield return pause;
        foreach (var reward in data.Rewards!)
        {
            // Lines that bring neither, such as one with a legend's experience alone, take no time
            // here. A value of 0 is not null, so such a line still gets its caption and its pause.
            if (reward is { Gems: null, Coins: null })
                continue;
            ShowCaption(reward.ReasonTitle is { Length: > 0 } title ? Headline(title) : "");
            if (reward.Gems > 0)
                currencyDisplay.GemsEarned(reward.Gems.Value, 0);
            if (reward.Coins > 0)
                currencyDisplay.CoinsEarned(reward.Coins.Value, 0);
            yield return pause;
        }
        // Hands over the totals that came with the data, after all single gains have been passed
        // on.
        SetPostMatchCurrencyGaines(data);
        yield return pause;
        ShowCaption(Course()); // all is counted
        ShowLootBoxes(data);
        // The training panel is filled and shown only if some legend has points; otherwise it
        // stays hidden and the showing ends here.
        if (!DidAnyLegendsGetLevel(data))
            yield break;
        SetTrainingPoints(data);
        After(0, ShowTrainingRewards);
    }

    void SetExperience(MatchRedeemRewardData data)
    {
        // Levels go first, because SetExpGained measures its shares against the level shown. A
        // previous level of 4 writes 4 and 5 beside the bar.
        if (data.PreviousLvl is { } level)
            experienceDisplay.SetLevels(level, level + 1);
        if (data is { PreviousExperience: { } previous, CurrentExperience: { } current })
            experienceDisplay.SetExpGained(previous, current);
    }

    /// <summary>
    /// Needs both values, or the label stays empty. The gain also goes to EndGameRewards, which is
    /// static and so outlives this scene.
    /// </summary>
    void SetBattlePoints(MatchRedeemRewardData data)
    {
        if (data is not { PreviousSeasonExperience: { } previous, CurrentSeasonExperience: { } current })
            return;
        EndGameRewards.BattlePoints = current - previous;
        seasonExp.Text = $"{Localization.Localize("BP Earned:")} +{current - previous}";
    }

    /// <summary>
    /// Missing values count as 0, as for a player who has no rating yet.
    /// </summary>
    void SetPreMatchCurrencies(MatchRedeemRewardData data) =>
        currencyDisplay.SetupPreMatchCurrencies(data.PreviousCoins ?? 0, data.PreviousGems ?? 0, data.PreviousElo ?? 0);

    void SetPostMatchCurrencyGaines(MatchRedeemRewardData data) =>
        currencyDisplay.SetPostMatchCurrencies(data.CurrentCoins ?? 0, data.CurrentGems ?? 0);

    /// <summary>
    /// Only an explicit false is a defeat; true or a missing value brings the victory badge, a
    /// little later.
    /// </summary>
    void SetOutcome(MatchRedeemRewardData data)
    {
        if (data.DidWin == false)
            defeatBadge.Active = true;
        else
            After(SecondsBeforeVictory, SetVictory);
    }

    void SetVictory() => victoryBadge.Active = true;

    // It pops up, unless it is shown already.
    void ShowCaption(string caption)
    {
        reasonText.Owner.Active = caption != "";
        if (caption == "" || reasonText.Text == caption)
            return;
        reasonText.Text = caption;
        reasonText.Owner.Find<Animator>()!.Play("Pop");
    }

    // How long the match took, and its last score. Nothing while the history doesn't hold them, as after a resignation.
    static string Course()
    {
        // The match is looked up in the history by its key, and an entry without statistics is
        // treated as not found.
        if (State.matchHistory.t.Find(one => one.Key == Game.match?.Key) is not { LegendStatistics: { Count: > 0 } all } match)
            return "";
        bool isInTeamA = match.TeamAUsers?.Exists(user => user.Key == State.profile.t?.Key) == true;
        var team = Loadout.GetChampionKeyListFromLoadout((isInTeamA ? match.TeamALoadoutFrozen : match.TeamBLoadoutFrozen) ?? new());
        // Groups deaths by whether the legend belongs to the player's team. The other side's
        // deaths are written as kills: 2, 1 and a missing value there give 3. A side without
        // entries yields an empty group and so 0.
        var fallen = all.ToLookup(one => team.Contains(one.LegendKey), one => one.Deaths ?? 0);
        string kills = Localization.Localize("Kills"),
            deaths = Localization.Localize("Deaths"),
            length = TimeHelpers.TimeDifference(match.DateStarted, match.DateFinished);
        // the letters' dark outline fills a single space
        return $"{length}     {kills}  {fallen[false].Sum()}     {deaths}  {fallen[true].Sum()}";
    }

    /// <summary>
    /// Localised before it is put in capitals, because the lookup needs the title as it came.
    /// </summary>
    static string Headline(string title) => Localization.Localize(title).ToUpperInvariant();

    /// <summary>
    /// Announces the first line that holds boxes; further ones get no notice of their own.
    /// </summary>
    void ShowLootBoxes(MatchRedeemRewardData data)
    {
        if (data.Rewards!.Find(reward => reward.LootBoxes > 0) is { } boxes)
            chestEarned.DisplayLevelUpReward(Headline(boxes.ReasonTitle ?? ""));
    }

    static bool DidAnyLegendsGetLevel(MatchRedeemRewardData data) => PostMatchTrainingPoints.LegendsWithPoints(data).Any();

    void SetTrainingPoints(MatchRedeemRewardData data) => trainingPointDisplay.Setup(data);

    void ShowTrainingRewards() => trainingRewards.Active = true;

    public void ContinueButton() => ReturnToTownButton();

    void ReturnToTownButton()
    {
        // The sheet covers the screen and the button goes before the town is let in, so there is
        // no second press.
        loadingScreen.Active = true;
        continueButton.Active = false;
        loadingText.Text = Localization.Localize("Returning To Town...");
        LoadTown();
    }

    void LoadTown()
    {
        // Cleared for the next match, whose controller would otherwise take these rewards for its
        // own and never ask for new ones.
        State.matchRedeemRewardData = null;
        // Releases the load begun in the first step. If the town isn't ready yet, the leaving
        // sheet stays until it is.
        loadAsync.MayActivate = true;
    }
}
