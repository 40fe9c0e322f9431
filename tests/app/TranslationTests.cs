/*
 * Compares the translations with the words that players meet: literals found in the source code by
 * a pattern, fields of the content tables, and titles put together from several records. The
 * lookup of terms is read once per test object and shared by the checks. Most checks gather their
 * offenders and hand them to AssertNone, which reports all in one failure. Two tests go further
 * and check how translated numbers are written and whether names fit their cards.
 */
using System.Text.RegularExpressions;
using Quorvale.Api.Model;

namespace Tests;

public sealed partial class TranslationTests : GameTest
{
    // What is translated when it is shown, perhaps by a key of its own. A reason may follow a colon.
    [GeneratedRegex(
        """(?:(?:Refusal|DataFolderException|CertificateException|Localize|ShowMessage|Translated|Texts\.\w+|Buttons\.(?:Main|Second|Danger|Confirm))\(\s*|\b(?:sub)?title = )"((?:[^"\\]|\\.)*?)(?:: )?"(?:,\s*(?:keyOverride: )?"([^"]*)")?"""
    )]
    private static partial Regex Terms();

    // What is filled in when the text is shown: "{0}", or "{W}" for a key's letter.
    [GeneratedRegex(@"\{\w\}")]
    private static partial Regex Gap { get; }

    /// <summary>
    /// A lookup keeps terms that stand twice, so that they can be reported, and gives an empty
    /// sequence for an unknown term instead of throwing.
    /// </summary>
    readonly ILookup<string, Dictionary<string, string>> texts = Languages.ReadAll().ToLookup(entry => entry.Key, entry => entry.Value);

    [Fact]
    public void Every_term_stands_once_and_in_all_languages()
    {
        string[] codes = ["de", "es", "fr", "pt", "pl"];
        // Only the first entry of a term is examined; each further one is a fault in itself. "en"
        // may be present but is not demanded.
        var faults =
            from entries in texts
            let translations = entries.First()
            let missing = codes.Except(translations.Keys)
            let unknown = translations.Keys.Except([.. codes, "en"])
            let incomplete = translations.Where(text => !Gaps(text.Value).SequenceEqual(Gaps(entries.Key))).Select(text => text.Key)
            from fault in (string[])
                [
                    .. entries.Skip(1).Select(_ => "stands twice"),
                    .. missing.Select(code => "lacks " + code),
                    .. unknown.Select(code => "has the unknown language " + code),
                    .. incomplete.Select(code => "has other gaps in " + code),
                ]
            select $"\"{entries.Key}\" {fault}";
        AssertNone(faults);

        // Sorted, because a translation may reorder its gaps: "{1} of {0}" matches "{0} of {1}".
        // Their number still counts, so a gap used twice must be there twice.
        static IEnumerable<string> Gaps(string text) => Gap.Matches(text).Select(gap => gap.Value).Order();
    }

    [Fact]
    public void Every_term_that_players_read_is_translated()
    {
        // Group 2 is the key given after the text and goes before the text itself. A closing ": "
        // is not part of the term, so "No room: " is looked up as "No room". Unescape turns the
        // escapes of the source code into the characters that the key holds.
        var terms =
            from folder in new[] { "engine", "client", "server" }
            from file in Sources.Code(folder)
            where !file.Contains("devtools") // developers read English
            from match in Terms().Matches(File.ReadAllText(file))
            select Regex.Unescape(match.Groups[match.Groups[2].Success ? 2 : 1].Value);
        // A pattern or folder that matches nothing would otherwise let the test pass without
        // checking a word.
        Assert.NotEmpty(terms);
        // The pattern sees only literals that directly follow a call's bracket or a title, so
        // texts that come from members are added by hand.
        terms = terms.Concat([
            KnownRefusals.NotEnoughCoins,
            KnownRefusals.NotEnoughGems,
            KnownRefusals.TooManyLegends(Profile.MostLegends),
            KnownRefusals.TooManyLegends(Profile.MostLegendsOfMembers),
        ]);
        // Terms without a letter, such as "{0}", need no translation.
        AssertNone(terms.Where(term => term.Any(char.IsLetter) && !texts.Contains(term)).Distinct());
    }

