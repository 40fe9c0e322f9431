/// Gives a fresh installation the settings that its share of the players is to start with. After that the player's own choices hold.
public sealed class LiveTuningManager : Component
{
    const string HasBeenTuned = "hasBeenLiveTuned";

    protected override void FirstStep()
    {
        var tuned = RemoteSettings.LiveTuning;
        if (!tuned.Exists || Preferences.GetInt(HasBeenTuned) != 0)
            return;
        Preferences.Set(HasBeenTuned, 1);
        QuorvaleSettings.SetIsEffectQuality(IsOn("isEffectQualityHigh", otherwise: true));
        QuorvaleSettings.SetTrackOffScreenUnits(IsOn("trackOffScreenUnits", otherwise: false));
        QuorvaleSettings.SetIsHighGraphicsMode(IsOn("isHighGraphicsMode", otherwise: true));

        bool IsOn(string key, bool otherwise) => tuned.Has(key) ? tuned[key].IsTrue : otherwise;
    }
}
