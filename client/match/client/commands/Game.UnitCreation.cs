// Creating a unit from a server command.
public sealed partial class Game
{
    // Returns null if the command names no prefab or an unknown one.
    Unit? CreateUnit(int id, Fields data)
    {
        // An ordinary update for an unknown id ends here. A "prefab" key that is present but holds
        // no text goes on to the resend request below.
        if (!data.Has("prefab"))
            return null;
        if (data.Text("prefab") is not { } prefab)
        {
            SFSManager.Send("o", new Fields(1).Put("id", id)); // asks the server to resend the whole unit
            return null;
        }
        // The class in the command wins, then the table entry for the prefab, and "creep" is the
        // last resort.
        string unitClass = data.Text("class") ?? Tuner.unitPrefabToUnitMap.GetValueOrDefault(prefab, "creep");
        // Tested before the model lookup and the clone, so a full battlefield costs no further
        // work.
        if (!HasRoomFor(unitClass))
            return null;
        if (FindModel(prefab, unitClass, data.Text("key")) is not { } model)
        {
            Log.ErrorOnce($"Unable to find prefab for: {prefab}");
            return null;
        }
        var made = model.Clone();
        var unit = made.Find<Unit>()!;
        // The id must be set before SetUp, which files the unit under it, and before Forget, which
        // removes it by the same id.
        unit.id = id;
        unit.prefab = prefab;
        unit.unitClass = unitClass;
        try
        {
            SetUp(unit, data);
            return unit;
        }
        catch
        {
            // SetUp may throw after the unit has entered the maps, so the entries and the clone
            // are both removed before the exception goes on to the caller.
            Forget(unit);
            made.DestroyNow();
            throw;
        }
    }

    // Legends wear the skin that their player chose.
    static SceneObject? FindModel(string prefab, string unitClass, string? key)
    {
        var legend = key == null ? null : legendProfiles.GetValueOrDefault(key);
        // A known profile decides the model; the prefab name then matters only for
        // "FighterUltimate".
        if (legend != null)
            return AssetCache.GetLegendPrefab(legend, prefab == "FighterUltimate" ? "fighterUltimate" : null);
        bool isLegend = UnitTemplates.IsLegend(unitClass);
        // PlantTurret takes the legend loader by its name, whatever its class.
        return isLegend || prefab == "PlantTurret" ? AssetCache.GetLegendPrefabBasic(prefab) : AssetCache.GetUnit(prefab);
    }

    void SetUp(Unit unit, Fields data)
    {
        float Tuned(string parameter) => Tuner.GetUnitParameter(unit.TunedClass, parameter).Number;

        // An unnamed unit is called after its prefab and id, for example PlantTurret7.
        unit.unitName = data.Text("name") ?? unit.prefab + unit.id;
        unit.side = data.Int("tm");
        // Needs the side assigned just above, because spectators own units by the side they watch.
        unit.isOwnedByUser = IsOwned(unit.side, data);
        // Tests "o" itself instead of isOwnedByUser, so that a spectated nexus does not become the
        // home base through IsOwned alone.
        if (unit.IsNexus() && data.Bool("o") && data.Has("x"))
            homeBasePosition = new(data.Point("x", "y"), 0);
        if (data.Has("cr"))
            unit.colliderRadius = data.Float("cr");
        unit.walkAnimationModifier = Tuned("walkAnimationModifier");
        unit.bodyRadius = Tuned("bodyRadius");
        unit.attackRange = Tuned("attackRange");
        // The tuned scale is a starting value; UpdateState replaces it afterwards if the command
        // carries a scale.
        unit.scale = Tuned("scale");
        unit.Owner.LocalScale = new(unit.scale);
        if (Tuned("isChampion") == 1)
        {
            unit.SetAsChampion();
            legends[unit.id] = unit;
        }
        if (data.Text("key") is { } key)
        {
            unit.championKey = key;
            unitsFromKey[key] = unit;
        }
        // The maps are filled before the spawning steps below; if one of those throws, CreateUnit
        // undoes this through Forget.
        units[unit.id] = unit;

        unit.Owner.Spawn();
        unit.InitSkeleton();
        if (data.Has("pk"))
            unit.SetParentUnit(data.Text("pk"));
        if (data.Has("modifier"))
        {
            // Any unit with a modifier counts as a tower for ProcessKill's map notification, while
            // InitTower runs only if it really is a Tower.
            towers[unit.id] = unit;
            (unit as Tower)?.InitTower(data.Text("modifier"));
        }
        // Set up only now, when side, ownership and champion status are known.
        unit.healthBar?.SetUpHealthBar();
        unit.MakeSelectable();
        Hud.instance?.miniMapProfiles?.InjectPossibleNewProfile(unit);
    }
}
