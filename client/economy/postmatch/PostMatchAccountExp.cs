// The account's level. Its bar fills with the experience of the match, and rolls over at each new level.
sealed class PostMatchAccountExp : Component
{
    // The scale of the next level's number at rest, and how much it grows as the bar comes near.
    public const float RestingScale = 0.63f;
    const float Growth = 0.3f;

    // A bar that will get this far counts as reaching the next level.
    const float NearlyFull = 0.98f;

    public required Label expEarned,
        currentLevel,
        nextLevel;

    // The part of the bar that is filled now, and the part that will be filled.
    public required Image currentBar,
        goalBar;
    public required Shake nextLevelShake;
    public required Particles levelUpedParticles;

    // How full the bar is when the next level begins to grow.
    public float nextLevelAnticipation = 0.7f;

    // Seconds for a whole bar.
    public float fillSpeedResistance = 10;
    public Color nextLevelColor = Palette.Gold;

    int shownCurrentLevel,
        futureLevel = 1,
        currentExp;

    public static int GetExperienceRequiredForLvl(int level) => Profile.GetExperienceRequiredForLvl(level);

    public static int GetLvlFromExperience(int experience) => Profile.GetLvlFromExperience(experience);

    public void SetLevels(int current, int next)
    {
        shownCurrentLevel = current;
        futureLevel = next;
        currentLevel.Text = Number(current);
        nextLevel.Text = Number(next);
    }

    // A level of 0 is not written.
    static string Number(int level) => level.ToString("#,###", Languages.Numbers);

    public void SetExpGained(int previous, int current)
    {
        currentExp = current;
        expEarned.Text = $"<color=#00ceff> +{current - previous}</color> EXP";
        currentBar.Share = ShareOfShownLevel(previous);
        goalBar.Share = ShareOfShownLevel(current);
        Anticipate();
    }

    float ShareOfShownLevel(int experience)
    {
        int start = GetExperienceRequiredForLvl(shownCurrentLevel),
            end = GetExperienceRequiredForLvl(shownCurrentLevel + 1);
        return Math.Clamp((experience - start) / (float)(end - start), 0, 1);
    }

    protected override void Step()
    {
        if (currentBar.Share >= goalBar.Share)
            return;
        currentBar.Share = MathF.Min(goalBar.Share, currentBar.Share + Time.Step / fillSpeedResistance);
        Anticipate();
        if (currentBar.Share >= 1)
            LevelUp();
    }

    // The next level gets larger when it is near, and trembles if it will be reached.
    void Anticipate()
    {
        float beyond = currentBar.Share - nextLevelAnticipation;
        if (beyond <= 0)
            return;
        ShowNearness(beyond / (1.001f - nextLevelAnticipation));
        if (goalBar.Share >= NearlyFull)
            nextLevelShake.ChangeShake(beyond * 0.5f - nextLevelAnticipation);
    }

    void ShowNearness(float share)
    {
        nextLevel.Owner.LocalScale = new(RestingScale + Growth * share);
        nextLevel.Color = Color.Mix(Color.White, nextLevelColor, share);
    }

    void LevelUp()
    {
        SetLevels(futureLevel, futureLevel + 1);
        ShowNearness(0);
        currentBar.Share = 0;
        nextLevelShake.StopShake();
        goalBar.Share = ShareOfShownLevel(currentExp);
        levelUpedParticles.Play();
        SoundManager.PlaySoundInterface("postGameLevelUp");
    }
}
