/// <summary>A row in the list of skins or emotes. It also knows the order and the colours of the rarities.</summary>
public sealed class SelectSkinVerticalCard : Component
{
    /// <summary>
    /// `GetColorFromRarity` hands these out. `LegendPreview` also lights its platform and the ring
    /// of the celebration with them, so a change here shows there too.
    /// </summary>
    public static readonly Color commonColor = "#C9BDEB",
        rareColor = "#6FC3FF",
        epicColor = "#D6A6FF",
        legendaryColor = "#FFD35C";

    /// <summary>
    /// `rarityText` sits inside a pill, its parent, which `Show` switches on and off as a whole.
    /// </summary>
    public required Label skinNameText,
        rarityText;
    public required Image equippedImage,
        highlightImage;

    /// <summary>The lock on what the legend has yet to get.</summary>
    public required Image boughtImage;
    /// <summary>
    /// `LookMenu.ShowRows` sets the action whenever it shows the list, since a row may stand for
    /// another look than before.
    /// </summary>
    public required Button button;

    /// <summary>
    /// Builds an empty row. It has no look until `Show` is called, and `Show` sets every text and
    /// mark again, so that a row can be used for one look after another.
    /// </summary>
    public static SceneObject Create()
    {
        var name = Texts.Name("", Place.Center(0, 26), size: 20).Wide();
        var rarity = Texts.Name("", Place.Center(0, 22), size: 13);
        // The label is as wide as its word, and the pill adds 11 on either side, so a longer
        // rarity gets a longer pill.
        rarity.Label.Fit = Fit.Width;
        var pill = new SceneObject("Rarity", Place.Center(0, 24))
        {
            Kit.Piece("bar-track"),
            new Row
            {
                Fit = Fit.Width,
                Padding = new(11, 0),
                Align = new(0.5f),
            },
            rarity,
        };
        // The margin of 62 on the right keeps long names clear of the icon there, which is 40
        // wide.
        var words = new SceneObject("Words", Place.Fill(18, 0, 62, 0))
        {
            new Column { Spacing = Space.Tiny, Align = new(0, 0.5f) },
            name,
            pill,
        };
        var highlight = new SceneObject("Highlight", Place.Fill()) { Kit.Piece("row-selected") };
        // The check and the lock share one place. They don't collide, because `Show` gives the
        // check only to what is owned and the lock only to what is not.
        var equipped = Kit.Icon("check", Place.Right(Space.Large, 0, 40, 40));
        var locked = Kit.Icon("lock", Place.Right(Space.Large, 0, 40, 40));
        var row = Lists.Choice("Look", 76, null, highlight, words, equipped, locked);
        row.Add(
            new SelectSkinVerticalCard
            {
                skinNameText = name.Label,
                rarityText = rarity.Label,
                equippedImage = equipped.Image,
                highlightImage = highlight.Image,
                boughtImage = locked.Image,
                button = row.Button,
            }
        );
        return row;
    }

    /// <summary>Null is the default skin, or no emote.</summary>
    public void Show(ILook? look, bool isOwned, bool isEquipped, bool isSelected)
    {
        skinNameText.Text = Localization.Localize(look == null ? "Default" : look.Name ?? "");
        // Without a rarity the whole pill goes, not just its text, or an empty bar would stay
        // behind. This is so for the default row, where the look is null, as well as for a look
        // that has none.
        rarityText.Owner.Parent!.Active = look?.Rarity != null;
        // The translation is looked up by the upper-case word, so "epic" is sought as "EPIC".
        rarityText.Text = Localization.Localize(look?.Rarity?.ToUpperInvariant() ?? "");
        rarityText.Color = GetColorFromRarity(look?.Rarity);
        // Something marked as equipped but not owned gets the lock alone.
        equippedImage.Owner.Active = isEquipped && isOwned;
        highlightImage.Owner.Active = isSelected;
        boughtImage.Owner.Active = !isOwned;
    }

    /// <summary>Skins and emotes are listed by this number, smallest first.</summary>
    public static int GetSkinEmoteSortOrder(string? rarity, int? cost) =>
        rarity switch
        {
            null => -1,
            "legendary" => 4 * (cost ?? 0) + 10000,
            "epic" => 3 * (cost ?? 0) + 1000,
            "rare" => 2 * (cost ?? 0) + 100,
            _ => (cost ?? 0) + 10,
        };

    /// <summary>An unknown rarity counts as common.</summary>
    public static Color GetColorFromRarity(string? rarity) =>
        rarity switch
        {
            "legendary" => legendaryColor,
            "epic" => epicColor,
            "rare" => rareColor,
            _ => commonColor,
        };
}
