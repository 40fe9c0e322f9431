using System.Text.Json;

// Gives a fresh installation the settings that its share of the players is to start with. After that the player's own choices hold.
public sealed class LiveTuningManager : Component
{
    const string HasBeenTuned = "hasBeenLiveTuned";

    protected override void FirstStep() => RemoteSettings.AskForLiveTuning(GotSettings);

    // The baseline is what players get who belong to no segment.
    public static void GotSettings(string settingsJson, bool isBaseline, string segmentName)
    {
        if (isBaseline || Preferences.GetInt(HasBeenTuned) != 0)
            return;
        var tuned = JsonSerializer.Deserialize<QuorvaleLiveTuningSettings>(settingsJson) ?? new();
        Log.Info($"got new settings: {segmentName} {tuned}");
        Preferences.Set(HasBeenTuned, 1);
        QuorvaleSettings.SetIsEffectQuality(tuned.isEffectQualityHigh);
        QuorvaleSettings.SetTrackOffScreenUnits(tuned.trackOffScreenUnits);
        QuorvaleSettings.SetIsHighGraphicsMode(tuned.isHighGraphicsMode);
    }
}
