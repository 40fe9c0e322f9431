/// <summary>A card for a legend, item or reward, coloured by its rarity: "common", "rare", "epic" or "legendary".</summary>
sealed class Card : Component
{
    const float Edge = 5;

    public required Image back,
        frame;
    public required Label title;
    public required SceneObject glow,
        used;

    public string Rarity
    {
        set
        {
            back.Picture = Kit.PieceNamed($"card-back-{value}");
            frame.Picture = Kit.PieceNamed($"card-frame-{value}");
        }
    }

    /// <summary>Highlights the card as selected.</summary>
    public bool IsChosen
    {
        set => glow.Active = value;
    }

    /// <summary>Shades and ticks the card as already in use.</summary>
    public bool IsUsed
    {
        set => used.Active = value;
    }

    /// <summary>A card with any content above its name. <c>scale</c> applies to the frame and the text.</summary>
    public static SceneObject Create(Place place, string rarity, SceneObject content, float scale)
    {
        float edge = Edge * scale,
            band = 30 * scale;
        Image Sheet(string piece) => new(Kit.PieceNamed(piece)) { CornerScale = scale };

        var shade = Sheet("card-back-common"); // for its round corners
        shade.Color = Palette.Night.Fade(0.45f);
        var title = Texts.Name(
            "",
            Place.Fill(10 * scale, place.Size.Y - band - edge, 10 * scale, edge),
            TextAlign.Center,
            size: 14 * scale
        );
        var card = new Card
        {
            back = Sheet($"card-back-{rarity}"),
            frame = Sheet($"card-frame-{rarity}"),
            title = title.Label,
            glow = new("Glow", Place.Fill()) { Sheet("card-glow") },
            used = new("Used", Place.Fill()) { shade, Kit.Icon("check", Place.Center(0, 8 * scale, 46 * scale, 46 * scale)) },
        };
        card.IsChosen = card.IsUsed = false;
        return new("Card", place)
        {
            card,
            card.glow,
            new SceneObject("Back", Place.Fill()) { card.back },
            new SceneObject("Inside", Place.Fill(edge, edge, edge, edge))
            {
                new Clip(),
                new SceneObject("Content", Place.Fill(0, 0, 0, band)) { content },
            },
            new SceneObject("Frame", Place.Fill()) { card.frame },
            title,
            card.used,
        };
    }
}
