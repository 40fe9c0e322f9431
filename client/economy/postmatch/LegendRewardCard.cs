// A legend after a match, with what it has learned.
sealed class LegendRewardCard : Component
{
    /// <summary>
    /// LandingTime ends the fade and also triggers the sound, so the two stay together.
    /// </summary>
    const float Width = 150,
        Height = 196,
        LandingTime = 0.15f;

    public required ChampionAvatarCard champCard;
    public required LegendExperienceProgressionCard progressionStats;
    public required Animator reveal;

    public static SceneObject Create()
    {
        var avatar = ChampionAvatarCard.Create(Place.Top(0, 0, Width, Height), 1.15f);
        var experience = Texts.OverWorld("", Place.Top(0, 6, Width, 24), 16);
        experience.Label.IsRich = true;
        var points = Texts.OverWorld("", Place.Fill(34, 0, 0, 0), 18, TextAlign.Left, Palette.Gain);
        var pointsPanel = new SceneObject("Points", Place.Bottom(0, 6, 66, 28)) { Kit.Icon("training", Place.Left(0, 0, 28, 28)), points };
        // Runs on real time, as do the controller's waits that lead to Reveal.
        var reveal = new Animator { IsInRealTime = true };
        var card = new LegendRewardCard
        {
            champCard = avatar.Find<ChampionAvatarCard>()!,
            progressionStats = new()
            {
                experienceGainedText = experience.Label,
                trainingPoints = points.Label,
                trainingPointPanel = pointsPanel,
            },
            reveal = reveal,
        };
        // Added once the card exists, because the last entry calls its PlayLand. The fade is
        // complete at 0.15 of the 0.4, while the rise from 60 overshoots and settles until the
        // end.
        reveal.States.Add(
            new("Reveal", 0.4f)
            {
                { "", Aspect.Alpha, 0, 1, Ease.Out, 0, LandingTime },
                { "", Aspect.Y, 60, 0, Ease.Overshoot },
                { LandingTime, card.PlayLand },
            }
        );
        card.champCard.doesNotShowLoadoutState = true;
        // The 72 holds the gains panel of 64 and a gap of 8 under the avatar.
        return new("Reward", Place.Center(Width, Height + 72))
        {
            card,
            new Group { Alpha = 0 },
            reveal,
            avatar,
            new SceneObject("Gains", Place.Bottom(0, 0, Width - 10, 64))
            {
                Kit.Piece("panel"),
                experience,
                pointsPanel,
                card.progressionStats,
            },
        };
    }

    /// <summary>
    /// Fills the card but hides it through its alpha instead of Active, so it keeps its place in
    /// the row. It stays invisible until Reveal plays the fade.
    /// </summary>
    public void Load(Champion legend, MatchReward reward)
    {
        Owner.Find<Group>()!.Alpha = 0;
        champCard.Load(legend);
        progressionStats.experienceGainedText.Text = $"<color=#00ceff>+{Number(reward.ChampionExperience)}</color> EXP";
        progressionStats.trainingPoints.Text = $"+{Number(reward.ChampionTrainingPoints)}";
    }

    /// <summary>
    /// A missing gain is written as 0, so a null experience reads "+0".
    /// </summary>
    static string Number(int? value) => $"{value ?? 0}";

    /// <summary>
    /// Starts the avatar's own landing at once; the sound in this class's PlayLand follows later,
    /// called by the animation.
    /// </summary>
    public void Reveal()
    {
        reveal.Play("Reveal");
        champCard.PlayLand();
    }

    void PlayLand() => SoundManager.PlaySoundInterface("KillFeedTing");
}
