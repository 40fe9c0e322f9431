/*
 * Checks the phrases that SpellFacts builds from the tuning tables, for presence in two languages
 * and for exact wording in English. The constructor starts a fresh game before it loads the tables
 * from the test's output folder, so a change of balance there changes the expected figures here.
 */
namespace Tests;

public sealed class SpellFactTests : GameTest
{
    public SpellFactTests()
    {
        FreshGame.Start();
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
    }

    // A missing word would be logged, and fail the test.
    [Theory]
    [InlineData("English")]
    [InlineData("Polski")]
    public void Every_spell_says_what_it_does(string language)
    {
        Languages.Current = language;
        // A unit's "spells" holds only names; the spell itself lies in the unit's own table under
        // that name.
        var ofClasses = from unit in Tuner.Section("units").Items from spell in unit["spells"].Items select unit[spell.Text!];
        var silent = ofClasses.Concat(Tuner.Section("legendSpells").Items).Where(spell => !SpellFacts.AtStart(spell).Any());
        Assert.Empty(silent.Select(spell => spell["name"].Text));
        // The pattern wants a colon, a space and then some text, so a moment without an effect
        // fails.
        Assert.All(Tuner.Section("commanderSpells").Items.Select(SpellFacts.OfCommander), facts => Assert.Matches(@": \S", facts));
    }

    [Fact]
    public void A_commander_s_spell_begins_with_its_moment() =>
        Assert.Equal(
            "Two of your legends are badly hurt in one place: 5 × 5% health · Lasts 5 s",
            SpellFacts.OfCommander(Tuner.Section("commanderSpells")["healingRain"]).Replace('\u00A0', ' ')
        );

    [Theory]
    [InlineData("fighter", "valiantCharge", "Charges ahead|133 damage to all foes on the way|Pushes foes aside|Slows by 35% for 2 s")]
    [InlineData("healer", "guardianLight", "An ally: Shield against 218 damage for 4 s")]
    [InlineData("healer", "mendingCircle", "5 × 32 damage to all foes there|Allies: 5 × 62 health|Lasts 4 s")]
    [InlineData("treeEnt", "barkSkin", "Allies: +55 armour and magic armour for 6 s|+15 health a second for 6 s")]
    public void The_figures_come_from_the_tables(string legend, string spell, string facts) =>
        Assert.Equal(facts, string.Join('|', SpellFacts.AtStart(Tuner.Section("units")[legend][spell], legend)).Replace('\u00A0', ' '));
}
