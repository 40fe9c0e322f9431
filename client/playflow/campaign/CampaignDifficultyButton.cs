// Starts the selected level at one difficulty, and shows the reward for it.
sealed class CampaignDifficultyButton : Component
{
    /// <summary>
    /// Used unchanged as the key for the level's rewards and results, so it has to be one the level
    /// knows, such as "normal". Only the visible text is capitalized.
    /// </summary>
    public required string difficulty;
    /// <summary>
    /// Both lie at the right end of the button, so Setup shows exactly one of them.
    /// </summary>
    public required SceneObject completedPanel,
        rewardPanel;
    public required Label coinReward,
        gemReward;

    public static CampaignDifficultyButton Create(string difficulty)
    {
        string term = LevelManager.Capitalize(difficulty);
        var coins = Amount();
        var gems = Amount();
        var reward = new SceneObject("Reward", Place.Right(18, 3, 150, 40))
        {
            new Row { Spacing = 4, Align = new(1, 0.5f) },
            Kit.Icon("coin", Place.Center(30, 30)),
            coins,
            Kit.Icon("gem", Place.Center(30, 30)),
            gems,
        };
        var completed = Kit.Icon("check", Place.Right(24, 3, 40, 40));
        // Made before its button, which needs StartLevel as its action, and added to it at the
        // end, so that Owner is the button and callers can place it by that.
        var choice = new CampaignDifficultyButton
        {
            difficulty = difficulty,
            completedPanel = completed,
            rewardPanel = reward,
            coinReward = coins.Label,
            gemReward = gems.Label,
        };
        var button = Buttons.Second("", Place.Center(296, 64), choice.StartLevel);
        button.Name = difficulty;
        // The right margin of 170 keeps the text clear of the reward, which takes 18 + 150 = 168.
        button.Add(Texts.OverWorld(term, Place.Fill(22, 0, 170, 6), 19, TextAlign.Left));
        button.Add(reward);
        button.Add(completed);
        button.Add(choice);
        return choice;
    }

    /// <summary>
    /// The width of 0 is only a start, as the label fits its width to the number.
    /// </summary>
    static SceneObject Amount()
    {
        var amount = Texts.OverWorld("", Place.Center(0, 24), 16);
        amount.Label.Fit = Fit.Width;
        return amount;
    }

    public void StartLevel() => CampaignMenu.instance!.StartLevel(difficulty);

    /// <summary>
    /// Called for each selected level, since the same buttons serve them all. Amounts are written
    /// even while the reward is hidden.
    /// </summary>
    public void Setup(Level level)
    {
        bool isFinished = level.IsFinishedDifficulty(difficulty);
        completedPanel.Active = isFinished;
        rewardPanel.Active = !isFinished;
        coinReward.Text = $"{level.GetCoinReward(difficulty)}";
        gemReward.Text = $"{level.GetGemReward(difficulty)}";
    }
}
