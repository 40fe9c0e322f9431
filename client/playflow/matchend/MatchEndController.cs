using System.Globalization;
using Quorvale;
using Quorvale.Api.Model;

// Shows a match's rewards: experience, loot boxes, coins, gems and rating are counted up one after the other.
sealed class MatchEndController : Component
{
    // Seconds after which the player may continue even though the rewards have not arrived.
    const float TimeoutSeconds = 6;

    const float SecondsBetweenTries = 2;

    public required Label resultTitleText;
    public required Group resultTitle;

    public required Group experienceBarGroup;
    public required Image experienceBar,
        experienceBarOld;
    public required Label previousLevelText,
        nextLevelText,
        experiencedText;

    public required MatchEndCreditArea tokens,
        coins,
        gems;

    // The rating with its plate, and the number alone.
    public required Group eloAreaGroup,
        OldEloGroup;
    public required Label oldEloLabel;

    public required PodiumLegends legends;
    public required Group continueButtonGroup;
    public required SceneObject impatientTapGroup;

    bool hasLoadedData,
        showExp,
        showElo,
        didWin,
        hasTimedOut;
    float prevExp,
        currExp,
        prevElo,
        currElo,
        timeStart,
        speedUp;
    int shownExperience = -1,
        shownElo = -1;
    Interval titleEnters,
        barEnters,
        barFills,
        barMoves,
        barShrinks,
        eloEnters,
        eloCounts,
        eloSettles,
        eloMoves,
        eloShrinks,
        continueEnters;

    // Called after every match: fetches everything that it may have changed.
    public static void MatchEndStateUpdate()
    {
        State.campaignProgress.Clear();
        State.campaignProgress.Update(true);
        State.champions.Update(true);
        State.profile.Update(true);
        State.matchHistory.Update(true);
        State.lootBoxes.Update(true);
        State.progression.Update(true);
        State.seasonProgress.Update(true);
        State.Update();
    }

    public static int GetLvlFromExperience(int experience) => (int)((MathF.Sqrt(1 + 4 * experience / 50f) - 1) * 0.5f);

    public static int GetExperienceRequiredForLvl(int level) => 50 * level * (level + 1);

    protected override void FirstStep()
    {
        RetrieveMatchReward();
        After(TimeoutSeconds, TimeOut);
    }

    // Retries, so that one lost answer does not keep the player here.
    void RetrieveMatchReward()
    {
        if (State.matchRedeemRewardData != null)
            return;
        State.UpdateMatchRedeemRewardData();
        After(SecondsBetweenTries, RetrieveMatchReward);
    }

    void TimeOut() => hasTimedOut = !hasLoadedData;

    protected override void Step()
    {
        if (!hasLoadedData && State.matchRedeemRewardData is { } data)
            Load(data);
        timeStart -= speedUp * Time.RealStep;
        speedUp = MathF.Max(0, speedUp - Time.RealStep * speedUp);
        if (hasLoadedData)
            Show(Time.Real - timeStart);
        else if (hasTimedOut)
            ShowContinueButton(1);
    }

    void Load(MatchRedeemRewardData data)
    {
        showElo = data is { PreviousElo: not null, CurrentElo: not null };
        prevElo = data.PreviousElo ?? 0;
        currElo = data.CurrentElo ?? 0;
        showExp = data is { PreviousExperience: not null, CurrentExperience: not null };
        prevExp = data.PreviousExperience ?? 0;
        currExp = data.CurrentExperience ?? 0;
        var rewards = data.Rewards ?? [];
        coins.Load(data.PreviousCoins, data.CurrentCoins, Credits(rewards, reward => reward.Coins));
        gems.Load(data.PreviousGems, data.CurrentGems, Credits(rewards, reward => reward.Gems));
        if (rewards.Sum(reward => reward.LootBoxes ?? 0) is > 0 and var boxes)
            tokens.Load(0, boxes, Credits(rewards, reward => reward.LootBoxes));

        didWin = data.DidWin == true;
        resultTitleText.Text = Localization.Localize(
            data.DidWin switch
            {
                true => "Victory!",
                false => "Defeat",
                _ => "Game Over",
            }
        );
        resultTitleText.Color = didWin ? Palette.Gold : Palette.Loss;
        if (didWin)
            legends.Cheer();
        Plan();
        hasLoadedData = true;
        timeStart = Time.Real;
    }

