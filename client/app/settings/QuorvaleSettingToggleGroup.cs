using static QuorvaleSettings;

// The settings that spare a slow device or connection, side by side for developers.
public sealed class QuorvaleSettingToggleGroup : Component
{
    Toggle[] toggles = [];

    public static SceneObject Create(Place place) =>
        new("Toggles", place)
        {
            new QuorvaleSettingToggleGroup(),
            new Column { Spacing = 8 },
            Row("Track off screen units", SetTrackOffScreenUnits),
            Row("Use HQ Effects", SetIsEffectQuality),
            Row("Use HQ Textures", SetIsHighGraphicsMode),
        };

    static SceneObject Row(string term, Action<bool> changed) =>
        Lists.Row(term, 52, Controls.CheckBox(Place.Left(14, 1, 36, 36), changed), Texts.Name(term, Place.Fill(62, 0, 16, 3)));

    protected override void Created() => toggles = [.. Owner.FindAllBelow<Toggle>(withInactive: true)];

    // Follows the graphics page, which changes the same settings.
    protected override void Step()
    {
        toggles[0].SetQuietly(TrackOffScreenUnits());
        toggles[1].SetQuietly(IsEffectQualityHigh());
        toggles[2].SetQuietly(IsHighGraphicsMode());
    }
}
