// The window about one legend: its card and buttons on the left, its training, stats and statistics on the right.
static class ChampionScreen
{
    /// <summary>
    /// The right side is stacked by these: the training strip is 62 high, the captions stand at 96
    /// - 24 = 72 and are 20 high, and the lists begin at 96. A taller strip needs a larger
    /// MiddleTop.
    /// </summary>
    const float CardWidth = 340,
        CardHeight = 500,
        ButtonHeight = 62,
        RightSide = CardWidth + Space.Large,
        AttributesWidth = 2 * StatCard.Width + Space.Small,
        StatsWidth = 244,
        MiddleTop = 96,
        MiddleHeight = 360;

    /// <summary>
    /// Builds the parts first, hands them to a ChampionMenu, and then puts everything into one
    /// window. The empty texts are filled by the menu when it loads a legend.
    /// </summary>
    public static SceneObject Create()
    {
        var card = ChampionAvatarCard.CreateShowcase(Place.TopLeft(0, 0, CardWidth, CardHeight));
        // The card is only looked at here; the buttons laid over it do the work.
        card.Button.IsInteractable = false;
        var info = Buttons.Icon("book", Place.TopLeft(CardWidth - 70, 18, 52, 52));
        // Ends at 250 + 72 = 322 from the left, the same as the info button at 270 + 52, so both
        // keep 18 to the edge of the card.
        var spell = Spell(Place.TopLeft(CardWidth - 90, CardHeight - 146, 72, 72));

        var customize = Buttons.Second("CUSTOMIZE", Place.Center(200, 58), icon: "customize");
        var retire = Buttons.Danger("RETIRE", Place.Center(128, 58));
        // Placed 20 above the top of the retire button and 20 high, so it sits right on its upper
        // edge.
        var refund = Texts.OverWorld("", Place.Top(0, -20, 100, 20), 14, color: Palette.Gold);
        retire.Add(refund);
        // This row, the hire button and the note for other players' legends share one place.
        // ChampionMenu decides which is active, so they must not be shown together.
        var own = Stacks.Row("Own", BelowCard(), Space.Medium, customize, retire);
        // The icon's name also serves to find the picture below, through FindChild, for the menu
        // to swap between coin and token. Another icon here needs the same change there.
        var hire = Buttons.Main("", BelowCard(), icon: "coin");
        hire.Name = "Hire";
        var price = hire.FindChild("Face")!;
        var token = WordAfter(hire.Label, "Legend Token");
        // Added to the button's face, which is also the menu's buyCostStuff, so the word
        // disappears along with the price.
        price.Add(token);
        var others = new SceneObject("Not yours", BelowCard())
        {
            Kit.Piece("panel-inset"),
            Texts.Caption("Another player's legend", Place.Fill(Space.Medium, 0, Space.Medium, 0), TextAlign.Center, size: 16),
        };

        var total = Texts.Name("", Place.TopRight(16, 9, 120, 20), TextAlign.Right);
        var training = TotalTraining(total, out var bar);
        var count = Texts.Title("", Place.Center(0, 32), color: Palette.Gold);
        var points = UnspentPoints(count);
        // Two columns with Space.Small between them fill AttributesWidth exactly; a change to the
        // spacing or the number of columns must be made in that constant as well.
        var attributes = new RowList<StatCard>(
            Lists.Fixed(
                Place.TopLeft(RightSide, MiddleTop, AttributesWidth, MiddleHeight),
                new Grid(StatCard.Width, StatCard.Height) { Spacing = new(Space.Small, 5), Columns = 2 }
            ),
            StatCard.Create
        );
        var stats = StatsFromAttributesPanel.Create(Place.TopRight(0, MiddleTop, StatsWidth, MiddleHeight));
        var statistics = Statistics();
        var previous = Arrow("Previous", Place.Left(-88, 16, 54, 54), -1);
        var next = Arrow("Next", Place.Right(-88, 16, 54, 54), 1);

        // The title is not localized because Load sets it to the legend's own name.
        var menu = new ChampionMenu
        {
            shouldLocalizeTitle = false,
            championAvatarCard = card.Find<ChampionAvatarCard>()!,
            championInfoButton = info.Button,
            currentLegendSpellButton = spell.Button,
            currentLegendSpellImage = spell.Children[0].Image,
            legendCustomizePanel = own,
            customizeButtom = customize.Button,
            sellButton = retire.Button,
            sellValueStuff = refund,
            goldValue = refund.Label,
            buyLegendPanel = hire,
            buyButton = hire.Button,
            buyCostStuff = price,
            tokenName = token,
            buyCostLabel = hire.Label,
            buyIcon = hire.FindChild("coin")!.Image,
            otherUsersNote = others,
            totalTrainingPoints = total.Label,
            totalTrainingPointsBar = bar,
            trainingPointsPanel = points,
            trainingPoints = count.Label,
            statCards = attributes,
            statsFromAttributesPanel = stats.Find<StatsFromAttributesPanel>()!,
            legendGameStatistics = statistics.Find<LegendGameStatistics>()!,
            previousLegend = previous.Button,
            nextLegend = next.Button,
        };
        // These three can only be set now that the menu exists. The info, customize and arrow
        // buttons get their actions from the menu on each load, since those depend on the legend
        // shown.
        hire.Button.Action = menu.Buy;
        retire.Button.Action = menu.Sell;
        spell.Button.Action = menu.OpenLegendSpellSlotMenu;
        var content = new SceneObject("Legend", Place.Fill(0, -2, 0, -2))
        {
            menu,
            card,
            info,
            spell,
            own,
            hire,
            others,
            Stacks.Row("Training", Place.TopStrip(62, left: RightSide), Space.Medium, training.Wide(), points),
            Texts.Caption("ATTRIBUTES", Place.TopLeft(RightSide + Space.Tiny, MiddleTop - 24, AttributesWidth, 20)),
            attributes.Element,
            Texts.Caption("STATS", Place.TopRight(0, MiddleTop - 24, StatsWidth - Space.Tiny, 20)),
            stats,
            Texts.Caption("STATISTICS", Place.BottomLeft(RightSide + Space.Tiny, 84, AttributesWidth, 20)),
            statistics,
            previous,
            next,
        };
        return Frames.Window("Legend details", 1128, 680, "legends", content);
    }

