// A lane's place on the map of the strategy board.
sealed class StrategySpot : Component
{
    const float Size = 58;

    public required Label legendName;

    // `position` is measured from the map's centre.
    public static SceneObject Create(string lane, Vector2 position)
    {
        string title = PlayMenu.PositionToTitle(lane);
        var name = Texts.OverWorld("", Place.Center(0, -Size / 2 - 8, 108, 20), 14);
        return new(title, Place.Center(position.X, position.Y, Size, Size))
        {
            new StrategySpot { legendName = name.Label },
            Kit.Piece("spell"),
            Kit.Icon(SelectChampionCard.IconOf(title)!, Place.Center(34, 34)),
            Texts.OverWorld(title, Place.Center(0, Size / 2 + 10, 130, 22), 16, color: Palette.Gold),
            name,
        };
    }
}
