// The paving and the flags of a base, in the colour of its side as the player sees it.
sealed class SideColors(string piece, int side) : Component
{
    bool? isShownAsOwn;

    protected override void Step()
    {
        bool isOwn = Game.instance is { } game && side == (Game.IsSpectating() ? game.sideToSpectate : game.side);
        if (isOwn == isShownAsOwn)
            return;
        isShownAsOwn = isOwn;
        Owner.Find<Sprite>()!.Picture = BattlefieldMap.PictureOf(piece, isOwn);
    }
}
