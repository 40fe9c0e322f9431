// Shows a match's rewards: experience, loot boxes, coins, gems and rating are counted up one after the other.
sealed partial class MatchEndController : Component
{
    // Seconds after which the player may continue even though the rewards have not arrived.
    const float TimeoutSeconds = 6;

    const float SecondsBetweenTries = 2;

    public AnimationSettings settings = new();

    public required Label resultTitleText;
    public required Group resultTitleRect;

    public required Group experienceBarGroup;
    public required Image experienceBar,
        experienceBarOld;
    public required Label previousLevelText,
        nextLevelText,
        experiencedText;

    // The rating with its plate, and the number alone.
    public required Group OldEloGroup,
        oldEloRect;
    public required Label oldEloLabel;

    public required PodiumLegends legends;
    public required Group continueButtonGroup,
        impatientTapGroup;

    bool hasLoadedData,
        hasTimedOut;
    float prevExp,
        currExp,
        experienceToShow = -1,
        prevElo,
        currElo,
        eloToShow = -1;
    float timeStart = float.MaxValue,
        speedUp;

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

    public static int GetLvlFromExperience(int experience) => Profile.GetLvlFromExperience(experience);

    public static int GetExperienceRequiredForLvl(int level) => Profile.GetExperienceRequiredForLvl(level);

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
        State.Update(); // keeps polling, or the server would take the player out of the party
        if (!hasLoadedData && State.matchRedeemRewardData is { } data)
            Load(data);
        timeStart -= speedUp * Time.RealStep;
        speedUp = MathF.Max(0, speedUp - Time.RealStep * speedUp);
        if (hasLoadedData)
            Show(Time.Real - timeStart);
        if (hasTimedOut)
            ShowContinueButton(1); // also when the rewards come after all
    }

    void Load(MatchRedeemRewardData data)
    {
        (settings.showElo, prevElo, currElo) = Pair(data.PreviousElo, data.CurrentElo);
        (settings.showExp, prevExp, currExp) = Pair(data.PreviousExperience, data.CurrentExperience);
        LoadCredits(data);
        settings.didWin = data.DidWin == true;
        resultTitleText.Text = Localization.Localize(NameOf(data.DidWin));
        resultTitleText.Color = settings.didWin ? Palette.Gold : Palette.Loss;
        if (settings.didWin)
            legends.Cheer();
        settings.Build();
        hasLoadedData = true;
        timeStart = Time.Real;
    }

    // A term to translate.
    public static string NameOf(bool? hasWon) =>
        hasWon switch
        {
            true => "Victory!",
            false => "Defeat",
            _ => "Game Over",
        };

    // A value is shown only if it is known for both before and after the match.
    static (bool, float, float) Pair(int? previous, int? current) =>
        previous is { } before && current is { } after ? (true, before, after) : (false, 0, 0);

    static float progressBetween(float t, float min, float max) => max == min ? 0 : (Math.Clamp(t, min, max) - min) / (max - min);

    static float Progress(float time, float start, float end) => Ease.Smooth(progressBetween(time, start, end));

    void Show(float time)
    {
        float title = Progress(time, settings.ResultEnterStart, settings.ResultEnterEnd);
        resultTitleRect.Alpha = title;
        resultTitleRect.Scale = 0.5f + 0.5f * (title + 2 * title * (1 - title));
        if (settings.showExp)
            ShowExperience(time);
        if (settings.showLegendTokens)
            ShowTokens(time);
        if (settings.showCoins)
            ShowCoins(time);
        if (settings.showGems)
            ShowGems(time);
        if (settings.showElo)
            ShowRating(time);
        ShowContinueButton(progressBetween(time, settings.ContinueButtonEnterStart, settings.ContinueButtonEnterEnd));
    }

    void ShowExperience(float time)
    {
        experienceBarGroup.Alpha = Progress(time, settings.BarEnterStart, settings.BarEnterEnd);
        experienceBarGroup.Shift = new(0, settings.barMoveDistance * Progress(time, settings.BarMoveStart, settings.BarMoveEnd));
        experienceBarGroup.Scale = float.Lerp(1, settings.barShrinkScale, Progress(time, settings.BarShrinkStart, settings.BarShrinkEnd));
        float now = float.Lerp(prevExp, currExp, Progress(time, settings.BarFillStart, settings.BarFillEnd));
        if (now == experienceToShow)
            return;
        experienceToShow = now;
        int level = GetLvlFromExperience((int)now),
            start = GetExperienceRequiredForLvl(level),
            end = GetExperienceRequiredForLvl(level + 1);
        experienceBar.Share = (now - start) / (end - start);
        experienceBarOld.Share = (prevExp - start) / (end - start);
        experiencedText.Text = now == prevExp ? "" : $"+{(int)(now - prevExp)} exp";
        previousLevelText.Text = $"{level}";
        nextLevelText.Text = $"{level + 1}";
    }

    // After a defeat the new rating is shown at once instead of counting down.
    void ShowRating(float time)
    {
        OldEloGroup.Alpha = Progress(time, settings.EloStartEnterStart, settings.EloStartEnterEnd);
        OldEloGroup.Shift = new(0, settings.eloMoveDistance * Progress(time, settings.EloMoveStart, settings.EloMoveEnd));
        OldEloGroup.Scale = float.Lerp(1, settings.eloShrinkScale, Progress(time, settings.EloShrinkStart, settings.EloShrinkEnd));
        oldEloRect.Scale = 0.7f + 0.3f * Progress(time, settings.EloFinalEnterStart, settings.EloFinalEnterEnd);
        float counted = Ease.Smooth(Progress(time, settings.EloDeltaEnterStart, settings.EloDeltaEnterEnd)),
            now = settings.didWin ? float.Lerp(prevElo, currElo, counted) : currElo;
        if (now == eloToShow)
            return;
        eloToShow = now;
        oldEloLabel.Text = $"{(int)now}";
    }

    void ShowContinueButton(float share)
    {
        float eased = Ease.Smooth(share);
        continueButtonGroup.Alpha = eased;
        continueButtonGroup.Scale = 1.8f - 0.8f * eased;
        continueButtonGroup.TakesInput = share > 0;
        impatientTapGroup.BlocksInput = share <= 0;
    }

    // Each tap speeds up the presentation for a moment.
    public void ImpatientTapButton() => speedUp = speedUp * 1.25f + 0.8f;

    public void ContinueButton()
    {
        Enabled = false; // what is shown stays until the next scene is there
        Scene.Load(Scene.SCENE.LegendRewards);
    }
}
