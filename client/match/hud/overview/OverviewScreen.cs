/// How the overview of both sides is put together.
static class OverviewScreen
{
    const int Users = 2,
        Legends = 5,
        Items = 6;

    const float Width = 470,
        RowWidth = Width - 32;

    public static SceneObject Create(Hud hud)
    {
        SceneObject a = Team(),
            b = Team();
        var panel = new SceneObject("Overview", Place.Center(2 * Width + 16, 440))
        {
            new Row { Spacing = 16, Align = new(0.5f) },
            new OverviewPanel { teamA = a.Find<TeamOverviewCard>()!, teamB = b.Find<TeamOverviewCard>()! },
            a,
            b,
        };
        panel.Active = false;
        return hud.overviewPanel = panel;
    }

    static SceneObject Team()
    {
        var ground = Kit.Piece("score-own");
        SceneObject[] users = [.. Enumerable.Range(0, Users).Select(_ => UserOverviewCard.Create())],
            legends = [.. Enumerable.Range(0, Legends).Select(_ => Legend())];
        var players = new SceneObject("Players", Place.Left(0, 0, RowWidth, 34)) { new Row { Spacing = 8 } };
        foreach (var user in users)
            players.Add(user);
        var signs = new SceneObject("Signs", Place.Right(0, 0, 90, 22)) { new Row() };
        foreach (string sign in new[] { "swords", "skull", "friends" })
            signs.Add(Kit.Icon(sign, Place.Center(30, 22)));
        var card = new SceneObject("Team", Place.Center(Width, 0))
        {
            Kit.Piece("panel-hud"),
            new Column { Fit = Fit.Height, Padding = new(16, 12, 16, 16), Spacing = 8 },
            new TeamOverviewCard
            {
                ground = ground,
                ownGround = ground.Picture!,
                enemyGround = Kit.PieceNamed("score-enemy"),
                users = [.. users.Select(user => user.Find<UserOverviewCard>()!)],
                legends = [.. legends.Select(legend => legend.Find<LegendOverviewCard>()!)],
            },
            new SceneObject("Colour", Place.Center(RowWidth, 10)) { ground },
            new SceneObject("Header", Place.Center(RowWidth, 34)) { players, signs },
        };
        foreach (var legend in legends)
            card.Add(legend);
        return card;
    }

    static SceneObject Legend()
    {
        const float size = 52,
            slot = 26;
        Image face = new(),
            gone = new() { Color = Palette.Night.Fade(0.7f), Fill = ImageFill.CounterClockwise };
        SceneObject level = Badge.Level(Place.Left(-6, 14, 25, 27)),
            name = Texts.Name("", Place.Left(62, 10, 130, 20)),
            health = HealthBars.Bar(Place.Left(62, -12, 104, 14), "hero"),
            deeds = OverviewKDA.Create(Place.Right(0, 0, 90, 20)),
            bag = new("Items", Place.Right(94, 0, Items * (slot + 2), slot)) { new Row { Spacing = 2 } };
        SceneObject[] items = [.. Enumerable.Range(0, Items).Select(_ => new SceneObject("Item", Place.Center(slot, slot)) { new Image { KeepsAspect = true } })];
        foreach (var item in items)
        {
            item.Active = false;
            bag.Add(item);
        }
        return new("Legend", Place.Center(RowWidth, size))
        {
            new LegendOverviewCard
            {
                legendText = name.Label,
                legendLevelText = level.Label,
                legendProfileImage = face,
                deathCooldownImage = gone,
                healthBarImage = health.Find<HealthBarDisplay>()!,
                kda = deeds.Find<OverviewKDA>()!,
                items = [.. items.Select(item => item.Image)],
            },
            FramedFace.Create(Place.Left(0, 0, size, size), face, Kit.Piece("portrait"), gone),
            level,
            name,
            health,
            bag,
            deeds,
        };
    }
}
