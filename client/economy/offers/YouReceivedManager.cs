using Quorvale.Api.Model;

// Welcomes new legends to the town, one after the other, while the view follows them.
public sealed class YouReceivedManager : Component
{
    // Real seconds.
    const float TimeToShow = 4,
        TimeToZoomOut = 1;

    static readonly List<Champion> queue = [];

    Champion? currentlyShowing;
    TownUnit? townUnit;
    float timeStartingShowing;

    // Also while there is no town.
    public static void ReceiveLegend(Champion legend) => queue.Add(legend);

    protected override void LateStep()
    {
        if (currentlyShowing == null && queue.Count > 0)
            StartShowing();
        if (currentlyShowing == null || TownCameraController.instance is not { } view)
            return;
        float time = Time.Real - timeStartingShowing;
        if (time > TimeToShow)
            view.SetTargetScreenWidthForCamera(view.screenWidthInGameUnits, 0.08f);
        if (townUnit.Exists())
            view.FollowLegend(townUnit);
        if (time > TimeToShow + TimeToZoomOut)
            currentlyShowing = null;
    }

    void StartShowing()
    {
        var legend = currentlyShowing = queue[0];
        queue.RemoveAt(0);
        timeStartingShowing = Time.Real;
        townUnit = TownUnits.instance?.townUnits.Find(walker => walker.champion.Key == legend.Key);
        SoundManager.PlaySoundInterface("LevelingUpTraining", 128, SoundManager.MIXER_GROUP.DEFAULT, 1, false);
        string welcome = $"{Localization.Localize("Welcome")} {Texts.Verbatim(legend.Name)}";
        PopUpMessage.ShowMessage(welcome, AssetCache.GetProfile(legend.ChampionClass), timeToShow: TimeToShow);
        TownCameraController.instance?.SetTargetScreenWidthForCamera(10, 0.05f);
    }
}
