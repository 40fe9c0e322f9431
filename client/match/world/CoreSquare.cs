/// The paving round a base core, in the colour of its side as the player sees it.
sealed class CoreSquare(int side) : Component
{
    int? shownFor;

    protected override void Step()
    {
        int own = Math.Max(0, Game.instance?.side ?? 0);
        if (own == shownFor)
            return;
        shownFor = own;
        Owner.Find<Sprite>()!.Picture = BattlefieldMap.PictureOf(own == side ? "plaza-own" : "plaza-enemy");
    }
}
