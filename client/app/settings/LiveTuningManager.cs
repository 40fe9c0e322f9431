using System.Text.Json;

// Applies the first-run settings of the player's segment, once per installation, so later choices are not overwritten.
public sealed class LiveTuningManager : Component
{
    // Outlives the account, as the settings do.
    static readonly string HasBeenTuned = Preferences.Share("hasBeenLiveTuned");

    protected override void FirstStep() => RemoteSettings.AskForLiveTuning(GotSettings);

    // Players who belong to no segment get the baseline.
    public static void GotSettings(string settingsJson, bool isBaseline, string segmentName)
    {
        if (Preferences.GetInt(HasBeenTuned) != 0 || isBaseline)
            return;
        if (Read(settingsJson) is not { } tuned)
            return;
        Log.Info($"got new settings: {segmentName} {tuned}");
        Preferences.Set(HasBeenTuned, 1);
        QuorvaleSettings.SetIsEffectQuality(tuned.isEffectQualityHigh);
        QuorvaleSettings.SetTrackOffScreenUnits(tuned.trackOffScreenUnits);
        QuorvaleSettings.SetIsHighGraphicsMode(tuned.isHighGraphicsMode);
    }

    static QuorvaleLiveTuningSettings? Read(string settingsJson)
    {
        try
        {
            return JsonSerializer.Deserialize<QuorvaleLiveTuningSettings>(settingsJson) ?? new();
        }
        catch (JsonException error)
        {
            Log.Warning($"The first-run settings are left out: {error.Message}");
            return null;
        }
    }
}
