/// Somebody who helped.
public sealed class KillFeedAssist : Component
{
    public required Image portrait,
        border;

    public static SceneObject Create()
    {
        SceneObject ground = new("Ground", Place.Fill(3, 3, 3, 3)) { new Image() },
            face = new("Face", Place.Fill(3, 3, 3, 3)) { new Image { KeepsAspect = true } };
        return new("Helper", Place.Center(30, 30))
        {
            new KillFeedAssist { portrait = face.Image, border = ground.Image },
            ground,
            face,
            new SceneObject("Frame", Place.Fill()) { new Image(Kit.PieceNamed("portrait")) { CornerScale = 0.6f } },
        };
    }

    /// By legend key; nothing for nobody.
    public void Show(string? legend, bool isUsersTeam)
    {
        var profile = legend == null ? null : Game.legendProfiles.GetValueOrDefault(legend);
        Owner.Active = profile != null;
        portrait.Picture = AssetCache.GetProfile(profile?.ChampionClass);
        border.Color = isUsersTeam ? KillFeedSide.allyColor : KillFeedSide.enemyColor;
    }
}
