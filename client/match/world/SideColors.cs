// The paving and the flags of a base, in the colour of its side as the player sees it.
sealed class SideColors(string piece, int side) : Component
{
    bool? isShownAsOwn;

    protected override void Step()
    {
        int ownSide =
            Game.instance is not { } game ? 0
            : Game.IsSpectating() ? game.sideToSpectate
            : game.side;
        bool isOwn = side == ownSide;
        if (isOwn == isShownAsOwn)
            return;
        isShownAsOwn = isOwn;
        Owner.Find<Sprite>()!.Picture = BattlefieldMap.PictureOf(piece, isOwn);
        Owner.Find<SeeThrough>()?.Measure();
    }
}
