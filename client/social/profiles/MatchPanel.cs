// The score and the clock of a match that goes on.
sealed class MatchPanel : Component
{
    public required Label kills,
        deaths,
        timer;

    float currentGameDurationInSeconds;
    int secondsShown = -1;

    public void UpdateWithMatchInfo(int killCount, int deathCount, float seconds)
    {
        kills.Text = $"{killCount} kills";
        deaths.Text = $"{deathCount} deaths";
        currentGameDurationInSeconds = seconds;
    }

    protected override void Step()
    {
        currentGameDurationInSeconds += Time.Step;
        int seconds = (int)currentGameDurationInSeconds;
        if (seconds == secondsShown)
            return;
        secondsShown = seconds;
        timer.Text = FormatSeconds(seconds);
    }

    // "01:05", also for more than an hour: "62:05"
    public static string FormatSeconds(int seconds) => Game.FormatTime(seconds);
}
