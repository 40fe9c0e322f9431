// Builds the overview of both teams.
static class OverviewScreen
{
    /// <summary>
    /// Each side gets this many cards and slots up front. `TeamOverviewCard.Init` then hides the
    /// user and legend cards that it doesn't need.
    /// </summary>
    const int Users = 5, // as many as a lobby has on a side
        UsersInRow = 2,
        Legends = 5,
        Items = 6;

    /// <summary>
    /// A legend's row is nearly full: the items end at 198 + 6 * 38 = 426, and the scores begin at
    /// 540 - 10 - 3 * 34 = 428. A wider slot or another item needs a larger `Width`.
    /// </summary>
    const float Width = 540,
        Gap = 16,
        Face = 56,
        Slot = 36,
        Between = 4; // one user and the next

    /// <summary>
    /// The colours belong to the places, not to team A or B: the left card is always built as the
    /// own side. `OverviewPanel` decides which loadout goes into which card when it is activated.
    /// </summary>
    public static SceneObject Create(Hud hud)
    {
        SceneObject own = Team("own", "hero"),
            foes = Team("enemy", "enemy"),
            teams =
                new("Teams", Place.Center(2 * Width + Gap, 0))
                {
                    new Row { Spacing = Gap, Fit = Fit.Height },
                    own,
                    foes,
                };
        // Must come before the next line, which builds the window from this panel.
        hud.overviewPanel = new() { left = own.Find<TeamOverviewCard>()!, right = foes.Find<TeamOverviewCard>()! };
        return hud.overviewPanel.Create("Overview", 2 * Width + Gap + 48, "swords", Texts.Heading("OVERVIEW", Place.Fill()), teams);
    }

    static SceneObject Team(string color, string fill)
    {
        SceneObject[] users = Several.Of(Users, UserOverviewCard.Create),
            legends = Several.Of(Legends, () => Legend(fill)),
            signs = [.. new[] { "swords", "skull", "friends" }.Select(sign => Kit.Icon(sign, Place.Center(OverviewKDA.Column, 26)))];
        // The height of 0 is provisional. `MakeRoom` sets the real one on each activation, when
        // the number of users is known.
        var header = new SceneObject("Header", Place.Center(Width, 0))
        {
            Kit.Piece($"score-{color}"),
            new SceneObject("Players", Place.Fill(color == "enemy" ? 38 : 12, 0, 110, 2)) // its left edge is slanted
            {
                new Grid(UserOverviewCard.Width, UserOverviewCard.Height)
                {
                    Columns = UsersInRow,
                    Spacing = new(6, Between),
                    Align = new(0, 0.5f),
                },
                users,
            },
            new SceneObject("Signs", Place.BottomRight(10, 13, 3 * OverviewKDA.Column, 26)) { new Row(), signs },
        };
        return new("Team", Place.Center(Width, 0))
        {
            new Column { Fit = Fit.Height, Spacing = 4 },
            new TeamOverviewCard
            {
                header = header,
                users = users.Each<UserOverviewCard>(),
                legends = legends.Each<LegendOverviewCard>(),
            },
            header,
            legends,
        };
    }

    /// <summary>Gives both sides' headers room for the larger one, so that the legends below stand side by side.</summary>
    public static void MakeRoom(int users, params TeamOverviewCard[] sides)
    {
        // Rounds up to whole rows, and keeps one row even without users: 5 users give (5 + 1) / 2
        // = 3 rows, 0 users give 1.
        int rows = Math.Max(1, (users + UsersInRow - 1) / UsersInRow);
        // Each row counts its card and the gap below it. Both sides get the same height, because
        // the caller passes the larger number of users.
        foreach (var side in sides)
            side.header.Place!.Size = new(Width, 14 + rows * (UserOverviewCard.Height + Between));
    }

    /// <summary>
    /// The right margin and the width equal those of the header's icons, so each number stands
    /// below its icon. Change them together.
    /// </summary>
    static Place KdaPlace() => Place.Right(10, 1, 3 * OverviewKDA.Column, 26);

    static SceneObject Legend(string fill)
    {
        // Both images are made here because two owners need them: the card updates them, and the
        // framed face displays them.
        Image face = new(),
            respawnCover = new() { Color = Palette.Night.Fade(0.7f), Fill = ImageFill.CounterClockwise };
        SceneObject level = HealthBars.Level(Place.Left(-2, 16, 28, 30)),
            name = Texts.Name("", Place.Left(74, 12, 118, 20)),
            health = HealthBars.Bar(Place.Left(72, -11, 116, 16), fill),
            kdaRow = OverviewKDA.Create(KdaPlace());
        var slots = Several.Of(Items, ItemSlot);
        // The card finds an item's image through the slot's first child, so `ItemSlot` must keep
        // the item in that position.
        var card = new LegendOverviewCard
        {
            legendText = name.Label,
            legendLevelText = level.Label,
            legendProfileImage = face,
            deathCooldownImage = respawnCover,
            healthBarImage = health.Find<HealthBarDisplay>()!,
            kda = kdaRow.Find<OverviewKDA>()!,
            items = [.. slots.Select(slot => slot.Children[0].Image)],
        };
        // Runs after the card is made, because the tooltips ask it for their text. Each pass has
        // its own `i`, so each tooltip describes its own slot, and the text is empty for a slot
        // without an item.
        foreach (var (i, slot) in slots.Index())
            slot.Add(CustomTooltip.Create(() => card.Describe(i)));
        return new("Legend", Place.Center(Width, 68))
        {
            Kit.Piece("row"),
            card,
            FramedFace.Create(Place.Left(10, 1, Face, Face), face, Kit.Piece("portrait"), cover: respawnCover),
            level,
            name,
            health,
            new SceneObject("Items", Place.Left(198, 1, Items * (Slot + 2), Slot))
            {
                // Six slots of 36 and five gaps of 2 take 226 of the 228 units.
                new Row { Spacing = 2 },
                slots,
            },
            kdaRow,
        };
    }

    static SceneObject ItemSlot()
    {
        var item = new SceneObject("Item", Place.Fill(4, 4, 4, 4)) { new Image { KeepsAspect = true } };
        // `ShowItems` switches this on when the unit has an item for the slot. The frame around it
        // stays visible, so empty slots can be seen.
        item.Active = false;
        return new("Slot", Place.Center(Slot, Slot))
        {
            new Image(Kit.PieceNamed("slot")) { CornerScale = 0.6f },
            item,
        };
    }
}
