// The client's mirror of the running match: units, the player's side, the clock. All decisions are the server's.
public sealed partial class Game : SingleComponent<Game>
{
    public enum STATE
    {
        WAITING_FOR_OPONENT,
        PLAY,
    }

    // The match being played or joined.
    public static Match? match;

    // The match's players, by user key.
    public static readonly Dictionary<string, Profile> userProfiles = [];

    // The match's legends, by legend key.
    public static readonly Dictionary<string, Champion> legendProfiles = [];

    // Models of the match's legends, by legend key. These are templates: they are never spawned and never run.
    public static readonly Dictionary<string, Unit> legendPrefabsFromKey = [];

    // The player's own loadout, and those of side 0 and side 1.
    public static Loadout? loadout,
        teamALoadout,
        teamBLoadout;

    public STATE state = STATE.WAITING_FOR_OPONENT;

    // The authority on which units exist. The other tables may still hold destroyed ones.
    public readonly Dictionary<int, Unit> units = [];

    public readonly Dictionary<int, Unit> legends = [];
    public readonly Dictionary<int, Unit> towers = [];

    // By legend key.
    public readonly Dictionary<string, Unit> unitsFromKey = [];
    public readonly Dictionary<string, Unit> legendsOwnedByUser = [];

    public readonly Dictionary<int, Projectile> projectiles = [];

    // Kills, deaths and assists by legend key.
    public readonly Dictionary<string, InGameStatTracker> unitStats = [];

    // User key of each legend's controller, by legend key.
    public readonly Dictionary<string, string> controlUnitMap = [];

    // 0 or 1; -1 for a spectator.
    public int side = -1;

    // The match clock in seconds.
    public float time;

    public float gold;
    public Vector3 homeBasePosition;
    public bool isPaused;

    // Whether the camera has been pointed at the player's first legend.
    public bool hasSelectedToFollowUnitAtStartOfGame;

    public bool IsReady() => state == STATE.PLAY;

    public static bool IsInTutorial() => match?.Level?.VersionedLevelId?.Contains("Tutorial") == true;

    // The first tutorial starts with a scripted part before the player may fight freely.
    public static bool IsInScriptedPartOfTutorial() =>
        match?.Level?.VersionedLevelId == "goblinTutorial1"
        && instance?.levelManager is GoblinLevel1 level
        && !level.HasScriptedTutorialEnded();
}
