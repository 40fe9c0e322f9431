/*
 * Lays out one commander spell as a row and fills it with the spell's title, effect, description
 * and cost. Create builds the row without content and hands its parts to the component; Show then
 * writes a spell into them from the tuning section "commanderSpells". SelectSlotsMenu calls Show
 * for each key and afterwards sets the button's action, which depends on the slot being filled.
 */
using System.Globalization;

// One spell in the list of `SelectSlotsMenu`.
sealed class SelectCommanderSpellCard : Component
{
    public const float Width = 452,
        Height = 156;

    const float TextLeft = 112;

    public required Label title,
        facts,
        description,
        commandPoints;
    public required Image image;
    public required Button button;
    public required SceneObject commandPointPanel,
        check;

    public static SceneObject Create()
    {
        var icon = Kit.Icon("flag", Place.Center(64, 64));
        var check = Kit.Icon("check", Place.BottomRight(-4, -4, 36, 36));
        var title = Texts.Heading("", Place.TopLeft(TextLeft, 12, 250, 28), size: 20);
        var facts = Texts.Paragraph("", size: 15);
        var about = Texts.Paragraph("", size: 15);
        var words = Stacks.Column("Words", Place.Fill(TextLeft, 44, Space.Large, Space.Small), Space.Tiny, facts, about);
        var points = Texts.Name("", Place.Center(18, 24), color: Palette.Gold, size: 18);
        var cost = Stacks.Row(
            "Command points",
            Place.TopRight(Space.Medium, 12, 52, 28),
            Space.Tiny,
            Kit.Icon("flag", Place.Center(26, 26)),
            points
        );
        var spell = new SceneObject("Icon", Place.Left(Space.Medium, 1, 88, 88)) { Kit.Piece("spell"), icon, check };
        var row = Lists.Choice("Spell", Height, null, spell, title, words, cost);
        row.Image.CornerScale = 1;
        // Added to the row itself, so that Owner in Show is the row whose name and background
        // change.
        row.Add(
            new SelectCommanderSpellCard
            {
                title = title.Label,
                facts = facts.Label,
                description = about.Label,
                commandPoints = points.Label,
                image = icon.Image,
                button = row.Button,
                commandPointPanel = cost,
                check = check,
            }
        );
        return row;
    }

    /// <summary>
    /// The flags mark different things: isInSlot highlights the spell of the slot being filled,
    /// isInLoadout checks a spell in any slot. With slots [a, b] and slot 0 open, a gets both marks
    /// and b only the check.
    /// </summary>
    public void Show(string spell, bool isInSlot, bool isInLoadout)
    {
        var entry = Tuner.Section("commanderSpells")[spell];
        Owner.Name = spell;
        Owner.Image.Picture = Kit.PieceNamed(isInSlot ? "row-selected" : "row");
        description.Color = isInSlot ? Palette.White : Palette.Second;
        check.Active = isInLoadout;
        title.Text = entry.Words("title");
        string whatItDoes = SpellFacts.OfCommander(entry);
        // The template is localized before the number goes in, so a translation can place it
        // freely. A cooldown of 30 adds "(30 second cooldown)" in English.
        if (entry.Has("cooldown"))
            whatItDoes += " " + string.Format(Languages.Numbers, Localization.Localize("({0} second cooldown)"), entry["cooldown"].Number);
        facts.Write(whatItDoes);
        description.Write(entry.Words("description"));
        image.Picture = AssetCache.GetSpellIcon("commander_" + spell);
        // The number below is written either way, but is seen only if the spell has this entry.
        commandPointPanel.Active = entry.Has("commandPoints");
        commandPoints.Text = entry["commandPoints"].Number.ToString(CultureInfo.InvariantCulture);
    }
}
