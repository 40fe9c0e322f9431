// Picks the region in which the player looks for matches.
sealed class RegionPicker : Component
{
    sealed record Region(string title, string googleCloudId);

    /// <summary>
    /// The dropdown lists these in the same order, and Select uses the chosen number as an index
    /// here, so both must stay aligned.
    /// </summary>
    static readonly Region[] regions = [new("Local", "local"), new("Europe", "europe"), new("America", "america"), new("Asia", "asia")];

    public required DropDown dropdown;

    public static SceneObject Create()
    {
        var panel = Controls.DropDown(Place.Center(240, 48), Select);
        panel.Add(new RegionPicker { dropdown = panel.Find<DropDown>()! });
        return panel;
    }

    protected override void Activated() => Setup();

    void Setup()
    {
        // Setup runs at each activation; without clearing, the regions would be listed again and
        // numbers beyond the array could be chosen.
        dropdown.Options.Clear();
        dropdown.Options.AddRange(regions.Select(region => new DropDownOption(Localization.Localize(region.title))));
        // A missing profile or unknown zone gives -1, which Math.Max turns into 0, so the dropdown
        // shows the first region, "Local".
        int known = Array.FindLastIndex(regions, region => region.googleCloudId == State.profile.t?.Zone);
        dropdown.SetQuietly(Math.Max(0, known));
    }

    static void Select(int number)
    {
        SoundManager.PlaySoundInterface("serverlist-select", mixerGroup: SoundManager.MIXER_GROUP.UI, volume: 0.6f);
        UserApi.SetZone(
            regions[number].googleCloudId,
            profile =>
            {
                Log.Info($"Select region: {profile?.Zone}");
                State.profile.Update(true);
            }
        );
    }
}
