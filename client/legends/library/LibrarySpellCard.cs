/*
 * Shows one spell on the library's right page, either one of a legend's own or a legend spell.
 * Create builds the card with empty labels and hands them to the component. InitSpell or
 * InitLegendSpell then looks up the record in the tuning tables, and both use Show for what the
 * two kinds share. Each of them also sets the separator and the requirement line, so a card that
 * is filled again keeps neither from its last spell.
 */
using System.Globalization;

// A spell on the library's right page.
sealed class LibrarySpellCard : Component
{
    static readonly Color manaInk = "#1F6FD0",
        manaGround = "#DCE9E4",
        cooldownGround = "#FAE3BC",
        requirementInk = "#B8353F";

    public required Image spellImage;
    public required Label titleText,
        factsText,
        descriptionText,
        manaText,
        cooldownText,
        requiresText;
    public required SceneObject separator;

    public static SceneObject Create()
    {
        var picture = new SceneObject("Picture", Place.Center(0, 2, 48, 48)) { new Image { KeepsAspect = true } };
        var title = Texts.Heading("", Place.Center(0, 30), color: Palette.OnCream, size: 23).Wide();
        var facts = Texts.Paragraph("", color: Palette.OnCream, size: 14);
        var description = Texts.Paragraph("", color: Palette.SecondOnCream, size: 14);
        var mana = Chip("mana", manaGround, manaInk);
        var cooldown = Chip("clock", cooldownGround, Palette.OnCream);
        var requires = Texts.Name("", Place.Center(0, 24), color: requirementInk).Wide();
        // The columns take their height from what they hold, so the card grows with its texts.
        // Facts or a description without words are switched off by Write and leave no gap.
        var words = new SceneObject("Words", Place.Center(0, 0))
        {
            new Column { Spacing = Space.Tiny, Fit = Fit.Height },
            title,
            new SceneObject("About", Place.Center(0, 0))
            {
                new Column { Fit = Fit.Height },
                facts,
                description,
            }.Wide(),
            Stacks.Row("Costs", Place.Center(0, 28), Space.Small, mana, cooldown, Stacks.Spacer()).Wide(),
            requires,
        };
        var spell = new SceneObject("Spell", Place.Center(0, 0))
        {
            new Row { Spacing = Space.Medium, Fit = Fit.Height },
            new SceneObject("Disc", Place.Center(76, 76)) { Kit.Piece("spell"), picture },
            words.Wide(),
        };
        var separator = LibraryScreen.Ornament();
        return new SceneObject("SpellCard", Place.Center(0, 0))
        {
            new LibrarySpellCard
            {
                spellImage = picture.Image,
                titleText = title.Label,
                factsText = facts.Label,
                descriptionText = description.Label,
                manaText = mana.Label,
                cooldownText = cooldown.Label,
                requiresText = requires.Label,
                separator = separator,
            },
            new Column { Spacing = Space.Large, Fit = Fit.Height },
            spell.Wide(),
            separator,
        }.Wide();
    }

    /// <summary>
    /// The icon ends at 7 + 22 = 29 and the number begins at 34, so a larger icon needs a larger
    /// inset. The returned object's Label is the number's, which Create passes on.
    /// </summary>
    static SceneObject Chip(string icon, Color ground, Color ink) =>
        new(icon, Place.Center(84, 28))
        {
            new Image(Kit.PieceNamed("chip")) { Color = ground },
            Kit.Icon(icon, Place.Left(7, 0, 22, 22)),
            Texts.Name("", Place.Fill(34, 0, Space.Small, 0), color: ink, size: 16),
        };

    /// <summary>
    /// Here spell is the name of a field in the legend's own record, and it also ends the icon's
    /// name after the unit's prefab.
    /// </summary>
    public void InitSpell(string legend, string spell)
    {
        var unit = Tuner.Section("units")[legend];
        string prefab = unit["prefab"].Text ?? "";
        Log.Debug($"{prefab}_{unit[spell]["name"].Text}");
        // The class is passed along so that the facts are worked out with that legend's starting
        // values.
        Show(unit[spell], $"{prefab}_{spell}", legend);
        separator.Active = true;
        requiresText.Owner.Active = false;
    }

    public void InitLegendSpell(string legendSpell, bool showSeparator)
    {
        var spell = Tuner.Section("legendSpells")[legendSpell];
        Show(spell, $"Legend_{legendSpell}");
        separator.Active = showSeparator;
        // Must be set in both cases, as the return below leaves the label's old text in place.
        requiresText.Owner.Active = spell.Has("requiredMastery");
        if (spell["requiredMastery"].Text is not { } mastery)
            return;
        // The mastery's title is put together with its level first and then translated as a whole,
        // apart from the word before it.
        string title = Champion.GetMasteryTitle(Champion.GetMasteryNameFromId(mastery), spell["requiredMasteryLevel"].Text ?? "");
        requiresText.Text = $"{Localization.Localize("Requires:")} {Localization.Localize(title)}";
    }

    void Show(Json spell, string icon, string legend = "")
    {
        titleText.Text = spell.Words("name");
        factsText.Write(string.Join(" · ", SpellFacts.AtStart(spell, legend)));
        descriptionText.Write(spell.Words("description"));
        spellImage.Picture = AssetCache.GetSpellIcon(icon);
        // Shown as a whole number: 49.6 becomes "50" and 0 stays "0". Only when NumberOf finds
        // neither the field nor a "level1" is the text empty, and the chip itself remains.
        manaText.Text = NumberOf(spell, "manaCost")?.ToString("####0", CultureInfo.InvariantCulture) ?? "";
        // Unlike mana, this keeps its decimals, with the separator of the player's language: 7.5
        // gives "7.5s" or "7,5s".
        cooldownText.Text = NumberOf(spell, "cooldown") is { } seconds ? seconds.ToString(Languages.Numbers) + "s" : "";
    }

    // Some spells have their numbers for each level.
    static float? NumberOf(Json spell, string field) =>
        spell.Has(field) ? spell[field].Number
        : spell.Has("level1") ? spell["level1"][field].Number
        : null;
}
