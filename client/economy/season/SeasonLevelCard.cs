/// <summary>One level of the season, with a row of standard rewards and a row of rewards for members.</summary>
sealed class SeasonLevelCard : Component
{
    /// <summary>
    /// A level is Current, Completed or NotAvaliable; Claimed is given only to single rewards, in
    /// SetupRewards.
    /// </summary>
    public enum RewardState
    {
        Current,
        Completed,
        Claimed,
        NotAvaliable,
    }

    public const float TitleHeight = 38,
        RowHeight = 162;

    /// <summary>
    /// Minimum widths of the whole card, for at most one reward in a row and for more.
    /// </summary>
    const float widthOfOne = 100,
        widthOfTwo = 240;

    static readonly Color currentColor = Palette.Gold,
        completedColor = Palette.Gain,
        defaultColor = Palette.Second;

    public required Label titleText;
    public required RowList<SeasonRewardCard> standardRewards,
        premiumRewards;
    public required Sizing layoutElement;

    // The light behind the level that the player is working towards.
    public required Image highlight;

    /// <summary>
    /// Setup tests isCurrent before isCompleted. When SeasonMenu has level 3 reached, the cards 1
    /// to 3 are Completed, card 4 is Current and the later ones are NotAvaliable.
    /// </summary>
    RewardState levelRewardState = RewardState.NotAvaliable;
    /// <summary>
    /// Gathered over both rows during Setup; SeasonMenu reads it afterwards to decide whether to
    /// offer the claim button.
    /// </summary>
    bool hasUnclaimedReward;

    /// <summary>Whether one of its rewards can be claimed now.</summary>
    public bool HasUnclaimedReward => hasUnclaimedReward;

    /// <summary>For the track: the members' row above the standard one.</summary>
    public static SceneObject Create() => Create(new Column { Spacing = Space.Small, Align = new(0.5f) });

    /// <summary>For a low place: the two rows side by side.</summary>
    public static SceneObject CreateWide() => Create(new Row { Spacing = Space.Section });

    /// <summary>
    /// The caller's layout alone decides whether the rows stand above or beside each other; the
    /// members' row comes first either way.
    /// </summary>
    static SceneObject Create(Layout rows)
    {
        rows.Fit = Fit.Width | Fit.Height;
        var title = Texts.OverWorld("", Place.Center(0, TitleHeight), 17).Wide();
        var card = new SeasonLevelCard
        {
            titleText = title.Label,
            standardRewards = RewardRow(),
            premiumRewards = RewardRow(),
            layoutElement = new(),
            highlight = Kit.Piece("tooltip"),
        };
        return new("Level", Place.Center(0, 0))
        {
            card,
            card.highlight,
            card.layoutElement,
            new Column { Fit = Fit.Width | Fit.Height, Padding = new(Space.Small, 0) },
            title,
            new SceneObject("Rows", Place.Center(0, 0)) { rows, card.premiumRewards.Element, card.standardRewards.Element },
        };
    }

    // As wide as its cards.
    static RowList<SeasonRewardCard> RewardRow()
    {
        // The outer object and its content each need a layout of their own, so this makes a new
        // one per call.
        static Row Fitting() =>
            new()
            {
                Spacing = Space.Large,
                Align = new(0.5f),
                Fit = Fit.Width,
            };

        var cards = new SceneObject("Content", Place.Center(0, RowHeight)) { Fitting() };
        return new(new("Rewards", Place.Center(0, RowHeight)) { Fitting(), cards }, SeasonRewardCard.Create);
    }

    /// <summary>Without a menu the rewards are only shown and cannot be claimed.</summary>
    public void Setup(SeasonMenu? menu, SeasonReward reward, int level, bool isCompleted, bool isCurrent)
    {
        titleText.Text = $"{Localization.Localize("LEVEL")} {level}";
        // One row with two rewards is enough to widen the card, so both rows are counted.
        bool hasTwoInARow = RewardsOf(reward, isPremium: false).Count() > 1 || RewardsOf(reward, isPremium: true).Count() > 1;
        layoutElement.Min = new(hasTwoInARow ? widthOfTwo : widthOfOne, 0);
        (titleText.Color, levelRewardState) =
            isCurrent ? (currentColor, RewardState.Current)
            : isCompleted ? (completedColor, RewardState.Completed)
            : (defaultColor, RewardState.NotAvaliable);
        highlight.Color = Color.White.Fade(isCurrent ? 0.18f : 0);
        // Must be cleared before the two calls below, as each of them only ever adds to it.
        hasUnclaimedReward = false;
        SetupRewards(reward, levelRewardState, menu, isPremium: false, standardRewards);
        SetupRewards(reward, levelRewardState, menu, isPremium: true, premiumRewards);
    }

    void SetupRewards(SeasonReward level, RewardState state, SeasonMenu? menu, bool isPremium, RowList<SeasonRewardCard> row) =>
        row.Show(
            RewardsOf(level, isPremium),
            (card, reward) =>
            {
                // An awaited reward is already paid out, but its turn in the claim sequence has
                // not come. Without a menu nothing is awaited.
                bool isAwaited = menu?.IsAwaited(reward.Key) == true;
                // An awaited reward keeps the level's state, so a rebuild in the middle of the
                // sequence does not show it as claimed before its card has received it.
                card.Setup(reward, SeasonRecords.IsClaimed(reward) && !isAwaited ? RewardState.Claimed : state, this, menu, isPremium);
                // SeasonMenu finds the card for a claimed reward through this map and empties it
                // before each rebuild. A reward without a key is not entered, so nothing flies
                // from its card.
                if (reward.Key != null)
                    menu?.rewardCardMap[reward.Key] = card;
                // Awaited rewards don't count, or the claim button would come back for something
                // already claimed.
                hasUnclaimedReward |= card.IsAvaliable() && !isAwaited;
            }
        );

    /// <summary>
    /// A reward without the members' flag counts as standard, and a level without a reward list
    /// gives two empty rows.
    /// </summary>
    static IEnumerable<LootBoxReward> RewardsOf(SeasonReward level, bool isPremium) =>
        level.Rewards?.Where(reward => (reward.IsOnlyForMembers ?? false) == isPremium) ?? [];

    /// <summary>
    /// Changes the colour only; the level's state and its rewards stay as Setup left them.
    /// </summary>
    public void ResetTitleColor() => titleText.Color = defaultColor;
}
