// The look of `SelectChampionScreen`, which despite its name is the picker's behaviour.
static class LanePickerScreen
{
    /// <summary>
    /// The grid and the cell both use these. In a cell the card ends at 12 + 173 = 185 and the
    /// button begins at 236 - 46 = 190, which leaves 5 between them.
    /// </summary>
    public const float CellWidth = 139,
        CellHeight = 236;

    public static SceneObject Create(Place place)
    {
        var title = Texts.Heading("", Place.TopLeft(22, 9, 700, 30));
        // Cell is handed over as the maker of a row, so each place gets its own card, button and
        // empty frame.
        var list = new RowList<LanePickerCell>(Lists.Grid(Place.Fill(6, 40, 8, 8), CellWidth, CellHeight), Cell);
        list.Element.FindBelow<Grid>(withInactive: true)!.Padding = new(Space.Medium, 0, 0, 0); // room for the first card's glow
        return new("Legends", place)
        {
            new SelectChampionScreen { title = title.Label, list = list },
            Kit.Piece("panel"),
            title,
            list.Element,
        };
    }

    static SceneObject Cell()
    {
        // The avatar and the free place get the same rectangle, so one stands exactly where the
        // other would.
        static Place Card() => Place.Top(0, 12, CellWidth - 9, 173);
        var avatar = ChampionAvatarCard.Create(Card(), 1.15f, isPortrait: true);
        var card = avatar.Find<ChampionAvatarCard>()!;
        var choice = Buttons.Second("", Place.Bottom(0, 0, CellWidth - 9, 46));
        choice.Name = "Choice";
        choice.Label.Size = 15;
        // The button is made outside the avatar card, which therefore needs this reference to its
        // label.
        card.selectButtonText = choice.Label;
        var free = new SceneObject("Free", Card()) { new Image(Kit.PieceNamed("card-empty")) { CornerScale = 1.15f } };
        return new("Legend", Place.Center(CellWidth, CellHeight))
        {
            new LanePickerCell
            {
                card = card,
                choice = choice.Button,
                free = free,
            },
            free,
            avatar,
            choice,
        };
    }
}
