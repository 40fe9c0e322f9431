// One unit of the game server on the battlefield: a legend, a creep, a monster, a tower. It holds what the server last said, moves
// smoothly to where the server wants it, and sends the player's orders.
public partial class Unit : Component
{
    // The server's.
    public int id;

    // 0 or 1; monsters have none.
    public int side = -1;

    // Its entry in the tuning tables' "units", and its template there.
    public string? unitClass;
    public string? prefab;

    public string? unitName;

    // Empty on all but legends.
    public string championKey = "";

    public bool isChampion;

    // Of the player's side, or of the side that a spectator sees.
    public bool isOwnedByUser;

    public bool isDead;

    // The server shows it, though the player's side does not see it.
    public bool IsAlwaysVisibleButCurrentlyInFogOfWar { get; set; }

    // Has a card among the player's legends.
    public bool shouldShowPortrait = true;

    public SceneObject? unitSelectCanvas;
    public HealthBar? healthBar;
    public TargetingDisplay? targetingDisplay;
    public ShadowManager? shadow;
    public AssetCacheUnit? assetCache;

    // What the tuning tables know it as. Goblins, for one, march as creeps but have numbers of their own.
    public string TunedClass =>
        prefab != null && Tuner.unitPrefabToUnitMap.TryGetValue(prefab, out var tuned) ? tuned : unitClass ?? "creep";

    public void SetAsChampion() => isChampion = true;

    public bool IsMinion() => Is("creep", "creepMelee", "creepRanged", "creepBig", "creepMeleeUpgraded", "creepRangedUpgraded");

    public bool IsJungleMinion() => Is("creepJungle", "riverMonster", "smallFrog", "frog", "monsterMinion", "slug");

    public bool IsNexus() => Is("nexus");

    public bool IsTower() => Is("tower", "goblinTower");

    public bool HasMiniMapProfile() => isChampion || IsTower() || IsNexus();

    bool Is(params ReadOnlySpan<string> classes)
    {
        foreach (string one in classes)
            if (one.Equals(unitClass, StringComparison.OrdinalIgnoreCase))
                return true;
        return false;
    }

    // The legend that has made it.
    public virtual void SetParentUnit(string? key) { }

    public virtual void CustomServerCommand(Fields data) { }

    // By the name that the server has for it.
    public virtual void CustomServerCommand(string function) => Log.WarnOnce($"{unitClass} cannot \"{function}\"");

    public virtual void TownUnitInit() { }

    public virtual void TownUnitUpdate() { }
}
