/// A player and how good that one is.
public sealed class UserOverviewCard : Component
{
    public required Label usernameText,
        ratingText;

    public static SceneObject Create()
    {
        SceneObject name = Texts.Name("", Place.Fill(12, 0, 46, 0)),
            rating = Texts.Caption("", Place.Right(10, 0, 40, 20), TextAlign.Right);
        return new("Player", Place.Center(170, 34)) { Kit.Piece("panel-inset"), new UserOverviewCard { usernameText = name.Label, ratingText = rating.Label }, name, rating };
    }

    public void Init(string userKey)
    {
        if (Game.userProfiles.GetValueOrDefault(userKey) is not { } profile)
            return;
        usernameText.Text = profile.Username ?? "";
        ratingText.Text = $"{profile.TrueElo ?? 0}";
    }
}
