// A lane's place on the map of the strategy board.
sealed class StrategySpot : Component
{
    const float Size = 76;

    // The parent of the portrait that is placed here.
    public required SceneObject seat;
    public required Label legendName;

    // `position` is measured from the map's centre.
    public static SceneObject Create(string lane, Vector2 position)
    {
        string title = PlayMenu.PositionToTitle(lane);
        var seat = new SceneObject("Seat", Place.Center(0, 0)) { LocalScale = new(1.5f) };
        var name = Texts.OverWorld("", Place.Center(0, -Size / 2 - 8, 108, 20), 14);
        return new(title, Place.Center(position.X, position.Y, Size, Size))
        {
            new StrategySpot { seat = seat, legendName = name.Label },
            Kit.Piece("spell"),
            Kit.Icon(SelectChampionCard.IconOf(title)!, Place.Center(44, 44)),
            seat,
            Texts.OverWorld(title, Place.Center(0, Size / 2 + 10, 130, 22), 16, color: Palette.Gold),
            name,
        };
    }
}
