// The killer's or the victim's part of the banner: the portrait and the controlling player's name.
public sealed class KillFeedSide
{
    public const float Size = 56;

    public required SceneObject face;
    public required Image portrait,
        border;
    public required Label user;

    // `x` is measured from the banner's centre.
    public static KillFeedSide Create(float x)
    {
        var portrait = new Image();
        var ground = new Image();
        SceneObject face = FramedFace.Create(Place.Center(x, 4, Size, Size), portrait, Kit.Piece("portrait"), ground),
            user = Texts.OverWorld("", Place.Bottom(0, -18, 100, 18), 13);
        face.Add(user);
        return new()
        {
            face = face,
            portrait = portrait,
            border = ground,
            user = user.Label,
        };
    }

    public static Task Prepare(Game.KillFeedUnit unit) => unit.portrait?.PrepareFor(Size) ?? Task.CompletedTask;

    // Some animals are drawn facing the wrong way for their side of the banner.
    public void Show(Game.KillFeedUnit? unit, bool isMirrored)
    {
        face.Active = unit != null;
        portrait.Picture = unit?.portrait;
        portrait.Owner.LocalScale = new(isMirrored ? -1 : 1, 1, 1);
        border.Color = unit?.isUsersTeam == true ? FramedFace.AllyGround : FramedFace.EnemyGround;
        user.Text = unit?.userControl ?? "";
    }
}
