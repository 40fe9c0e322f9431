// The look of `SelectChampionScreen`, which despite its name is the picker's behaviour.
static class LanePickerScreen
{
    public const float CellWidth = 139,
        CellHeight = 268;

    public static SceneObject Create(Place place)
    {
        var title = Texts.Heading("", Place.TopLeft(22, 12, 700, 30));
        var list = new RowList<LanePickerCell>(Lists.Grid(Place.Fill(18, 50, 8, 14), CellWidth, CellHeight), Cell);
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
        static Place Card() => Place.Top(3, 10, CellWidth - 9, 204);
        var avatar = ChampionAvatarCard.Create(Card(), 1.15f, isPortrait: true);
        var card = avatar.Find<ChampionAvatarCard>()!;
        var choice = Buttons.Second("", Place.Bottom(0, -52, CellWidth - 9, 46));
        choice.Name = "Choice";
        choice.Label.Size = 15;
        card.selectButtonText = choice.Label;
        avatar.Add(choice);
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
        };
    }
}
