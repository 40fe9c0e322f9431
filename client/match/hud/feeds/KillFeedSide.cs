// The one who struck, or who fell: the face, and who steered it.
public sealed class KillFeedSide
{
    public const float Size = 56;

    public required SceneObject face;
    public required Image portrait,
        border;
    public required Label user;

    // `x` counts from the ribbon's middle.
    public static KillFeedSide Create(float x)
    {
        var (portrait, ground) = (new Image(), new Image());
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

    public void Show(Game.KillFeedUnit? unit)
    {
        face.Active = unit != null;
        portrait.Picture = unit?.portrait;
        border.Color = unit?.isUsersTeam == true ? FramedFace.AllyGround : FramedFace.EnemyGround;
        user.Text = unit?.userControl ?? "";
    }
}
