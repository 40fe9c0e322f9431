// A level's script on the client, and the one of levels without their own. It reports what the player does in the interface,
// and now and then gives a tip.
public partial class LevelManager : Component
{
    // Real time at which each message was last sent.
    static readonly Dictionary<string, float> lastTimeLevelMessageSent = [];

    // The level's own sounds, which story messages prefer.
    public AssetCacheStaticAudioClipList? assetCache;

    // Whether the player steers the middle legend from the start, instead of only watching it.
    public bool steersAtTheStartOfMatch;

    bool hasFocusedOnAUnitAtTheStartOfMatch;

    // The legend that the player controlled last, and the game time at which that was.
    Unit? lastUnitControlled;
    float timeLastControlled;

    // Whether gameplay tips may be shown.
    public virtual bool AreTipsEnabled() => true;

    // Carries out a "levelCommand" of the server.
    public virtual void ProcessCommand(Fields data) { }

    public static void LoadLevel(Level? level)
    {
        Log.Debug("Load level");
        if (level == null || !Game.instance.Exists())
            return;
        Log.Debug($"Level loaded is: {Capitalize(level.VersionedLevelId)}");
        Game.instance.levelManager = LevelTemplates.Create(Capitalize(level.VersionedLevelId)).Spawn().Find<LevelManager>();
    }

    public static string Capitalize(string? s) => string.IsNullOrEmpty(s) ? "" : char.ToUpperInvariant(s[0]) + s[1..];

    // Tells the server's script what the player has done. `throttleEvery` is the least time between two such messages in seconds.
    public static void SendLevelMessage(string message, float throttleEvery) => SendLevelMessage(message, null, throttleEvery);

    public static void SendLevelMessage(string message, int id, float throttleEvery) =>
        SendLevelMessage(message, new Fields(2).Put("id", id), throttleEvery);

    public static void SendLevelMessage(string message, Fields? data, float throttleEvery)
    {
        if (throttleEvery > 0 && lastTimeLevelMessageSent.TryGetValue(message, out float last) && Time.Real - last <= throttleEvery)
            return;
        SFSManager.Send("level", (data ?? new(1)).Put("m", message));
        lastTimeLevelMessageSent[message] = Time.Real;
    }

    protected override void FirstStep() => LoadTips();

    protected override void Step()
    {
        if (UserInterface.instance is not { } player)
            return;
        if (player.controlUnit is { } steered)
            (lastUnitControlled, timeLastControlled) = (steered, Time.Now);
        TipsUpdate();
        if (!hasFocusedOnAUnitAtTheStartOfMatch && !Game.IsSpectating() && Game.loadout != null)
            FocusOnMiddleLegend(player, Game.loadout);
    }

    void FocusOnMiddleLegend(UserInterface player, Loadout loadout)
    {
        if (!Game.instance!.legendsOwnedByUser.TryGetValue(loadout.Mid ?? "", out var legend) || !legend.Exists())
            return;
        player.SelectUnit(legend, justFollow: true, forceControlToEnd: true);
        if (steersAtTheStartOfMatch)
            player.ControlUnit(legend);
        hasFocusedOnAUnitAtTheStartOfMatch = true;
    }

    protected static void SwitchFog(bool isOn) => FogOfWar.instance?.Owner.Active = isOn;

    protected static void ShowRightPanel(bool isShown) => Hud.instance?.rightHudPanel?.Active = isShown;
}
