/*
 * Loads JSON tables, character rigs and the town plan from the test's output folder and compares
 * the names in them with each other and with the files that exist. Need and Picture don't fail at
 * once but collect what is absent in missing, so that one run shows all gaps. A test that calls
 * them therefore has to end with Assert.Empty(missing), or the gaps go unnoticed.
 */
namespace Tests;

// Checks that the server's tables and the client's art, which are maintained separately, match.
public class PictureTests
{
    static readonly string art = Path.Combine(AppContext.BaseDirectory, "content", "art");

    /// <summary>
    /// The test framework makes a new object for each test, so this starts empty every time.
    /// </summary>
    readonly List<string> missing = [];
    readonly Json tuning = Table("tuning");

    [Fact]
    public void The_tables_have_what_the_client_asks_for_by_name()
    {
        // Only buildings with attributes are meant to be training houses; the others are left out
        // of the comparison.
        var houses = tuning["buildings"].Keys.Where(building => tuning["buildings"][building].Has("attributes"));
        Assert.Equal(Keeper.TrainingHouses.Order(), houses.Order());
        Assert.Contains(InAppPurchaseManager.MembershipId, Table("store")["products"].Keys);
    }

    [Fact]
    public void Everything_that_the_tables_name_is_drawn()
    {
        foreach (string unit in tuning["units"].Keys.Where(unit => tuning["units"][unit]["isChampion"].Number == 1))
            CheckSpells(unit, tuning["units"][unit]);
        foreach (var item in tuning["items"].Items)
            Picture("icons/items/" + item["prefab"].Text);
        (string Section, string Path)[] named =
        [
            ("effects", "icons/effects/"),
            ("legendSpells", "icons/spells/legend_"),
            ("commanderSpells", "icons/spells/commander_"),
            ("attributes", "icons/attributes/attribute_"),
            ("masteries", "icons/attributes/mastery_"),
            ("stats", "icons/attributes/stat_"),
        ];
        // The file name is the prefix and the key together: a key "x" in stats needs
        // icons/attributes/stat_x.svg.
        foreach (var (section, path) in named)
            tuning[section].Keys.ToList().ForEach(key => Picture(path + key));
        // An exchange names its icon itself, while a product's picture is found by the product's
        // own key.
        foreach (var exchange in tuning["currency"]["transactions"].Items)
            Picture("stage/store/" + exchange["icon"].Text);
        foreach (string product in Table("store")["products"].Keys)
            Picture("stage/store/" + product);
        Assert.Empty(missing);
    }

    [Fact]
    public void Every_look_and_every_house_is_both_drawn_and_listed()
    {
        var listed = Table("skins")["skins"].Items.Select(skin => $"{skin["unit"].Text} {skin["prefab"].Text}");
        var drawn =
            from unit in tuning["units"].Keys
            where tuning["units"][unit]["isChampion"].Number == 1
            from skin in Rig(unit)["skins"].Items.Skip(1) // the first is the figure's own look
            select $"{unit} {skin["name"].Text}";
        // Compares in both directions: a look that is drawn but not listed fails as well as the
        // reverse, and so does one that is listed twice.
        Assert.Equal(drawn.Order(), listed.Order());
        var houses = Read("town/town.json")["buildings"].Items.Select(building => building["name"].Text);
        Assert.Equal(houses.Order(), tuning["buildings"].Keys.Order());

        // An emote plays a loop from the rig of its unit, so the name has to exist in that very
        // rig.
        foreach (var emote in Table("emotes")["emotes"].Items)
            Need(Rig(emote["unit"].Text!)["animations"].Has(emote["animationLoop"].Text!), "animation of " + emote["key"].Text);
        Assert.Empty(missing);
    }

    static Json Table(string name) => Json.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", name + ".json")));

    static Json Read(string path) => Json.Parse(File.ReadAllText(Path.Combine(art, path)));

    static Json Rig(string figure) => Read($"characters/{figure}/rig.json");

    void Need(bool isThere, string what)
    {
        if (!isThere)
            missing.Add(what);
    }

    /// <summary>
    /// Takes the path below the art folder without its ending, and that is also how a gap is
    /// reported.
    /// </summary>
    void Picture(string path) => Need(File.Exists(Path.Combine(art, path + ".svg")), path);

    void CheckSpells(string legend, Json unit)
    {
        var animations = Rig(legend)["animations"];
        // A spell's name is used twice: for its icon, and as a key of the unit itself, where the
        // spell's animation is found.
        foreach (string? name in unit["spells"].Items.Select(spell => spell.Text))
        {
            Picture($"icons/spells/{legend}_{name}");
            Need(animations.Has(unit[name!]["animation"].Text!), $"animation of {legend}.{name}");
        }
    }
}
