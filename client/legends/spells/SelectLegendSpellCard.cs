/*
 * Shows one legend spell as a row and decides its place in the list. Create builds the row with
 * its marks and SELECT button, and Init fills it for one spell and one legend;
 * SelectLegendSpellMenu runs Init again on the shown cards after a change. The rules come from the
 * tuning section "legendSpells" under the key in spell, so Init has to set that key before it
 * reads them and before cards are compared. A press on SELECT leads back to the menu's Pick.
 * CompareTo brings the cards of one mastery together, so that the menu can put a heading above
 * them.
 */
using System.Globalization;

// One spell in the list of `SelectLegendSpellMenu`.
sealed class SelectLegendSpellCard : Component, IComparable<SelectLegendSpellCard>
{
    const float TextLeft = 84,
        ChoiceWidth = 132;

    public required Image spellImage,
        masteryImage;
    public required Label titleText,
        descriptionText,
        mana,
        cooldown,
        requiresTitleText;
    public required Button selectButton;
    public required SceneObject checkedImage,
        lockedImage,
        requiresPanel;

    public string spell = "";

    /// <summary>
    /// Null for a spell that requires no mastery; Init then hides the requirement and leaves the
    /// spell unlocked.
    /// </summary>
    public string? RequiredMastery => Rules["requiredMastery"].Text;

    /// <summary>
    /// Looked up at each read, so a card that is given another spell keeps nothing of the old
    /// rules.
    /// </summary>
    Json Rules => Tuner.Section("legendSpells")[spell];

    string? RequiredLevel => Rules["requiredMasteryLevel"].Text;

    /// <summary>
    /// A missing level is passed on as an empty id, which is why CompareTo first compares whether
    /// there is a level at all.
    /// </summary>
    int LevelNeeded => Champion.GetMasteryLevelFromId(RequiredLevel ?? "");

    public static SceneObject Create()
    {
        static SceneObject Number() => Texts.Caption("", Place.Center(40, 22), color: Palette.White);

        var icon = Kit.Icon("magic", Place.Left(Space.Medium, 1, 60, 60));
        var title = Texts.Name("", Place.Center(0, 24), size: 18).Wide();
        var (mana, cooldown) = (Number(), Number());
        var mastery = Kit.Icon("star", Place.Center(24, 24));
        var requires = Texts.Caption("", Place.Center(0, 22));
        // The label, and the row around it, take their width from their content, so the
        // requirement grows with the mastery's title.
        requires.Label.Fit = Fit.Width;
        var requirement = Stacks.Row("Requires", Place.Center(0, 24), Space.Tiny, mastery, requires);
        requirement.Find<Row>()!.Fit = Fit.Width;
        requirement.Find<Row>()!.Padding = new(Space.Medium, 0);
        var about = Texts.Body("", Place.Fill(TextLeft, 34, ChoiceWidth + Space.Wide, 8), size: 14);
        var facts = Stacks.Row(
            "Facts",
            Place.TopStrip(46, TextLeft, ChoiceWidth + Space.Medium),
            Space.Tiny,
            title,
            requirement,
            Kit.Icon("mana", Place.Center(22, 22)),
            mana,
            Kit.Icon("clock", Place.Center(22, 22)),
            cooldown
        );
        // Lies at the same end of the row as the marks below. Init shows the button only while
        // both marks are hidden, so they do not overlap.
        var select = Buttons.Second("SELECT", Place.Right(Space.Medium, 0, ChoiceWidth, 50));
        select.Label.Size = 16;
        var card = new SelectLegendSpellCard
        {
            spellImage = icon.Image,
            masteryImage = mastery.Image,
            titleText = title.Label,
            descriptionText = about.Label,
            mana = mana.Label,
            cooldown = cooldown.Label,
            requiresTitleText = requires.Label,
            selectButton = select.Button,
            checkedImage = Kit.Icon("check", Place.Center(44, 44)),
            lockedImage = Kit.Icon("lock", Place.Center(38, 38)),
            requiresPanel = requirement,
        };
        // Side by side, as an untrained legend keeps a spell that has become locked.
        var marks = Stacks.Row("Marks", Place.Right(Space.Medium, 1, ChoiceWidth, 44), Space.Small, card.lockedImage, card.checkedImage);
        var row = Lists.Row("Spell", 80, icon, facts, about, marks, select);
        row.Add(card);
        return row;
    }

    public void Init(string spell, Champion legend, SelectLegendSpellMenu menu)
    {
        this.spell = Owner.Name = spell;
        // Locked takes both a required mastery and a legend who lacks it; a requirement without a
        // level is checked with an empty one.
        bool isCurrent = legend.LegendSpell == spell,
            isLocked = RequiredMastery != null && !Champion.HasMastery(legend, RequiredMastery, RequiredLevel ?? "");
        checkedImage.Active = isCurrent;
        lockedImage.Active = isLocked;
        selectButton.Owner.Active = !isCurrent && !isLocked;
        // The action holds the spell and the menu of this call, so it has to be set anew whenever
        // the card gets another spell.
        selectButton.Action = () => menu.Pick(spell);
        Owner.Image.Picture = Kit.PieceNamed(isCurrent ? "row-selected" : "row");
        spellImage.Picture = AssetCache.GetSpellIcon("Legend_" + spell);
        spellImage.Color = isLocked ? Palette.Hint : Palette.White;
        titleText.Text = Rules.Words("name");
        descriptionText.Text = string.Join(" · ", SpellFacts.AtStart(Rules));
        descriptionText.Color = isCurrent ? Palette.White : Palette.Second;
        mana.Text = NumberOf("manaCost");
        cooldown.Text = NumberOf("cooldown") + "s";
        requiresPanel.Active = RequiredMastery != null;
        // Picture and title of an earlier spell may stay as they are, since the panel that holds
        // them has just been hidden.
        if (RequiredMastery is not { } mastery)
            return;
        masteryImage.Picture = AssetCache.GetMasteryIcon(mastery);
        requiresTitleText.Text = Localization.Localize(
            Champion.GetMasteryTitle(Champion.GetMasteryNameFromId(mastery), RequiredLevel ?? "")
        );
        requiresTitleText.Color = isLocked ? Palette.Loss : Palette.Gain;
    }

    /// <summary>
    /// Rounds to a whole number, whatever the player's language: 7.6 becomes "8".
    /// </summary>
    string NumberOf(string parameter) => Rules[parameter].Number.ToString("0", CultureInfo.InvariantCulture);

    // Spells that require nothing come first and keep their order; then by mastery, by the level needed in it and by key.
    public int CompareTo(SelectLegendSpellCard? other)
    {
        if (other == null)
            return 1;
        if (RequiredMastery == null)
            return -1;
        // Null counts as lowest here, so this card goes after one that requires nothing. Equal
        // masteries end up side by side, and the menu relies on that when it puts a heading before
        // the first card of each.
        if (RequiredMastery != other.RequiredMastery)
            return string.CompareOrdinal(RequiredMastery, other.RequiredMastery);
        // Tuples compare item by item and false comes before true: within a mastery, a spell
        // without a level precedes those with one, and these follow by rising level.
        int byLevel = (RequiredLevel != null, LevelNeeded).CompareTo((other.RequiredLevel != null, other.LevelNeeded));
        return byLevel != 0 ? byLevel : string.CompareOrdinal(spell, other.spell);
    }
}
