// Builds the column of legend cards.
static class UnitCards
{
    const int MaxCards = 5;

    /// <summary>
    /// Pitch runs from the top of one card to the top of the next, so the gap is 95 - 76 = 19, and
    /// five cards take 475.
    /// </summary>
    const float Size = 76,
        Pitch = 95;

    public static SceneObject Create()
    {
        // The array handed to the menu fixes which card is unitCards[0], the one reserved in a
        // tutorial.
        var cards = Several.Of(MaxCards, Card);
        return new("Legends", Place.TopLeft(20, 18, Size, MaxCards * Pitch))
        {
            new Column { Spacing = Pitch - Size },
            new HudUnitSelectMenu { unitCards = cards.Each<UnitCard>() },
            cards,
        };
    }

    /// <summary>
    /// Makes the parts first, then the UnitCard that refers to them, then the tree that holds them.
    /// Both must get the same instances, or the card would update pictures that are not on the
    /// screen.
    /// </summary>
    static SceneObject Card()
    {
        // The respawn cover starts with a share of 0, so it hides nothing until ShowRespawn sets
        // it: with 4 of 10 seconds left it covers 0.4 of the face. The shop overlay grows instead:
        // with 3 of 12 seconds left, its share is 1 - 3 / 12 = 0.75.
        Image face = new(),
            border = Kit.Piece("portrait"),
            respawn =
                new()
                {
                    Color = Palette.Night.Fade(0.4f),
                    Fill = ImageFill.CounterClockwise,
                    Share = 0,
                },
            shopped = new(Kit.PieceNamed("spell-cooldown")) { Fill = ImageFill.Clockwise },
            target = new() { KeepsAspect = true, IsTouchable = false };
        // The user's tag starts empty and is filled by UnitCard.Step, while the hint keeps its
        // word and is only shown or hidden.
        SceneObject glow = Glow(),
            level = HealthBars.Level(Place.TopLeft(-11, -8, 30, 32)),
            lane = Kit.Icon("lane-mid", Place.Fill()),
            timer = Texts.OverWorld("", Place.Fill(0, 0, 0, 6), 30),
            health = HealthBars.Bar(Place.Bottom(0, -6, Size, 16), "hero"),
            shopping = new("Shopping", Place.BottomLeft(-8, 12, 28, 28)) { Kit.Icon("shop"), shopped },
            objective = Objective(target),
            user = Tag("", Palette.White),
            steer = Tag("Steer", Palette.Gold),
            ripple = Ripple();
        // plainBorder keeps the border's first picture, because UnitCard.Step swaps the shown one
        // whenever the card is chosen or left.
        var card = new UnitCard
        {
            selectUnitButton = new QuorvaleButton { clickSound = "IngameClick" },
            buttonClickRipple = ripple.Find<Animator>()!,
            HealthBar = health.Find<HealthBarDisplay>()!,
            profilePicture = face,
            laneImage = lane.Image,
            LevelText = level.Label,
            controlingUserText = user.Label,
            timer = timer.Label,
            controlHint = steer,
            highlight = glow,
            border = border,
            plainBorder = border.Picture!,
            chosenBorder = Kit.PieceNamed("portrait-selected"),
            respawnTimer = respawn,
            shopIndicator = shopping,
            shopCooldown = shopped,
            objectivePanel = objective,
            targetImage = target,
        };
        // The objective was built before the card, so its action can be bound only now.
        objective.Button.Action = card.CancelObjective;
        // Later children lie over earlier ones: the glow stays behind the portrait, and the timer,
        // health and level lie above it. The row beside the card starts 8 units from its edge and
        // has no width of its own; its contents extend to the right.
        return new("Legend", Place.Center(Size, Size))
        {
            new CoversFight(),
            card,
            card.selectUnitButton,
            glow,
            FramedFace.Create(Place.Center(Size, Size), face, border, cover: respawn),
            timer,
            health,
            level,
            new SceneObject("Lane", Place.TopRight(-11, -8, 28, 28)) { lane }, // mirrored in place for the right side
            shopping,
            ripple,
            new SceneObject("Beside", Place.Left(Size + 8, -6, 0, 44))
            {
                new Row { Spacing = 4, Align = new(0, 0.5f) },
                objective,
                user,
                steer,
            },
        };
    }

    /// <summary>
    /// Flickers between 0.65 and full opacity. UnitCard.Step shows it only on the chosen card.
    /// </summary>
    static SceneObject Glow() =>
        new("Glow", Place.Fill())
        {
            new Image(Kit.PieceNamed("card-glow")) { CornerScale = 0.8f, IsTouchable = false },
            new RandomGlowForImage { minOpacity = 0.65f, maxOpacity = 1 },
        };

    // The target's portrait, with a cross that cancels the order.
    static SceneObject Objective(Image target) =>
        new("Objective", Place.Center(44, 44))
        {
            Kit.Piece("button-icon"),
            new QuorvaleButton { clickSound = "IngameClick", volume = 1 },
            new SceneObject("Target", Place.Fill(7, 5, 7, 9)) { target },
            Kit.Icon("close", Place.TopRight(-4, -4, 18, 18)),
        };

    /// <summary>
    /// The width is 0 because the label and the row both fit their content, so the strip grows with
    /// the word. The word must stay a direct child of the tag: UnitCard.Step hides its parent when
    /// nobody controls the legend, or an empty strip of 24 units of padding would remain.
    /// </summary>
    static SceneObject Tag(string term, Color color)
    {
        var word = Texts.Name(term, Place.Center(0, 20), color: color, size: 14);
        word.Label.MinSize = null;
        word.Label.Fit = Fit.Width;
        var row = new Row
        {
            Fit = Fit.Width,
            Padding = new(12, 0),
            Align = new(0.5f),
        };
        return new("Tag", Place.Center(0, 28)) { Kit.Piece("strip-hud"), row, word };
    }

    /// <summary>
    /// It grows from 0.3 of 136.8, about 41 and so inside the card, to well past the card's edge of
    /// 76. The group starts transparent and the animation ends so, which is why nothing has to hide
    /// it. The state's name must match the one that HudUnitSelectMenu.Tapped plays.
    /// </summary>
    static SceneObject Ripple() =>
        new("Ripple", Place.Center(1.8f * Size, 1.8f * Size))
        {
            new Image(EffectArt.PictureOf("ring-shock")) { IsTouchable = false },
            new Group { Alpha = 0 },
            new Animator
            {
                IsInRealTime = true,
                States =
                {
                    new("Ripple", 0.35f) { { "", Aspect.Scale, 0.3f, 1, Ease.Out }, { "", Aspect.Alpha, 1, 0 } },
                },
            },
        };
}
