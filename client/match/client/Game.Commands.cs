// The handler of each server command; commands/format.md explains them. Only developers' tools read "lineUpdate".
public sealed partial class Game
{
    /// <summary>
    /// Keys are the command names exactly as the server sends them, compared case-sensitively.
    /// ProcessCommand silently drops a name that has no entry here, so a misspelt key shows up only
    /// as a command that does nothing. `moments` repeats some of these names, so a renamed command
    /// has to change in both places.
    /// </summary>
    internal readonly Dictionary<string, Action<Fields>> commands;

    /// <summary>
    /// Filled in the constructor because the handlers are instance methods, which a field
    /// initializer cannot refer to. The index syntax overwrites: a name listed twice keeps its last
    /// handler and raises no error. "ag" leads back into this table, since its handler passes every
    /// bundled command to ProcessCommand.
    /// </summary>
    public Game() =>
        commands = new()
        {
            ["a"] = ProcessAttack,
            ["ag"] = UnWrapAggregatedCommand,
            ["analytics"] = ProcessAnalytics,
            ["bi"] = ProcessBuyItemAnimation,
            ["boughtItem"] = ProcessBoughtItem,
            ["c"] = IfEffectsAreOn(ProcessGoldForCreepKill),
            ["cf"] = ProcessCameraFocusForSpectators,
            ["chat"] = ProcessChat,
            ["cheer"] = ProcessCheer,
            ["control"] = ProcessControl,
            ["controlEnd"] = EndControl,
            ["controlStart"] = StartControl,
            ["cue"] = ProcessCustomUnitEffect,
            ["customUnitCommand"] = ProcessCustomUnitCommand,
            ["d"] = ProcessDestroyMove,
            ["debugText"] = ProcessDebugText,
            ["decal"] = NewDecal,
            ["dp"] = ProcessDestroyProjectileMove,
            ["e"] = IfEffectsAreOn(ProcessEffect),
            ["effects"] = ProcessStatusEffects,
            ["end"] = End,
            ["failedPurchase"] = ProcessPurchaseFailure,
            ["focus"] = ProcessFocus,
            ["focusCamera"] = ProcessFocusCamera,
            ["FSCancel"] = CancelCast,
            ["g"] = ProcessTeamUpdate,
            ["goldToCollect"] = ProcessGoldToCollect,
            ["i"] = ProcessInventory,
            ["interface"] = ProcessInterface,
            ["kda"] = ProcessKDA,
            ["kill"] = ProcessKill,
            ["l"] = IfEffectsAreOn(ProcessLevelUp),
            ["levelCommand"] = ProcessLevelCommand,
            ["levelMessage"] = ProcessLevelMessage,
            ["lm"] = ProcessLittleMessage,
            ["lockToLegend"] = ProcessLockToLegend,
            ["m"] = ProcessMiniMapUpdate,
            ["message"] = ProcessMessage,
            ["ms"] = ProcessMusicChange,
            ["nlm"] = ProcessNewLandmark,
            ["ob"] = ProcessObjective,
            ["p"] = IfEffectsAreOn(ProcessProjectileMove),
            ["path"] = ProcessPath,
            ["pause"] = Pause,
            ["pi"] = ProcessPickUpItemAnimation,
            ["ping"] = NewTeammatePing,
            ["respawn"] = ProcessRespawn,
            ["s"] = ProcessStatsUpdate,
            ["scrnFX"] = ProcessScreenEffect,
            ["sound"] = ProcessSound,
            ["spR"] = ReintroduceSpellData,
            ["start"] = Start,
            ["storyMessage"] = ProcessStoryMessage,
            ["t"] = ProcessTimeUpdate,
            ["target"] = ProcessTarget,
            ["tick"] = IfEffectsAreOn(ProcessHealthTick),
            ["u"] = ProcessMove,
            ["ue"] = IfEffectsAreOn(ProcessUnitEffect),
            ["unpause"] = UnPause,
            ["up"] = IfEffectsAreOn(ProcessUnitProjectileMove),
            ["use"] = ProcessUnitSoundEffect,
            ["v"] = ProcessSpectators,
            ["w"] = ProcessWalkStateUpdate,
        };

    // Developers can switch combat effects off.
    static bool AreEffectsOn => !QuorvaleSettings.IsDevModeAccess() || DevSettingsMenu.effectsEnabled;

    /// <summary>
    /// Wrapping happens once, when the match object is built, but the returned handler asks
    /// AreEffectsOn at each command. A switch in the developer menu therefore takes effect with the
    /// next command; a test outside the lambda would freeze the choice for the whole match.
    /// </summary>
    static Action<Fields> IfEffectsAreOn(Action<Fields> process) =>
        data =>
        {
            // A command skipped here is gone, not queued, though the statistics have already
            // counted it. Without developer access the test is true whatever `effectsEnabled`
            // holds.
            if (AreEffectsOn)
                process(data);
        };
}
