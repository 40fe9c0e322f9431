/*
 * Runs AssetCache over the names in the game's tables, so an entry without its picture or colour
 * fails here. The constructor loads tuning.json into Tuner, Keys lists the entries of a section,
 * and Missing collects the names for which a lookup gives null. The other tests cover the colours
 * of the two sides, unknown names, and skins, which depend on State.skins.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// Looks up assets by the names in the game's real tables.
public sealed class AssetCacheTests : CoreTest
{
    readonly string tables = Path.Combine(AppContext.BaseDirectory, "tables");

    public AssetCacheTests() => Tuner.Load(File.ReadAllText(Path.Combine(tables, "tuning.json")));

    static IEnumerable<string> Keys(string section) => Tuner.Section(section).Keys;

    /// <summary>
    /// Returns the names themselves, so that a failed Assert.Empty shows which pictures are
    /// missing.
    /// </summary>
    static string[] Missing(IEnumerable<string> names, Func<string, object?> find) => [.. names.Where(name => find(name) == null)];

    [Fact]
    public void Every_name_of_the_tables_has_its_picture()
    {
        // GetProfile has an optional parameter and cannot be passed as a method group, hence the
        // lambda.
        Assert.Empty(Missing(Keys("units"), name => AssetCache.GetProfile(name)));
        Assert.Empty(Missing(Keys("units"), AssetCache.GetMiniMapProfile));
        Assert.Empty(Missing(["baseprofile", "enemyCreep", "creepUpgraded", "enemyCreepUpgraded"], name => AssetCache.GetProfile(name)));
        // Items are looked up by their "prefab" value and not by their key.
        Assert.Empty(Missing(Keys("items").Select(item => Tuner.GetItemParameter(item, "prefab").Text!), AssetCache.GetInventory));
        Assert.Empty(Missing(Keys("legendSpells").Select(spell => "Legend_" + spell), AssetCache.GetSpellIcon));
        Assert.Empty(Missing(Keys("attributes"), AssetCache.GetAttributeIcon));
        Assert.Empty(Missing(Keys("attributes"), AssetCache.GetStatIcon));
        Assert.Empty(Missing(Keys("masteries"), AssetCache.GetMasteryIcon));
        Assert.Empty(Missing(Keys("stats"), AssetCache.GetStatIcon));
        // An unknown name gives white and not null, so white is what shows a missing colour.
        Assert.DoesNotContain(Keys("stats"), stat => AssetCache.GetStatIconColour(stat) == Color.White);
        Assert.DoesNotContain(Keys("masteries"), mastery => AssetCache.GetMasteryColour(mastery) == Color.White);
        // An unknown effect still gets an image, so Missing would find nothing here; the path
        // tells whether the effect has its own icon.
        Assert.All(Keys("effects"), effect => Assert.StartsWith("art/icons/effects/", AssetCache.GetStatusEffect(effect).Path));
        // The packs are in store.json, which the constructor does not load, so the file is read
        // here. They share one lookup with the icons of the currency table.
        var packs = Json.Parse(File.ReadAllText(Path.Combine(tables, "store.json")))["iaps"].Items.Select(pack => pack["id"].Text!);
        var coins = Tuner.Section("currency")["transactions"].Items.Select(pack => pack["icon"].Text!);
        Assert.Empty(Missing([.. packs, .. coins], AssetCache.GetInAppPurchaseIcon));
    }

    [Fact]
    public void The_bases_have_their_sides_colours_on_portraits()
    {
        string[] buildings = ["nexus", "baseprofile", "barracks"];
        // No side is given here, which means the player's own.
        Assert.All(buildings, name => Assert.EndsWith("-own.svg", AssetCache.GetProfile(name)!.Path));
        Assert.All(buildings, name => Assert.EndsWith("-enemy.svg", AssetCache.GetProfile(name, isOwn: false)!.Path));
    }

    [Fact]
    public void Every_spell_of_a_legend_has_its_icon()
    {
        // A unit is a legend if its "isChampion" is 1. The icon is named after legend and spell,
        // joined by an underscore.
        var legends = Keys("units").Where(unit => Tuner.GetUnitParameter(unit, "isChampion").Number == 1);
        var spells = legends.SelectMany(legend => Tuner.GetUnitParameter(legend, "spells").Items.Select(spell => $"{legend}_{spell.Text}"));
        Assert.Empty(Missing(spells, AssetCache.GetSpellIcon));
    }

    [Fact]
    public void An_unknown_name_gives_null_and_is_logged_once()
    {
        Assert.Null(AssetCache.GetInventory("spoon"));
        // The second lookup must stay silent: one Expect below stands for both.
        Assert.Null(AssetCache.GetInventory("spoon"));
        // A name that climbs out of the folder gives null and a log entry, like any unknown name.
        Assert.Null(AssetCache.GetProfile("../../secret"));
        Expect("spoon");
        Expect("secret");
        Expect("hiccups");
        // For an unknown effect the result is an image of size 100 and not null.
        Assert.Equal(new(100), AssetCache.GetStatusEffect("hiccups").Size);
        Assert.Equal(Color.White, AssetCache.GetStatIconColour("Health"));
    }

    [Fact]
    public void Legends_wear_their_skins()
    {
        var knight = new Champion { ChampionClass = "fighter", CurrentSkin = "black" };
        // The skin "black" cannot be resolved before State.skins is set, so the path is the class
        // alone. For another type than the legend's own it names the default skin.
        Assert.Equal("fighter", AssetCache.GetPathOfLegendPrefab(knight));
        Assert.Equal("other/default", AssetCache.GetPathOfLegendPrefab(knight, "other"));
        Assert.Null(AssetCache.GetLegendUIPrefab(knight)); // the skins are not known yet

        // The key is what a champion stores, the prefab is what the path needs: "black" leads to
        // "BlackKnight". The prefab of "gone" points out of the folder.
        State.skins.Set(new() { Skins = [new() { Key = "black", Prefab = "BlackKnight" }, new() { Key = "gone", Prefab = "../../x" }] });
        Assert.Equal("fighter/BlackKnight", AssetCache.GetPathOfLegendPrefab(knight));
        Assert.Equal("BlackKnight", AssetCache.GetLegendPrefab(knight)!.Find<Figure>()!.Skeleton.Skin);
        Assert.Equal("BlackKnight", SkinInMenu(knight));
        // Repeated lookups give the same object, so its users share it.
        Assert.Same(AssetCache.GetLegendUIPrefab(knight), AssetCache.GetLegendUIPrefab(knight));
        // The same champion with another skin must not get the earlier result. As the prefab of
        // "gone" cannot be used, the menu shows "Classic".
        knight.CurrentSkin = "gone";
        Assert.Equal("Classic", SkinInMenu(knight));
        Assert.Null(AssetCache.GetUnit("nobody"));
    }

    static string SkinInMenu(Champion legend) => AssetCache.GetLegendUIPrefab(legend)!.Find<FigureImage>()!.Skeleton.Skin;
}
