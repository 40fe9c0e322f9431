// Small elements that the training screens share.
static class TrainingParts
{
    const float AvatarWidth = 310;

    // Where the details begin, right of the legend's card.
    public const float BesideAvatar = AvatarWidth + 28;

    public static SceneObject Avatar()
    {
        var avatar = ChampionAvatarCard.CreateShowcase(Place.Left(Space.Tiny, 0, AvatarWidth, 416));
        var card = avatar.Find<ChampionAvatarCard>()!;
        card.doesNotShowLoadoutState = true;
        card.actionButton.Action = card.ShowProfile;
        card.scaleModifier = 0.88f; // room for weapons and for the leap of joy
        return avatar;
    }

    // An icon whose picture the menu sets.
    public static SceneObject Icon(Place place) =>
        new("Icon", place)
        {
            new Image { KeepsAspect = true, IsTouchable = false },
        };

    // A soft light, to be tinted.
    public static SceneObject Glow(Place place) => new("Glow", place) { new Image(TownMap.PictureOf("light")) { IsTouchable = false } };

    // A framed portrait. The menu sets the image of its child "Picture".
    public static SceneObject Face(Place place)
    {
        float scale = MathF.Min(1.6f, place.Size.X / 64),
            edge = 5.5f * scale;
        return new("Face", place)
        {
            new SceneObject("Back", Place.Fill(edge, edge, edge, edge)) { new Image { Color = "#46378A" } },
            new SceneObject("Picture", Place.Fill(edge, edge, edge, edge))
            {
                new Image { KeepsAspect = true, IsTouchable = false },
            },
            new SceneObject("Frame", Place.Fill()) { new Image(Kit.PieceNamed("portrait")) { CornerScale = scale } },
        };
    }

    // Icons and texts side by side, each text as wide as its words.
    public static SceneObject Line(float height, params SceneObject[] parts)
    {
        foreach (var part in parts)
            part.Find<Label>()?.Fit = Fit.Width;
        return Stacks.Row("Line", Place.Center(0, height), 6, parts).Wide();
    }

    // The attribute's icon beside its name and "42 › 43".
    public static SceneObject LevelPanel(SceneObject icon, SceneObject name, SceneObject before, SceneObject after) =>
        new SceneObject("Levels", Place.Center(0, 148))
        {
            Kit.Piece("panel-inset"),
            new SceneObject("Emblem", Place.Left(28, 0, 112, 112)) { icon },
            Stacks.Column(
                "Numbers",
                Place.Fill(150, 16, 16, 0),
                Space.Small,
                name.Wide(),
                Stacks.Row("Change", Place.Center(0, 76), Space.Medium, before, Kit.Icon("next", Place.Center(32, 32)), after).Wide()
            ),
        }.Wide();

    public static SceneObject LevelBefore() => Texts.Title("", Place.Center(84, 56), TextAlign.Right, Palette.Second, size: 42);

    public static SceneObject LevelAfter() => Texts.OverWorld("", Place.Center(112, 76), 58, color: Palette.Gold);

    // A price on the right half of a button, which moves the button's word to the left.
    public static Label AddPrice(SceneObject button, string currency)
    {
        const float width = 142;
        var face = button.FindChild("Face")!;
        face.Place = Place.Fill(Space.Section, 0, width + Space.Wide, 6);
        face.Label.Align = TextAlign.Left;
        var price = Texts.OverWorld("", Place.Center(0, 30), 24);
        price.Label.OutlineColor = face.Label.OutlineColor;
        var tag = Line(44, Kit.Icon(currency, Place.Center(32, 32)), price);
        tag.Place = Place.Right(Space.Large, 3, width, 44);
        tag.Add(new Image(Kit.PieceNamed("panel-inset")) { Color = Color.White.Fade(0.25f), IsTouchable = false });
        button.Add(tag);
        return price.Label;
    }
}