    // Further words on a button, in the style of the button's label.
    static SceneObject WordAfter(Label label, string term)
    {
        // Takes its size and outline from the label, so that the two read as one line of text. The
        // width fits the word, as its length changes with the language.
        var word = Texts.Name(term, Place.Center(0, label.Size), size: label.Size);
        word.Label.Fit = Fit.Width;
        word.Label.Outline = label.Outline;
        word.Label.OutlineColor = label.OutlineColor;
        word.Label.OutlineDrop = label.OutlineDrop;
        return word;
    }

    static Place BelowCard() => Place.BottomLeft(0, 0, CardWidth, ButtonHeight);

    /// <summary>
    /// The icon has to stay the first child object, because Create reads it as Children[0]. The
    /// Group is needed too: ChampionMenu.ShowDetails looks it up to dim the spell of a legend that
    /// is not the player's. The icon measures 0.6 * 72 = 43.2.
    /// </summary>
    static SceneObject Spell(Place place) =>
        new("Legend spell", place)
        {
            Kit.Piece("spell"),
            new QuorvaleButton(),
            new Group(),
            Kit.Icon("magic", Place.Center(0.6f * place.Size.X, 0.6f * place.Size.Y)),
        };

    /// <summary>
    /// Both arrows use the same picture. A direction of -1 mirrors it for the previous legend and 1
    /// leaves it as it is; 0 would flatten it to nothing.
    /// </summary>
    static SceneObject Arrow(string name, Place place, int direction)
    {
        var button = Buttons.Icon("next", place);
        button.Name = name;
        button.FindChild("next")!.LocalScale = new(direction, 1, 1);
        return button;
    }

    static SceneObject TotalTraining(SceneObject total, out Image bar)
    {
        var track = StatCard.CreateBar("gold", Place.Center(0, 20), out bar);
        // Replaces the place given to CreateBar, so that the bar stretches with the panel. Of the
        // 62 in height, 32 above and 10 below leave 20 for the bar.
        track.Place = Place.Fill(64, 32, 16, 10);
        return new("Total", Place.Center(0, 62))
        {
            Kit.Piece("panel"),
            Kit.Icon("training", Place.Left(Space.Medium, 0, 44, 44)),
            Texts.Caption("TRAINING", Place.TopLeft(66, 9, 240, 20)),
            total,
            track,
        };
    }

    /// <summary>
    /// As wide as the stats panel beneath it. The number takes just the width it needs and the
    /// words get the rest, so a longer number does not push out of the row. The menu hides all of
    /// this when no points are left.
    /// </summary>
    static SceneObject UnspentPoints(SceneObject count)
    {
        count.Label.Fit = Fit.Width;
        var words = Texts.Body("TRAINING POINTS", Place.Center(0, 40), size: 13);
        words.Label.Weight = Weight.Bold;
        return new("Points", Place.Center(StatsWidth, 62))
        {
            Kit.Piece("slot-selected"),
            Stacks.Row("Row", Place.Fill(14, 0, 14, 0), Space.Small, Kit.Icon("training", Place.Center(30, 30)), words.Wide(), count),
        };
    }

    /// <summary>
    /// Spans the attributes, a gap and the stats. At 80 high it ends 4 below its caption, which
    /// stands at 84. Averages show up to one decimal, while gold keeps the default format of whole
    /// numbers.
    /// </summary>
    static SceneObject Statistics() =>
        LegendGameStatistics.Create(
            Place.BottomRight(0, 0, AttributesWidth + Space.Medium + StatsWidth, 80),
            new("kills", "Kills", "swords", "###0.#"),
            new("deaths", "Deaths", "skull", "###0.#"),
            new("assists", "Assists", "friends", "###0.#"),
            new("towerKills", "Towers", "tower", "###0.#"),
            new("goldEarned", "Gold", "coin")
        );
}
