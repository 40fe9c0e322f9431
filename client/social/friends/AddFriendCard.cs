// Somebody to become friends with. Pressing the row opens their profile.
sealed class AddFriendCard : Component
{
    const float Height = 62;

    public required Label username,
        rating;

    // Says that they have met the player in a match.
    public required SceneObject recentlyPlayedWith;
    public required Button openProfileButton,
        requestFriendshipButton;

    Profile player = new();

    public static SceneObject Create()
    {
        var username = Texts.Written(Place.Center(0, 24), size: 18);
        var recentlyPlayedWith = Texts.Caption("Recently met", Place.Center(0, 18));
        var rating = Texts.Name("", Place.Right(194, 1, 60, 24), color: Palette.Gold);
        var request = Buttons.Confirm("ADD", Place.Right(Space.Small, 0, 140, 48), null, "add-friend");
        var row = Lists.Choice(
            "Player",
            Height,
            null,
            new SceneObject("Who", Place.Fill(Space.Large, 0, 300, 3))
            {
                new Column { Align = new(0, 0.5f) },
                username.Wide(),
                recentlyPlayedWith.Wide(),
            },
            Kit.Icon("trophy", Place.Right(260, 1, 24, 24)),
            rating,
            request
        );
        row.Add(
            new AddFriendCard
            {
                username = username.Label,
                rating = rating.Label,
                recentlyPlayedWith = recentlyPlayedWith,
                openProfileButton = row.Find<Button>()!,
                requestFriendshipButton = request.Button,
            }
        );
        return row;
    }

    public void Init(Profile profile, bool isRecentlyPlayedWith)
    {
        player = profile;
        username.Text = profile.Username ?? "";
        rating.Text = $"{profile.TrueElo ?? 0}";
        recentlyPlayedWith.Active = isRecentlyPlayedWith;
        openProfileButton.Action = () => ProfileMenu.Show(profile);
        requestFriendshipButton.Action = () => requestFriendshipButton.Send(() => FriendRequests.Send(profile, () => Asked(profile)));
        ShowRequestButton();
    }

    // The button is hidden for the player, for friends and for those who have been asked already.
    public void ShowRequestButton() =>
        requestFriendshipButton.Owner.Active =
            !ProfileMenu.IsOwnProfile(player) && !State.friends.t.IsAsked(player) && !State.friends.t.IsFriend(player);

    // The row may show somebody else by now.
    void Asked(Profile profile)
    {
        if (player == profile)
            requestFriendshipButton.Owner.Active = false;
    }
}
