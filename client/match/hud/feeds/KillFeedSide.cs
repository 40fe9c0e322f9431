/// The one who struck, or who fell: face, name and player.
public sealed class KillFeedSide
{
    public static readonly Color allyColor = "#2F8FE8",
        enemyColor = "#E8483F";

    const float Size = 50;

    public required SceneObject face;
    public required Image portrait,
        border;
    public required Label unitName,
        user;

    public bool IsShown
    {
        set => face.Active = unitName.Owner.Active = value;
    }

    /// `x` counts from the ribbon's middle.
    public static KillFeedSide Create(float x)
    {
        SceneObject ground = new("Ground", Place.Fill(5, 5, 5, 5)) { new Image() },
            portrait = new("Portrait", Place.Fill(5, 5, 5, 5)) { new Image { KeepsAspect = true } },
            user = Texts.OverWorld("", Place.Bottom(0, -18, 130, 18), 13),
            name = Texts.OverWorld("", Place.Center(0, 22), 17);
        name.Label.MinSize = null;
        name.Label.Fit = Fit.Width;
        return new()
        {
            face = new("Face", Place.Center(x, 5, Size, Size)) { ground, portrait, new SceneObject("Frame", Place.Fill()) { Kit.Piece("portrait") }, user },
            portrait = portrait.Image,
            border = ground.Image,
            unitName = name.Label,
            user = user.Label,
        };
    }

    public void Show(in Game.KillFeedUnit unit)
    {
        IsShown = true;
        (portrait.Picture, border.Color) = (unit.portrait, unit.isUsersTeam ? allyColor : enemyColor);
        (unitName.Text, unitName.Color) = (unit.unitName ?? "", unit.isUsersTeam ? Palette.White : Palette.Loss);
        user.Text = unit.userControl ?? "";
    }
}
