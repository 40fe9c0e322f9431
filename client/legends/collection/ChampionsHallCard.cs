// One legend's row in the hall.
sealed class ChampionsHallCard : Component
{
    /// <summary>
    /// The cells take this height too, and the portrait is a square of this side.
    /// </summary>
    public const float Height = 66;

    public required Image profileImage;

    // Every other row shows it.
    public required Image background;

    // Behind the portrait and shining out from it, in the colour of what the legend does best.
    public required Image ground,
        light;
    public required Button button;
    public required RowList<ChampionHallFieldCard> cells;

    /// <summary>
    /// Changing the list shows nothing until RenderFields is called; its order is that of the
    /// cells.
    /// </summary>
    public List<ChampionsMenu.ChampionField> championFields = [];

    public static SceneObject Create()
    {
        var background = new SceneObject("Stripe", Place.Fill()) { Kit.Piece("row") };
        // Centred on the left edge of Shine, as -230 + 460 / 2 = 0. Shine begins at Height / 2 =
        // 33, the middle of the portrait, so the light spreads from behind the face. The rays are
        // centred alike, and the Clip cuts both to 240×61.
        var light = new SceneObject("Light", Place.Left(-230, 0, 460, 300)) { new Image(TownMap.PictureOf("light")) };
        var rays = new SceneObject("Rays", Place.Left(-200, 0, 400, 400)) { Kit.Piece("rays") };
        var face = new SceneObject("Face", Place.Fill(6, 6, 6, 6)) { new Image() };
        var ground = new SceneObject("Ground", Place.Fill(4, 4, 4, 4))
        {
            new Image(Kit.PieceNamed("card-back-common")) { CornerScale = 0.8f },
        };
        var hover = new SceneObject("Hover", Place.Fill()) { Kit.Piece("row-hover") };
        // Starts hidden, because only a change of the button's state switches it; any state but
        // Normal shows it.
        hover.Active = false;
        var cells = new RowList<ChampionHallFieldCard>(
            Lists.Fixed(Place.Fill(), new Row { Spacing = HallColumn.Gap, Align = new(0, 0.5f) }),
            ChampionHallFieldCard.Create
        );
        var button = new QuorvaleButton { PressedScale = 0.99f, StateChanged = state => hover.Active = state != WidgetState.Normal };
        // Later children lie in front: the stripe and the shine come before the portrait and the
        // cells, so they do not cover them.
        return new SceneObject("Legend", Place.Center(0, Height))
        {
            Kit.Piece("tab"),
            button,
            new ChampionsHallCard
            {
                profileImage = face.Image,
                background = background.Image,
                ground = ground.Image,
                light = light.Image,
                button = button,
                cells = cells,
            },
            background,
            hover,
            new SceneObject("Shine", Place.Left(Height / 2, 0, 240, Height - 5)) { new Clip(), light, rays },
            new SceneObject("Portrait", Place.Left(0, 0, Height, Height))
            {
                ground,
                face,
                new SceneObject("Frame", Place.Fill()) { Kit.Piece("portrait") },
            },
            cells.Element,
        }.Wide();
    }

    public void ShowPortrait(Champion legend)
    {
        profileImage.Picture = AssetCache.GetProfile(legend.ChampionClass);
        light.Color = ChampionAvatarCard.ColorOf(legend);
        // Takes the light's colour, so the ground and the glow around it match.
        ground.Color = light.Color;
    }

    /// <summary>
    /// Pairs each field with a cell, which sets its own width, text and colour from the field's
    /// column.
    /// </summary>
    public void RenderFields()
    {
        Log.Info($"{Owner}: {championFields.Count} cells");
        cells.Show(championFields, (cell, field) => cell.Show(field));
    }
}
