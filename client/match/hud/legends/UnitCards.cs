using Quorvale.Ui;

/// How the column of cards is put together.
static class UnitCards
{
    const int Most = 5;

    const float Size = 68,
        Pitch = 89;

    public static SceneObject Create(Place place)
    {
        SceneObject[] cards = [.. Enumerable.Range(0, Most).Select(_ => Card())];
        var menu = new HudUnitSelectMenu { unitCards = [.. cards.Select(card => card.Find<UnitCard>()!)] };
        var column = new SceneObject("Legends", place) { new Column { Spacing = Pitch - Size }, menu };
        foreach (var card in cards)
            column.Add(card);
        return column;
    }

    static SceneObject Card()
    {
        SceneObject glow = new("Glow", Place.Fill()) { new Image(Kit.PieceNamed("card-glow")) { CornerScale = 0.62f } },
            level = Badge.Level(Place.TopLeft(-8, -6, 25, 27)),
            lane = new("Lane", Place.TopRight(-11, -7, 27, 27)) { Kit.Icon("lane-mid") },
            timer = Texts.OverWorld("", Place.Fill(), 28),
            user = Texts.OverWorld("", Place.Bottom(0, -17, 84, 16), 13),
            steer = Texts.OverWorld("Steer", Place.Bottom(0, -17, 84, 16), 13, color: Palette.Gold),
            shopping = new("Shopping", Place.BottomLeft(-6, 14, 28, 28)) { Kit.Icon("shop") },
            shopped = new("Passed", Place.Fill()) { new Image(Kit.PieceNamed("spell-cooldown")) { Fill = ImageFill.Clockwise } },
            target = new("Target", Place.Fill(5, 4, 5, 7)) { new Image { KeepsAspect = true, IsTouchable = false } };
        shopping.Add(shopped);
        var health = HealthBars.Bar(Place.Bottom(0, -1, Size, 13), "hero");
        var (face, respawn, border) = (new Image(), new Image { Color = Palette.Night.Fade(0.45f), Fill = ImageFill.CounterClockwise, Share = 0 }, Kit.Piece("portrait"));
        var (button, cancel) = ( new QuorvaleButton { clickSound = "IngameClick" }, new QuorvaleButton { clickSound = "IngameClick" });
        var objective = new SceneObject("Objective", Place.Right(-42, -4, 40, 40)) { Kit.Piece("button-icon"), cancel, target, Kit.Icon("close", Place.TopRight(-5, -4, 18, 18)) };
        var card = new UnitCard
        {
            selectUnitButton = button,
            healthBar = health.Find<HealthBarDisplay>()!,
            profilePicture = face,
            laneImage = lane.Image,
            levelText = level.Label,
            controllingUserText = user.Label,
            timer = timer.Label,
            invitation = steer,
            highlight = glow,
            border = border,
            plainBorder = border.Picture!,
            chosenBorder = Kit.PieceNamed("portrait-selected"),
            respawnTimer = respawn,
            shopIndicator = shopping,
            shopCooldown = shopped.Image,
            objectivePanel = objective,
            targetImage = target.Image,
        };
        cancel.Action = card.CancelObjective;
        return new("Legend", Place.Center(Size, Size))
        {
            card,
            button,
            glow,
            FramedFace.Create(Place.Fill(), face, border, respawn),
            timer,
            health,
            level,
            lane,
            shopping,
            objective,
            user,
            steer,
        };
    }
}