    static IEnumerable<(string?, int)> Credits(List<MatchReward> rewards, Func<MatchReward, int?> amount) =>
        from reward in rewards
        where amount(reward) != null
        select (reward.ReasonTitle, amount(reward)!.Value);

    // Lays out the timeline; parts that are not shown take no time.
    void Plan()
    {
        var time = new Timeline();
        titleEnters = time.Next(0.2f, 0.4f);
        if (showExp)
        {
            barEnters = time.Next(0.1f, 0.25f);
            barFills = time.Next(0.1f, 1);
        }
        tokens.Plan(time);
        if (showExp)
        {
            barMoves = time.Next(0.1f, 0.15f);
            barShrinks = time.Next(0, 0.15f);
        }
        coins.Plan(time);
        gems.Plan(time);
        if (showElo)
        {
            eloEnters = time.Next(0.1f, 0.25f);
            eloCounts = time.Next(0.1f, 0.8f);
            eloSettles = time.Next(0, 0.2f);
        }
        if (showElo && didWin)
        {
            eloMoves = time.Next(0.2f, 0.1f);
            eloShrinks = time.Next(0, 0.15f);
        }
        continueEnters = time.Next(0.1f, 0.25f);
    }

    void Show(float time)
    {
        float title = titleEnters.Smooth(time);
        resultTitle.Alpha = title;
        resultTitle.Scale = 0.5f + 0.5f * (title + 2 * title * (1 - title));
        if (showExp)
            ShowExperience(time);
        tokens.Show(time);
        coins.Show(time);
        gems.Show(time);
        if (showElo)
            ShowRating(time);
        ShowContinueButton(continueEnters.Share(time));
    }

    void ShowExperience(float time)
    {
        experienceBarGroup.Alpha = barEnters.Smooth(time);
        experienceBarGroup.Shift = new(0, 10 * barMoves.Smooth(time));
        experienceBarGroup.Scale = 1 - 0.1f * barShrinks.Smooth(time);
        float now = float.Lerp(prevExp, currExp, barFills.Smooth(time));
        int level = GetLvlFromExperience((int)now),
            start = GetExperienceRequiredForLvl(level),
            end = GetExperienceRequiredForLvl(level + 1);
        experienceBar.Share = (now - start) / (end - start);
        experienceBarOld.Share = (prevExp - start) / (end - start);
        int gained = (int)MathF.Round(now - prevExp);
        if (gained == shownExperience)
            return;
        shownExperience = gained;
        experiencedText.Text = gained == 0 ? "" : $"+{gained} exp";
        previousLevelText.Text = $"{level}";
        nextLevelText.Text = $"{level + 1}";
    }

    // After a defeat the new rating is shown at once instead of counting down.
    void ShowRating(float time)
    {
        eloAreaGroup.Alpha = eloEnters.Smooth(time);
        OldEloGroup.Scale = 0.7f + 0.3f * eloSettles.Smooth(time);
        eloAreaGroup.Shift = new(0, 8 * eloMoves.Smooth(time));
        eloAreaGroup.Scale = 1 - 0.2f * eloShrinks.Smooth(time);
        int now = didWin ? (int)MathF.Round(float.Lerp(prevElo, currElo, Ease.Smooth(eloCounts.Smooth(time)))) : (int)currElo;
        if (now == shownElo)
            return;
        shownElo = now;
        oldEloLabel.Text = now.ToString(CultureInfo.InvariantCulture);
    }

    void ShowContinueButton(float share)
    {
        float eased = Ease.Smooth(share);
        continueButtonGroup.Alpha = eased;
        continueButtonGroup.Scale = 1.8f - 0.8f * eased;
        continueButtonGroup.TakesInput = share > 0;
        impatientTapGroup.Active = share <= 0;
    }

    // Each tap speeds up the presentation for a moment.
    public void ImpatientTapButton() => speedUp = speedUp * 1.25f + 0.8f;

    public void ContinueButton()
    {
        hasLoadedData = false;
        Scene.Load(Scene.SCENE.LegendRewards);
    }
}
