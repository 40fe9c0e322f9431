// The match clock, the frame rate display and developer statistics.
public sealed partial class Game
{
    // Frame rates below which the display shows fair, and bad.
    const int FairFps = 27,
        BadFps = 15;

    /// <summary>
    /// Starts at -1 so that second 0 is also written to the display.
    /// </summary>
    int shownSecond = -1;
    /// <summary>
    /// Starting at 0 means that the first report comes at minute 1, not at the start.
    /// </summary>
    int lastMinuteGameAnalyticsSent;
    float fpsSmooth = 30;

    public int CurrentTimeInSeconds => (int)time;

    /// <summary>
    /// 754 seconds become 12:34. Minutes are not wrapped into hours, so 6000 seconds become 100:00.
    /// </summary>
    public static string FormatTime(int seconds) => $"{seconds / 60:00}:{seconds % 60:00}";

    void ShowTime()
    {
        if (shownSecond == CurrentTimeInSeconds)
            return;
        shownSecond = CurrentTimeInSeconds;
        timeText?.Text = FormatTime(shownSecond);
    }

    void ReportTime()
    {
        int minute = (int)(time / 60);
        // With >= instead of ==, a clock that is set back does not report a minute twice.
        if (lastMinuteGameAnalyticsSent >= minute)
            return;
        lastMinuteGameAnalyticsSent = minute;
        Log.Debug($"Send game time analytics: {minute}");
        Tracker.Track(Event.game_time, [new("t", minute), new("levelName", match?.Level?.VersionedLevelId ?? "default")]);
    }

    // The value freezes while the match is paused.
    void SmoothFrameRate()
    {
        // The weight grows with the frame's length and is capped at 1 so that it cannot overshoot.
        // At steps of 0.02 seconds it is 0.04, which moves 30 towards 50 by 0.8. The check avoids
        // dividing by zero.
        if (Time.RealStep > 0)
            fpsSmooth = float.Lerp(fpsSmooth, 1 / Time.RealStep, MathF.Min(1, 2 * Time.Step));
    }

    void UpdateFPS()
    {
        if (Hud.instance?.fpsDisplayText is not { } text)
            return;
        int fps = (int)MathF.Round(fpsSmooth);
        text.Text = $"{fps}fps";
        // The lowest limit is tested first: 14 is bad, 15 to 26 fair, and 27 or more good.
        text.Color =
            fps < BadFps ? ConnectionDisplays.Bad
            : fps < FairFps ? ConnectionDisplays.Fair
            : ConnectionDisplays.Good;
    }

    void LogCommandCounts()
    {
        Log.Info($"{numMessagesAfterUnWrapping} commands in {numMessages} messages");
        // Ascending order puts the most frequent commands at the end of the log.
        foreach (var (command, count) in cmdMap.OrderBy(entry => entry.Value))
            Log.Info($"{command}: {count}");
    }

    /// <summary>
    /// Calls to this method are left out of builds that don't define DEBUG.
    /// </summary>
    [System.Diagnostics.Conditional("DEBUG")]
    static void UseDeveloperKeys()
    {
        if (Input.WasPressed(Keys.L))
            SFSManager.Send("debugCommand", new Fields().Put("id", -1).Put("c", "levelup"));
        if (Input.WasPressed(Keys.G))
            SFSManager.Send("debugCommand", new Fields().Put("id", -1).Put("c", "gold"));
    }
}
