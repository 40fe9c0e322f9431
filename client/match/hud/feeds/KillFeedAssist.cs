// The portrait of a legend that assisted in a kill.
public sealed class KillFeedAssist : Component
{
    public const float Size = 26;

    public required Image portrait,
        border;

    public static SceneObject Create()
    {
        var assist = new KillFeedAssist { portrait = new(), border = new() };
        var face = FramedFace.Create(Place.Center(Size, Size), assist.portrait, Kit.Piece("portrait"), assist.border);
        face.Add(assist);
        return face;
    }

    // `legend` is a legend key; null hides the portrait.
    public void Show(string? legend, bool isUsersTeam)
    {
        var profile = legend == null ? null : Game.legendProfiles.GetValueOrDefault(legend);
        Owner.Active = profile != null;
        portrait.Picture = AssetCache.GetProfile(profile);
        border.Color = isUsersTeam ? FramedFace.AllyGround : FramedFace.EnemyGround;
    }
}
