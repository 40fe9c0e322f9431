// A row of the lobby list: an open lobby, or a match to watch.
sealed class LobbyCard : Component
{
    const float Height = 60;

    public required Label title,
        numberOfUsers;
    public required Button joinButton;

    public static SceneObject Create()
    {
        var title = Texts.Written(Place.Fill(66, 0, 222, 4), size: 18);
        // The button starts without a text because its label also serves as `numberOfUsers`, which
        // is written later. The title's right margin of 222 keeps it clear of these 198 units, and
        // its left margin of 66 clears the icon.
        var join = Buttons.Second("", Place.Right(Space.Small, 1, 198, 46));
        join.Label.Size = 17;
        var row = Lists.Row("Lobby", Height, Kit.Icon("party", Place.Left(Space.Medium, 2, 40, 40)), title, join);
        row.Add(
            new LobbyCard
            {
                title = title.Label,
                numberOfUsers = join.Label,
                joinButton = join.Button,
            }
        );
        return row;
    }
}
