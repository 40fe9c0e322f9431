/*
 * Checks the library's list of categories, its entry pages and its spell cards, mostly against a
 * small table. Most tests load the tables before they enter the town; the first opens the library
 * without them and has it fill later. Lines gives the titles of the visible entries in order, so
 * comparing it shows which category is open.
 */
using Quorvale;

namespace Tests;

public sealed class LibraryTests : TownVisit
{
    /// <summary>
    /// Of the four units only blueNinja gets into the list; giant stays out even with isHidden set
    /// to false. The doubled backslashes survive the JSON reader as escapes within the text, which
    /// the library has to resolve itself.
    /// </summary>
    const string Tables = """
        {
          "units": {
            "blueNinja": {"name": "Ninja", "isChampion": 1, "prefab": "blueNinja", "spells": ["throwingStar"],
              "throwingStar": {"name": "Star", "level1": {"manaCost": 34.6, "cooldown": 7.5}}},
            "ogre": {"name": "Unreleased", "isChampion": 1, "isReleased": false},
            "giant": {"name": "Hidden", "isChampion": 1, "isHidden": false},
            "tower": {"name": "Tower"}
          },
          "items": {"dagger": {"name": "Dagger", "prefab": "dagger", "cost": 300, "description": "One\\ntwo \\q", "statsDescription": "\\u002B1"}},
          "legendSpells": {"haste": {"name": "Haste", "manaCost": 40, "cooldown": 30}}
        }
        """;

    static LibraryMenu Library => LibraryMenu.instance!;

    static IEnumerable<string> Lines => Library.Owner.FindAllBelow<LibraryEntryPickCard>().Select(line => line.titleText.Text);

    void Open()
    {
        Library.ShowMenu();
        Host.Run(0.5f);
    }

    [Fact]
    public void Opened_before_the_tables_it_fills_when_they_come()
    {
        Enter();
        // Makes the library take the tables for missing, whatever was loaded before.
        Tuner.isLoaded = false;
        Open();
        Assert.Empty(Lines);

        Tuner.Load(Tables);
        // The value stays the same; setting it is what announces the tables to the open library.
        State.tuner.Set(State.tuner.t);
        Host.Frame();
        Assert.Equal(["LEGENDS", "NINJA", "ITEMS", "LEGEND SPELLS", "MASTERIES", "ATTRIBUTES"], Lines);
        var spell = Assert.Single(Library.spellCards.Shown);
        // Mana is rounded to a whole number, 34.6 to 35, while the cooldown keeps its decimal.
        Assert.Equal(("35", "7.5s"), (spell.manaText.Text, spell.cooldownText.Text));
    }

    [Theory]
    [MemberData(nameof(EveryLanguage.Names), MemberType = typeof(EveryLanguage))]
    public void A_legends_spells_fit_on_their_page(string language)
    {
        Languages.Current = language;
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
        Enter();
        Open();
        foreach (string legend in Tuner.Section("units").Keys.Where(unit => Tuner.GetUnitParameter(unit, "isChampion").Number == 1))
        {
            Library.ShowLegendEntry(legend, show: true);
            Host.Run(0.1f);
            // The heights of all shown cards and two large spaces have to fit into the panel. The
            // legend's key is the failure message, as one test goes through all of them.
            float height = Library.spellCards.Shown.Sum(card => card.Owner.Size.Y) + 2 * Space.Large;
            Assert.True(height < Library.spellCards.Element.Size.Y, legend);
        }
    }

    [Fact]
    public void One_category_is_open_and_one_entry_is_picked_at_a_time()
    {
        Tuner.Load(Tables);
        Enter();
        Open();
        Host.Press("ITEMS");
        Host.Press("Dagger");
        Assert.DoesNotContain("NINJA", Lines);
        Assert.Equal("+1\n\nOne\ntwo q", Library.descriptionText.Text);
        Assert.Empty(Library.spellCards.Shown);

        Host.Press("LEGEND SPELLS");
        Host.Press("Haste");
        // Inactive lines are searched too, so a dagger still picked inside its closed category
        // would be found.
        var picked = Library.Owner.FindAllBelow<LibraryEntryPickCard>(withInactive: true).Where(line => line.isSelected);
        Assert.Equal(["LEGEND SPELLS", "HASTE"], picked.Select(line => line.titleText.Text));
        Assert.False(Library.costPanel.Active || Library.titleFrame.Active || Library.spellCards.Shown.Single().requiresText.Owner.Active);
    }

    [Fact]
    public void A_class_without_an_entry_opens_nothing()
    {
        Tuner.Load(Tables);
        Enter();
        // The table has ogre, but the list leaves it out, so asking for it directly brings a
        // message and no page.
        Library.ShowLegendEntry("ogre", show: true);
        Assert.Equal((false, "Library not yet loaded"), (Library.IsShowing(), MessagePrompt.instance!.text.Text));
    }
}
