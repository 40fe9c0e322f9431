// The look of `SpectateMenu`: two columns of matches, and below them the tutorial that somebody has just begun.
static class SpectateScreen
{
    /// <summary>
    /// Two columns of 608 + 20 make 1256, and one Gap comes between them.
    /// </summary>
    const float Gap = Space.Large,
        ScrollBar = 20,
        Width = 2 * (SpectateCard.Width + ScrollBar) + Gap,
        InviteWidth = 596,
        InviteHeight = 66;

    public static SceneObject Create()
    {
        var list = Lists.Grid(Place.Center(Width, 0), SpectateCard.Width, SpectateCard.Height);
        // The spacing and padding belong to the Grid component inside the list, so Lists.Grid has
        // to have made one.
        var grid = list.FindBelow<Grid>()!;
        grid.Spacing = new(Gap);
        grid.Padding = new(ScrollBar, 10, 0, Space.Small); // at the top room for the signs on the upper edges
        // SpectateMenu fills these rows; `empty` is the text for a list without matches.
        var cards = new RowList<SpectateCard>(list, SpectateCard.Create, empty: "Nobody is fighting right now. Start a match yourself!");
        var title = Texts.Name("", Place.Fill(66, 0, 168, 2), size: 17);
        var join = Buttons.Confirm("WATCH", Place.Right(Space.Medium, 0, 140, 50));
        var tutorial = new SceneObject("Tutorial", Place.Center(InviteWidth, InviteHeight))
        {
            Kit.Piece("panel"),
            Kit.Icon("flag", Place.Left(18, 0, 36, 36)),
            title,
            join,
        };
        var page = Stacks.Column("Page", Place.FullHeight(Width, top: 8, bottom: 18), Space.Small, list.Tall(), tutorial);
        // The popup sits on the menu object and not on the tutorial card, because it switches that
        // card off while there is nothing to offer. On the card itself it would go inactive too,
        // and its polling would stop.
        var menu = new SceneObject("Spectate", Place.Fill())
        {
            new SpectateMenu { title = "LIVE GAMES", cards = cards },
            new SpectateTutorialPopup
            {
                card = tutorial,
                title = title.Label,
                joinButton = join.Button,
            },
            page,
        };
        return Frames.Screen("Spectate", menu);
    }
}
