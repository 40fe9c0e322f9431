// Loot boxes, coins and gems: one reward after the other appears and flies into the total.
partial class MatchEndController
{
    const string NumberFormat = "#,##0";

    // The offsets of a reward line at the beginning and at the end of its flight to the total, in canvas units.
    static readonly Vector2 flightStart = new(1, 1),
        flightEnd = new(0, 40);

    public required Group coinAreaGroup,
        gemAreaGroup,
        tokenAreaGroup;
    public required Label coinLineLabel,
        gemLineLabel,
        tokenLineLabel;

    // What the match has brought, beside the new totals.
    public required Label coinGain,
        gemGain;

    // The first line of each area; the others are copies of it.
    public required MatchEndResourceCreditLine coinCreditLine,
        gemCreditLine,
        tokenCreditLine;

    public string playCoinSound = "RecieveCoins",
        playGemSound = "RecieveGems";

    /// <summary>
    /// A line's index here is also its source number in the timeline, so the order of the rewards
    /// is the order of their flights.
    /// </summary>
    readonly List<MatchEndResourceCreditLine> coinCreditLines = [],
        gemCreditLines = [],
        tokenCreditLines = [];

    // The parts of the gains that no reward explains; they are added while the total grows.
    float coinsUnaccountedFor,
        gemsUnaccountedFor;

    /// <summary>
    /// The fields ending in ToShow hold the total that was drawn last, so that texts are rebuilt
    /// only when it changes.
    /// </summary>
    float prevCoins,
        currCoins,
        coinsToShow,
        prevGems,
        currGems,
        gemsToShow,
        tokensToShow;

    bool didPlayCoinSound,
        didPlayGemSound;

    /// <summary>
    /// Must run before settings.Build, which needs the flags and the reward counts set here. If the
    /// old or the new total is unknown, Pair gives false and zeros, and Show then leaves that part
    /// out.
    /// </summary>
    void LoadCredits(MatchRedeemRewardData data)
    {
        (settings.showCoins, prevCoins, currCoins) = Pair(data.PreviousCoins, data.CurrentCoins);
        (settings.showGems, prevGems, currGems) = Pair(data.PreviousGems, data.CurrentGems);
        var rewards = data.Rewards ?? [];
        // A reward that holds several kinds gets a line in each of their areas.
        List<MatchReward> coinRewards = rewards.FindAll(reward => reward.Coins != null),
            gemRewards = rewards.FindAll(reward => reward.Gems != null),
            tokenRewards = rewards.FindAll(reward => reward.LootBoxes != null);
        // Loot boxes have no totals before and after the match, so a reward that names them
        // decides whether the area is shown.
        settings.showLegendTokens = tokenRewards.Count > 0;
        // For example, from 100 to 180 coins with rewards of 50 and 20 leaves 80 - 70 = 10. The
        // rest is negative if the rewards exceed the gain; either way the count ends at the
        // current total.
        coinsUnaccountedFor = currCoins - prevCoins - coinRewards.Sum(reward => reward.Coins!.Value);
        gemsUnaccountedFor = currGems - prevGems - gemRewards.Sum(reward => reward.Gems!.Value);
        Layout(settings.coins, coinCreditLine, coinCreditLines, coinRewards, reward => reward.Coins);
        Layout(settings.gems, gemCreditLine, gemCreditLines, gemRewards, reward => reward.Gems);
        Layout(settings.legendTokens, tokenCreditLine, tokenCreditLines, tokenRewards, reward => reward.LootBoxes);
    }

    static void Layout(
        ResourceCreditSettings timeline,
        MatchEndResourceCreditLine template,
        List<MatchEndResourceCreditLine> lines,
        List<MatchReward> rewards,
        Func<MatchReward, int?> amount
    )
    {
        timeline.growSourceCount = rewards.Count;
        foreach (var reward in rewards)
        {
            var line = lines.Count == 0 ? template : template.Copy();
            line.LayoutWith(reward.ReasonTitle, amount(reward) ?? 0);
            lines.Add(line);
        }
    }

    void ShowTokens(float time)
    {
        float total = ShowCredits(time, settings.legendTokens, tokenAreaGroup, tokenCreditLines);
        if (total == tokensToShow)
            return;
        tokensToShow = total;
        // Rounds up early: the next whole number appears once a little over 0.4 of it has arrived.
        // A total of 0.5 gives (int)1.1, so "+1", and 1.5 gives "+2", while a finished total of 2
        // stays "+2".
        tokenLineLabel.Text = total > 0.4f ? $"+{(int)(total + 0.6f)}" : "";
    }

