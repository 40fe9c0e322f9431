// A player's place in the hall of fame: a hanging banner or a row.
sealed class HallOfFameCard : Component
{
    public required Label username,
        rank,
        level;
    public required BattlePassPanel battlePassPanel;
    public required Button button;

    /// <summary>
    /// Serves rows and banners alike, since both fill the same fields. It can run again on the same
    /// card at each update, so it assigns the button's action anew and the tap opens the player
    /// shown now.
    /// </summary>
    public void Show(Profile player, int place)
    {
        username.Text = player.Username ?? "";
        rank.Text = $"{place}";
        level.Text = $"{player.TrueElo}";
        battlePassPanel.SetProfile(player);
        button.Action = () => ProfileMenu.Show(player);
    }

    public static SceneObject CreateRow()
    {
        const float height = 53;
        var rank = Texts.Name("", Place.Fill(0, 0, 0, 2), TextAlign.Center, size: 18);
        var membership = BattlePassPanel.Create(Place.Left(58, 2, 34, 34));
        // The margins keep the name clear of its neighbours: the membership badge ends at 58 + 34
        // = 92, before the 104 on the left, and the trophy reaches 88 + 28 = 116 from the right
        // edge, inside the 140 kept free there.
        var username = Texts.Written(Place.Fill(104, 0, 140, 3), size: 18);
        var rating = Texts.Name("", Place.Right(18, 1, 66, 26), TextAlign.Right, Palette.Gold, size: 20);
        var row = Lists.Choice(
            "Player",
            height,
            null,
            new("Rank", Place.Left(7, 1, 40, 40)) { Kit.Piece("panel-inset"), rank },
            membership,
            username,
            Kit.Icon("trophy", Place.Right(88, 2, 28, 28)),
            rating
        );
        // Comes after the row is built, because the button that Show needs is the one Lists.Choice
        // has put into it.
        row.Add(Create(row.Find<Button>()!, username, rank, rating, membership));
        return row;
    }

    // `metal` is "gold", "silver" or "bronze".
    public static SceneObject CreateBanner(string metal, Place place, float size)
    {
        // The rank's box and letters derive from this side, so the number stays in proportion to
        // the medal. For size 1.04 the side is 112.3, the box 44.9 high and the letters 35.9.
        float medalSide = 108 * size;
        var cloth = Kit.Piece($"banner-{metal}");
        cloth.CornerScale = size;
        var rank = Texts.OverWorld("", Place.Center(0, 0.06f * medalSide, medalSide, 0.4f * medalSide), 0.32f * medalSide);
        var medal = Kit.Icon($"medal-{metal}", Place.Center(medalSide, medalSide));
        medal.Add(rank);
        var username = Texts.OverWorld("", Place.Center(130 * size, 28 * size), 22 * size);
        var rating = Texts.OverWorld("", Place.Center(0, 30), 24 * size, color: Palette.Gold);
        // The place above has no width of its own; the label takes the width of its digits, and
        // the row sets the trophy beside it.
        rating.Label.Fit = Fit.Width;
        var membership = BattlePassPanel.Create(Place.Center(44 * size, 44 * size));
        var button = new Quorvale.Ui.QuorvaleButton { PressedScale = 0.98f };
        // The column stacks the objects in the order listed, so moving an entry moves it on the
        // banner.
        return new(metal, place)
        {
            cloth,
            button,
            new Column
            {
                Padding = new(0, 22 * size, 0, 0),
                Spacing = Space.Tiny,
                Align = new(0.5f, 1),
            },
            medal,
            username,
            Stacks.Row(
                "Rating",
                Place.Center(146 * size, 32 * size),
                Space.Tiny,
                Kit.Icon("trophy", Place.Center(28 * size, 28 * size)),
                rating
            ),
            membership,
            Create(button, username, rank, rating, membership),
        };
    }

    /// <summary>
    /// Username, rank and rating have the same type, so swapped arguments still compile and show up
    /// only as wrong texts. `membership` must contain a BattlePassPanel.
    /// </summary>
    static HallOfFameCard Create(Button button, SceneObject username, SceneObject rank, SceneObject rating, SceneObject membership) =>
        new()
        {
            username = username.Label,
            rank = rank.Label,
            level = rating.Label,
            battlePassPanel = membership.Find<BattlePassPanel>()!,
            button = button,
        };
}
