using Quorvale.Api.Model;

// The running match as the game server tells it: who is there, whose side the player is on, what time it is. Nothing is decided here.
public sealed partial class Game : Component
{
    public enum STATE
    {
        WAITING_FOR_OPONENT,
        PLAY,
    }

    public static Game? instance;

    // What the player is in, or on the way into.
    public static Match? match;

    // Of the match's players, by user key.
    public static readonly Dictionary<string, Profile> userProfiles = [];

    // Of the match's legends, by legend key.
    public static readonly Dictionary<string, Champion> legendProfiles = [];

    // Models of the match's legends, by legend key. They are templates: no battlefield has them, and none of their steps ever ran.
    public static readonly Dictionary<string, Unit> legendPrefabsFromKey = [];

    // The one that the player plays with, and those of side 0 and side 1.
    public static Loadout? loadout,
        teamALoadout,
        teamBLoadout;

    public STATE state = STATE.WAITING_FOR_OPONENT;

    // Says whether a unit exists. The other tables may still name those that are gone.
    public readonly Dictionary<int, Unit> units = [];

    public readonly Dictionary<int, Unit> legends = [];
    public readonly Dictionary<int, Unit> towers = [];

    // By legend key.
    public readonly Dictionary<string, Unit> unitsFromKey = [];
    public readonly Dictionary<string, Unit> legendsOwnedByUser = [];

    public readonly Dictionary<int, Projectile> projectiles = [];

    // Kills, deaths and assists by legend key.
    public readonly Dictionary<string, InGameStatTracker> unitStats = [];

    // Which user steers a legend, by legend key.
    public readonly Dictionary<string, string> controlUnitMap = [];

    // 0 or 1, and -1 for who only watches.
    public int side = -1;

    // The match clock in seconds.
    public float time;

    public float gold;
    public Vector3 homeBasePosition;
    public bool isPaused;

    // The camera has taken up the player's first legend.
    public bool hasSelectedToFollowUnitAtStartOfGame;

    public bool IsReady() => state == STATE.PLAY;

    public static bool IsInTutorial() => match?.Level?.VersionedLevelId?.Contains("Tutorial") == true;

    // The first tutorial leads by the hand before it lets the player fight.
    public static bool IsInScriptedPartOfTutorial() =>
        match?.Level?.VersionedLevelId == "goblinTutorial1" && instance?.levelManager is GoblinLevel1 { hasScriptedTutorialEnded: false };
}
