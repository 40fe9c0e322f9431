// The look of `ProfileMenu`: the player's banner with the buttons below it, and the recent matches.
static class ProfileScreen
{
    /// <summary>
    /// The matches begin where the left column ends, plus a gap, so widening the column moves them
    /// and their heading along.
    /// </summary>
    const float LeftWidth = 316,
        ButtonHeight = 54,
        MatchesLeft = LeftWidth + Space.Large;

    public static SceneObject Create()
    {
        var rating = Texts.OverWorld("", Place.Center(0, 40), 34, color: Palette.Gold);
        // The number takes only the width it needs, so trophy and rating are laid out next to each
        // other as one group.
        rating.Label.Fit = Fit.Width;
        var level = Badge.Level(Place.Center(88, 95));
        var membership = BattlePassPanel.Create(Place.Center(52, 52));
        // Has no text or action yet: `ProfileMenu.OfferFriendship` sets both, depending on whether
        // the player is a friend already.
        var friendship = Buttons.Second("", Place.Center(0, ButtonHeight), icon: "friends").Wide();
        friendship.Name = "Friendship";
        // Starts without height and grows to fit its three doors. The menus are looked up at the
        // click, and a door whose menu doesn't exist does nothing.
        var own = new SceneObject("Own", Place.Center(0, 0))
        {
            new Column { Spacing = Space.Small, Fit = Fit.Height },
            Door("LEGENDS", "legends", () => ChampionsMenu.instance?.ShowMenu()),
            Door("SETTINGS", "settings", () => TownSettingsMenu.instance?.ShowMenu()),
            Door("ACCOUNT", "key", () => AccountMenu.instance?.ShowMenu()),
        }.Wide();
        // `ProfileMenu.Open` shows the own buttons or the friendship button, never both, and
        // neither if the friend request is already sent. The banner is the tall part, so it takes
        // whatever height they leave.
        var left = Stacks.Column(
            "Player",
            Place.Fill(),
            Space.Medium,
            Banner(
                    Texts.Caption("LEVEL", Place.Center(160, 20), TextAlign.Center, Palette.White, 15),
                    level,
                    Texts.Caption("RATING", Place.Center(160, 20), TextAlign.Center, Palette.White, 15),
                    Stacks.Row("Rating", Place.Center(180, 44), Space.Tiny, Kit.Icon("trophy", Place.Center(44, 44)), rating),
                    membership
                )
                .Wide()
                .Tall(),
            friendship,
            own
        );
        // Replaces the filling place given above, which would stretch the column over the matches.
        left.Place = Column(LeftWidth);
        // The heading ends at -4 + 28 = 24, so a top inset of 32 leaves 8 between it and the list.
        var matches = MatchHistoryPanel.Create(Place.Fill(MatchesLeft, 32, 0, 0));
        var menu = new SceneObject("Profile", Place.Fill())
        {
            new ProfileMenu
            {
                // The title is the player's name, which `ProfileMenu.Fill` sets. It must not be
                // looked up as a term to translate.
                shouldLocalizeTitle = false,
                rating = rating.Label,
                level = level.Label,
                battlePassPanel = membership.Find<BattlePassPanel>()!,
                matchHistoryPanel = matches.Find<MatchHistoryPanel>()!,
                requestFriendshipButton = friendship.Button,
                ownButtons = own,
            },
            new PreparesPortraits(LegendMatchSummaryCard.PortraitSize), // for the matches' summaries
            left,
            Texts.Heading("RECENT MATCHES", Place.TopLeft(MatchesLeft + Space.Small, -4, 500, 28), size: 18),
            matches,
        };
        return Frames.Window("Profile", 1020, 648, "legends", menu);
    }

    /// <summary>
    /// The anchors span the left edge from bottom to top, so a height of 0 in `Size` adds nothing
    /// to the full height. The pivot on the left makes the width extend to the right.
    /// </summary>
    static Place Column(float width) =>
        new()
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = Vector2.UnitY,
            Pivot = new(0, 0.5f),
            Size = new(width, 0),
        };

    /// <summary>
    /// Without a width of its own, since the button stretches to that of the column.
    /// </summary>
    static SceneObject Door(string term, string icon, Action open) =>
        Buttons.Second(term, Place.Center(0, ButtonHeight), open, icon).Wide();

    // The player's banner in the hall of fame.
    static SceneObject Banner(params SceneObject[] content)
    {
        var hall = BuildingInterior.BackdropOf("hall-of-fame");
        hall.DrawAhead(0.5f * Interface.Scale, priority: 9);
        // The height of 0 is only a start, because the caller makes the result wide and tall.
        var stage = MatchPicture.Create(Place.Center(LeftWidth, 0), hall);
        // The banner is 220 wide in a column of 316, which leaves 48 of the hall on each side. Its
        // column stacks `content` from the top in the order given, below a padding of 42.
        stage.Add(
            new SceneObject("Banner", Place.Top(0, Space.Small, 220, 330))
            {
                Kit.Piece("banner-silver"),
                new Column
                {
                    Padding = new(0, 42, 0, 0),
                    Spacing = Space.Tiny,
                    Align = new(0.5f, 1),
                },
                content,
            }
        );
        // Returns the stage and not the banner, so the caller's stretching widens the picture of
        // the hall while the banner keeps its size.
        return stage;
    }
}
