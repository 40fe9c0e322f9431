// A level in which developers skip ahead with the keys 1 to 4.
public class SkipAheadDebugLevel : LevelManager
{
    static readonly (Keys Key, string Message, string Note)[] shortcuts =
    [
        (Keys.Digit1, "levelUpChampions", "Send debug level up"),
        (Keys.Digit2, "destroyTowerLeaders", "Send debug kill towers"),
        (Keys.Digit3, "resetCooldowns", "Reset Cooldowns"),
        (Keys.Digit4, "convertAllTowersToLasers", "Convert all towers to lasers"),
    ];

    /// <summary>
    /// Does not call the base Step, so neither the tips nor the focus on the middle legend run in
    /// this level.
    /// </summary>
    protected override void Step()
    {
        foreach (var (key, message, note) in shortcuts)
            if (Input.WasPressed(key))
            {
                Log.Debug(note);
                // A throttle of 0 skips the time check in SendLevelMessage, so quick repeated
                // presses are all sent.
                SendLevelMessage(message, 0);
            }
    }
}
