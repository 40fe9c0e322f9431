using System.Globalization;

// The account's level. Its bar fills with the experience of the match, and rolls over at each new level.
sealed class PostMatchAccountExp : Component
{
    public required Label expEarned,
        currentLevel,
        nextLevel;

    // What is filled already, and up to where.
    public required Image currentBar,
        goalBar;
    public required Shake nextLevelShake;
    public required Particles levelUpedParticles;

    // How full the bar is when the next level begins to grow.
    public float nextLevelAnticipation = 0.7f;

    // Seconds for a whole bar.
    public float fillSpeedResistance = 10;

    int shownCurrentLevel,
        currentExp;
    float fill,
        goal;

    public void SetLevels(int current)
    {
        shownCurrentLevel = current;
        ShowLevels();
    }

    void ShowLevels()
    {
        currentLevel.Text = Number(shownCurrentLevel);
        nextLevel.Text = Number(shownCurrentLevel + 1);
    }

    // A level of 0 is not written.
    static string Number(int level) => level.ToString("#,###", CultureInfo.InvariantCulture);

    public void SetExpGained(int previous, int current)
    {
        currentExp = current;
        expEarned.Text = $"<color=#00ceff>+{current - previous}</color> EXP";
        (fill, goal) = (ShareOf(previous), ShareOf(current));
        ShowBars();
    }

    // Of the level that is shown.
    float ShareOf(int experience)
    {
        int start = MatchEndController.GetExperienceRequiredForLvl(shownCurrentLevel),
            end = MatchEndController.GetExperienceRequiredForLvl(shownCurrentLevel + 1);
        return (experience - start) / (float)(end - start);
    }

    protected override void Step()
    {
        if (fill >= goal)
            return;
        fill = MathF.Min(goal, fill + Time.Step / fillSpeedResistance);
        if (fill >= 1)
            LevelUp();
        ShowBars();
    }

    void LevelUp()
    {
        shownCurrentLevel++;
        ShowLevels();
        (fill, goal) = (0, ShareOf(currentExp));
        nextLevelShake.StopShake();
        levelUpedParticles.Play();
        SoundManager.PlaySoundInterface("postGameLevelUp", 128, SoundManager.MIXER_GROUP.DEFAULT, 1, false);
    }

    // The next level gets larger and trembles when it is near.
    void ShowBars()
    {
        (currentBar.Share, goalBar.Share) = (fill, goal);
        float near = Math.Clamp((fill - nextLevelAnticipation) / (1 - nextLevelAnticipation), 0, 1);
        nextLevel.Owner.LocalScale = new(1 + 0.3f * near);
        nextLevel.Color = Color.Mix(Color.White, Palette.Gold, near);
        if (near > 0 && goal >= 0.98f)
            nextLevelShake.ChangeShake(2 * near);
    }
}