    // What a player reads of every record in a section of the tables.
    [Theory]
    [InlineData("tuning", "attributes", "name", "description")]
    [InlineData("tuning", "buildings", "title", "description")]
    [InlineData("tuning", "commanderSpells", "title", "description", "announcement")]
    [InlineData("tuning", "effects", "name", "description")]
    [InlineData("tuning", "items", "name", "description", "category")]
    [InlineData("tuning", "legendSpells", "name", "description")]
    [InlineData("tuning", "masteries", "name", "description")]
    [InlineData("tuning", "stats", "name")]
    [InlineData("tuning", "units", "name")]
    [InlineData("emotes", "emotes", "name")]
    [InlineData("levels", "levels", "title", "description")]
    [InlineData("news", "news", "title", "content")]
    [InlineData("skins", "skins", "name")]
    [InlineData("store", "iaps", "name", "description")]
    public void The_words_of_the_tables_are_translated(string table, string section, params string[] fields)
    {
        var records = Table(table)[section].Items;
        Assert.NotEmpty(records);
        // Pairs every record with every field named in the case.
        AssertTranslated(records.SelectMany(record => fields.Select(field => record[field].Text!)));
    }

    [Fact]
    public void The_words_of_legends_gains_titles_and_packs_are_translated()
    {
        var tuning = Table("tuning");
        var legends = tuning["units"].Items.Where(unit => unit["isChampion"].Number == 1).ToList();
        AssertTranslated(legends.Select(legend => legend["description"].Text!));

        // A legend's "spells" holds keys, and each spell stands in the same legend under its key.
        var spells = legends.SelectMany(legend => legend["spells"].Items.Select(spell => legend[spell.Text!]));
        AssertTranslated(spells.SelectMany(spell => new[] { spell["name"].Text!, spell["description"].Text! }));

        // One gain per line, each a term of its own: "+10% attack speed\n+0.8 mana a second" gives
        // two.
        AssertTranslated(tuning["items"].Items.SelectMany(item => item["statsDescription"].Text!.Split('\n')));

        // The title is the level's name, a blank and the mastery's name, and is looked up as a
        // whole. Spells that require no mastery have no such title.
        AssertTranslated(
            from spell in tuning["legendSpells"].Items
            where spell.Has("requiredMastery")
            let level = tuning["masteryLevels"][spell["requiredMasteryLevel"].Text!]
            select $"{level["name"].Text} {tuning["masteries"][spell["requiredMastery"].Text!]["name"].Text}"
        );
        // The season is a single record with a title like the packs, so it is appended to them.
        var packs = tuning["currency"]["transactions"].Items.Append(Table("season")["season"]);
        AssertTranslated(packs.Select(pack => pack["title"].Text!));
    }

    [Fact]
    public void The_numbers_of_an_items_gains_keep_their_places()
    {
        FreshGame.Start();
        Languages.Current = "Deutsch";
        // The words are translated while the numbers stay in their lines, written the German way:
        // 0.8 becomes 0,8.
        var item = Json.Parse("""{"statsDescription": "+10% attack speed\n+0.8 mana a second"}""");
        Assert.Equal("+10% Angriffstempo\n+0,8 Mana je Sekunde", item.Effects());
    }

    // A second line would touch the picture.
    [Fact]
    public void The_names_of_items_fit_into_one_line_of_their_cards()
    {
        FreshGame.Start();
        // Size, weight and width come from a card that is really built, so the check follows
        // changes to its design.
        var label = ShopItemCard.CreateWide(0, "Dagger", null).FindAllBelow<Label>().Single(label => label.Text == "Dagger");
        var line = new TextBlock { Size = label.Size, Weight = label.Weight };
        // Reuses one text block: each new text is measured in the same type.
        bool Fits(string name)
        {
            line.Text = name;
            return line.Measured.X <= label.Owner.Place!.Size.X;
        }

        // Translations can be longer than the English name, so all of them are measured along with
        // it.
        var names = Table("tuning")["items"].Items.Select(item => item["name"].Text!).ToList();
        var all = names.Concat(names.SelectMany(name => texts[name]).SelectMany(translations => translations.Values));
        AssertNone(all.Where(name => !Fits(name)));
    }

    /// <summary>
    /// A text passes if it is a term itself or if the term that TableWords derives from it is
    /// known.
    /// </summary>
    void AssertTranslated(IEnumerable<string> words) =>
        AssertNone(words.Where(text => !texts.Contains(text) && !texts.Contains(TableWords.TermOf(text))));

    // Names all faults: an assertion on a text would cut it off.
    static void AssertNone(IEnumerable<string> faults)
    {
        string all = string.Join('\n', faults);
        Assert.True(all == "", all);
    }

    static Json Table(string name) => Json.Parse(File.ReadAllText(Sources.PathOf($"server/content/{name}.json")));
}
