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

    // Tells in place of the request button why there is nothing to ask.
    public required Label standing;

    Profile player = new();

    public static SceneObject Create()
    {
        var username = Texts.Written(Place.Center(0, 24), size: 18);
        var recentlyPlayedWith = Texts.Caption("Recently met", Place.Center(0, 18));
        var rating = Texts.Name("", Place.Right(194, 1, 60, 24), color: Palette.Gold);
        var request = Buttons.Confirm("ADD", Place.Right(Space.Small, 0, 140, 48), null, "add-friend");
        var standing = Texts.Name("", Place.Right(Space.Large, 0, 170, 24), TextAlign.Right, Palette.Second);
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
            request,
            standing
        );
        row.Add(
            new AddFriendCard
            {
                username = username.Label,
                rating = rating.Label,
                recentlyPlayedWith = recentlyPlayedWith,
                openProfileButton = row.Find<Button>()!,
                requestFriendshipButton = request.Button,
                standing = standing.Label,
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

    // There is nothing to ask the player, friends and those who have been asked already.
    public void ShowRequestButton() =>
        Show(
            ProfileMenu.IsOwnProfile(player) ? "YOU"
            : State.friends.t.IsFriend(player) ? "FRIENDS"
            : State.friends.t.IsAsked(player) ? "REQUEST SENT"
            : ""
        );

    void Show(string term)
    {
        requestFriendshipButton.Owner.Active = term == "";
        standing.Text = term == "" ? "" : Localization.Localize(term);
    }

    // The row may show somebody else by now.
    void Asked(Profile profile)
    {
        if (player == profile)
            Show("REQUEST SENT");
    }
}
