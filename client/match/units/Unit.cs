// A unit on the battlefield: a legend, creep, monster or building. It holds the server's last known state, moves smoothly to the
// server's positions, and sends the player's orders.
public partial class Unit : Component
{
    // Assigned by the server.
    public int id;

    // 0 or 1; monsters have none.
    public int side = -1;

    // Its entry in the tuning tables' "units", and its template there.
    public string? unitClass;
    public string? prefab;

    public string? unitSkin;

    public string? unitName;

    // Empty on all but legends.
    public string championKey = "";

    public bool isChampion;

    // On the player's side, or on the side being spectated.
    public bool isOwnedByUser;

    public bool isDead;

    // The server sends it even though the player's side has no vision of it.
    public bool IsAlwaysVisibleButCurrentlyInFogOfWar { get; set; }

    // Has a card among the player's legends.
    public bool shouldShowPortrait = true;

    public SceneObject? unitSelectCanvas;
    public HealthBar? healthBar;
    public TargetingDisplay? targetingDisplay;
    public ShadowManager? shadow;
    public AssetCacheUnit? assetCache;

    // Its class in the tuning tables. Goblins, for example, count as creeps but have their own numbers.
    public string TunedClass =>
        prefab != null && Tuner.unitPrefabToUnitMap.TryGetValue(prefab, out var tuned) ? tuned : unitClass ?? "creep";

    public void SetAsChampion() => isChampion = true;

    public void SetDictionaryIdentifiers(string newSkin, string? championClass) => (unitSkin, unitClass) = (newSkin, championClass);

    public bool IsMinion() =>
        unitClass == "creepBig" || Is("creep", "creepMelee", "creepRanged", "creepMeleeUpgraded", "creepRangedUpgraded");

    public bool IsJungleMinion() => Is("creepJungle", "riverMonster", "smallFrog", "frog", "monsterMinion", "slug");

    public bool IsNexus() => Is("nexus");

    public bool IsTower() => Is("tower", "goblinTower");

    public bool HasMiniMapProfile() => isChampion || IsTower() || IsNexus();

    // False for kinds that neither blows nor spells hurt, so that no aim is wasted on them.
    public virtual bool CanBeHarmed => true;

    bool Is(params ReadOnlySpan<string> classes)
    {
        foreach (string one in classes)
            if (one.Equals(unitClass, StringComparison.OrdinalIgnoreCase))
                return true;
        return false;
    }

    // `key` is that of the legend that summoned this unit.
    public virtual void SetParentUnit(string? key) { }

    public virtual void CustomServerCommand(Fields data) { }

    // `function` is the server's name for the command.
    public virtual void CustomServerCommand(string function) => Log.WarnOnce($"{unitClass} cannot \"{function}\"");

    public virtual void TownUnitInit() { }

    public virtual void TownUnitUpdate() { }
}