    void ShowCoins(float time)
    {
        float rewards = ShowCredits(time, settings.coins, coinAreaGroup, coinCreditLines),
            others = coinsUnaccountedFor * Grown(time, settings.coins);
        ShowTotal(coinLineLabel, coinGain, prevCoins, prevCoins + rewards + others, ref coinsToShow);
        PlayOnce(playCoinSound, ref didPlayCoinSound, time, settings.coins);
    }

    void ShowGems(float time)
    {
        float rewards = ShowCredits(time, settings.gems, gemAreaGroup, gemCreditLines),
            others = gemsUnaccountedFor * Grown(time, settings.gems);
        ShowTotal(gemLineLabel, gemGain, prevGems, prevGems + rewards + others, ref gemsToShow);
        PlayOnce(playGemSound, ref didPlayGemSound, time, settings.gems);
    }

    static void ShowTotal(Label label, Label gain, float before, float total, ref float shown)
    {
        if (total == shown)
            return;
        shown = total;
        label.Text = ((int)total).ToString(NumberFormat, Languages.Numbers);
        // Both sides are cut to whole numbers first, so the gain always fits the total on display:
        // 100 growing to 149.7 reads 149 and +49. A loss shows no gain.
        int gained = (int)total - (int)before;
        gain.Text = gained > 0 ? "+" + gained.ToString(NumberFormat, Languages.Numbers) : "";
    }

    /// <summary>
    /// Progress is already eased, so this eases twice, like the amounts in ShowCredits; the
    /// unexplained part thus grows along the same kind of curve.
    /// </summary>
    static float Grown(float time, ResourceCreditSettings timeline) => Ease.Smooth(Progress(time, timeline.GrowStart, timeline.GrowEnd));

    // Plays the sound when the first line starts to fly.
    static void PlayOnce(string sound, ref bool didPlay, float time, ResourceCreditSettings timeline)
    {
        // The count must be checked before the time. With no rewards SourceTimePer divides by zero
        // and SourceMoveStart(0) is not a number, so the comparison would be false and the sound
        // would play at once.
        if (didPlay || timeline.growSourceCount == 0 || time <= timeline.SourceMoveStart(0))
            return;
        didPlay = true;
        SoundManager.PlaySoundInterface(sound);
    }

    // Returns how much of the rewards has reached the total.
    static float ShowCredits(float time, ResourceCreditSettings timeline, Group area, List<MatchEndResourceCreditLine> lines)
    {
        area.Alpha = Progress(time, timeline.EnterStart, timeline.EnterEnd);
        // The area shrinks to 0.8 but keeps its alpha, so the finished total stays in view while
        // the next part runs.
        area.Scale = 1 - 0.2f * Progress(time, timeline.ExitStart, timeline.ExitEnd);
        float total = 0;
        for (int i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            // Each line has its own slice of the growing time. Five rewards would need 3.75
            // seconds but are capped at 3, so each gets 0.6 and runs at 0.8 of its normal
            // durations. `moved` stays linear, because the lines below ease it themselves.
            float entered = Progress(time, timeline.SourceEnterStart(i), timeline.SourceEnterEnd(i)),
                moved = progressBetween(time, timeline.SourceMoveStart(i), timeline.SourceMoveEnd(i)),
                left = Progress(time, timeline.SourceExitStart(i), timeline.SourceExitEnd(i));
            // The exit begins only after the entrance is complete, so `left` can take over from
            // `entered` without a jump.
            line.canvasGroup.Alpha = left > 0 ? 1 - left : entered;
            line.canvasGroup.Scale = 0.5f + 0.5f * entered;
            line.canvasGroup.Shift = Vector2.Lerp(flightStart, flightEnd, Ease.Smooth(moved));
            // Fades over the first 80% of the flight, so this part is gone before the line
            // arrives.
            line.leftGroup.Alpha = 1 - Ease.Smooth(MathF.Min(1, moved / 0.8f));
            // A line that has not started adds nothing, one in flight adds a share, and one that
            // has landed adds its full amount.
            total += line.Amount * Ease.Smooth(Ease.Smooth(moved));
        }
        return total;
    }
}
