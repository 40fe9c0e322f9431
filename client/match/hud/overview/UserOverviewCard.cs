// A player's name and rating.
public sealed class UserOverviewCard : Component
{
    public const float Width = 188,
        Height = 32;

    public required Label usernameText,
        ratingText;

    public static SceneObject Create()
    {
        // The name's right margin of 54 is the rating's offset of 14 plus its width of 40, so the
        // two never share space.
        SceneObject name = Texts.Written(Place.Fill(14, 0, 54, 0)),
            rating = Texts.Caption("", Place.Right(14, 0, 40, 20), TextAlign.Right);
        var card = new UserOverviewCard { usernameText = name.Label, ratingText = rating.Label };
        return new("Player", Place.Center(Width, Height)) { Kit.Piece("strip-hud"), card, name, rating };
    }

    public void Init(string userKey)
    {
        // An unknown key leaves both texts blank, while a known profile without a rating shows 0.
        var profile = Game.userProfiles.GetValueOrDefault(userKey);
        usernameText.Text = profile?.Username ?? "";
        ratingText.Text = profile == null ? "" : $"{profile.TrueElo ?? 0}";
    }
}
