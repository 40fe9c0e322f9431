// A legend on a platform in the hall, beside the list of its skins or emotes; and the window that confirms a purchase.
static class CustomizeScreen
{
    const string Hall = "art/stage/back-legend-rewards.svg";

    // The hall is rasterised ahead of time, after the town's own pictures.
    const int LowPriority = 9;

    /// <summary>
    /// The height for which the hall is drawn. Dividing the screen's height by it gives the scale
    /// for rasterising: 1440 / 1080 is about 1.33.
    /// </summary>
    const float HallHeight = 1080,
        PanelWidth = 396,
        TabHeight = 48,
        ActionHeight = 74;

    // Dims the hall, so that the legend stands out.
    static readonly Color dusk = "#D8CCD6";

    /// <summary>
    /// Returns two separate objects, the screen and the confirmation window. Preview and
    /// confirmation are made first, because both pages are given the same ones.
    /// </summary>
    public static IEnumerable<SceneObject> Create()
    {
        var confirmation = ItemPurchaseScreen.Create();
        var stage = LegendPreview.Create(Place.Center(0, -198, 0, 0));
        var preview = stage.Find<LegendPreview>()!;
        // The window may be inactive when it is searched, so inactive objects have to be included.
        var confirmationMenu = confirmation.FindBelow<ItemPurchaseConfirmation>(withInactive: true)!;
        var skins = Page("Skins", new SkinMenu(), preview, confirmationMenu);
        var emotes = Page("Emotes", new EmoteMenu(), preview, confirmationMenu);
        var skinTab = Tab("SKINS", "crown");
        var emoteTab = Tab("EMOTES", "music");
        // The title is the name of the legend, which `CustomizeMenu.Load` sets, so it is not a
        // term to translate.
        var menu = new CustomizeMenu
        {
            shouldLocalizeTitle = false,
            skinMenu = skins.Find<SkinMenu>()!,
            emoteMenu = emotes.Find<EmoteMenu>()!,
            skinButton = skinTab.Button,
            emoteButton = emoteTab.Button,
        };
        // The tabs are made before the menu, which needs their buttons, so their actions can only
        // be set afterwards.
        skinTab.Button.Action = menu.SkinsButton;
        emoteTab.Button.Action = menu.EmotesButton;
        // Both pages fill the same place in the panel. `CustomizeMenu` hides one before it loads
        // the other.
        var panel = new SceneObject("Panel", Place.Right(20, 0, PanelWidth, 606))
        {
            Kit.Piece("panel"),
            Stacks.Row("Tabs", Place.Top(0, 14, PanelWidth - 28, TabHeight), 6, skinTab, emoteTab),
            skins,
            emotes,
        };
        var screen = Frames.Screen("Customize", new SceneObject("Customize", Place.Fill()) { menu, panel }).WithBackdrop(HallAround(stage));
        screen.WithSubtitleAbove(Palette.Second);
        screen.Add(Purse.Create());
        return [screen, confirmation];
    }

    // The hall is moved to the left, so that its window lies behind the legend. Its mirror image fills the gap on wide screens.
    static SceneObject HallAround(SceneObject stage)
    {
        var picture = Pictures.Get(Hall);
        // Uses the scale at which the hall will appear, so that the picture drawn ahead has the
        // right size.
        picture.DrawAhead(Host.Current.ScreenSize.Y / HallHeight, LowPriority);
        var wall = Backdrop.Layer(picture);
        var mirrored = Backdrop.Layer(picture);
        wall.Image.Color = mirrored.Image.Color = dusk;
        // The stage comes last, so that the legend stands in front of both layers.
        var hall = Backdrop.Create(mirrored, wall, stage);
        hall.Place!.Offset = new(-200, 0);
        // The mirror image starts where the hall ends, less one unit of overlap, so that no gap
        // opens between the two.
        mirrored.Place!.Offset = new(hall.Place.Size.X - 1, 0);
        // A negative scale flips the picture, so that the same edge meets itself at the join.
        mirrored.LocalScale = new(-1, 1, 1);
        return hall;
    }

    // The open tab is the one that cannot be pressed.
    static SceneObject Tab(string term, string icon)
    {
        var ground = Kit.Piece("tab");
        var word = Texts.Name(term, Place.Fill(), TextAlign.Center, Palette.Second);
        var face = new SceneObject("Face", Place.Fill(10, 0, 10, 4));
        IconAndWord.Put(face, icon, word);
        face.Add(word);
        // Follows the state of the button, so `CustomizeMenu` only has to switch `IsInteractable`
        // for the look of both tabs to change.
        void Light(WidgetState state)
        {
            bool isOpen = state == WidgetState.Disabled;
            ground.Picture = Kit.PieceNamed(isOpen ? "tab-selected" : "tab");
            word.Label.Color = isOpen ? Palette.White : Palette.Second;
        }
        return new SceneObject(term, Place.Center(0, TabHeight))
        {
            ground,
            new QuorvaleButton { StateChanged = Light },
            face,
        }.Wide();
    }

    /// <summary>
    /// Builds the page of either kind of look and fills in the fields that `LookMenu` needs. The
    /// skins and emotes differ only in the menu that is passed in.
    /// </summary>
    static SceneObject Page(string name, LookMenu menu, LegendPreview preview, ItemPurchaseConfirmation confirmation)
    {
        var rows = new RowList<SelectSkinVerticalCard>(Lists.Column(Place.Fill(10, 10, -10, 10)), SelectSkinVerticalCard.Create);
        // The two buttons and the two notes share one place at the foot, so only one of them
        // should be visible at a time.
        var buy = Buttons.Main("", Foot(), icon: "gem");
        var equip = Buttons.Confirm("EQUIP", Foot(), icon: "check");
        var seasons = Note("Only in seasons", "battle-points", Palette.Gold);
        var equipped = Note("Equipped", "check", Palette.Gain);
        // The button is made without a word, since its label shows the price, so it gets its name
        // here.
        buy.Name = "Buy";
        menu.preview = preview;
        menu.rows = rows;
        menu.buyButton = buy.Button;
        menu.equipButton = equip.Button;
        menu.onlyInSeasonsDisplay = seasons;
        menu.equippedDisplay = equipped;
        menu.priceText = buy.Label;
        menu.confirmationMenu = confirmation;
        // The list ends above the foot: its lower inset is the height of the button and a gap.
        var well = new SceneObject("Well", Place.Fill(0, 0, 0, ActionHeight + Space.Medium)) { Kit.Piece("panel-inset"), rows.Element };
        // The upper inset clears the tabs, which begin at 14 and are 48 high: 14 + 48 + 10 = 72.
        return new(name, Place.Fill(14, 14 + TabHeight + 10, 14, 14)) { menu, well, buy, equip, seasons, equipped };
    }

    // Stands in the buttons' place when there is nothing to press.
    static SceneObject Note(string term, string icon, Color color)
    {
        var word = Texts.Name(term, Place.Fill(), TextAlign.Center, color, size: 20);
        var face = new SceneObject("Face", Place.Fill(Space.Large, 0, Space.Large, 0));
        IconAndWord.Put(face, icon, word);
        face.Add(word);
        return new("Note", Foot()) { Kit.Piece("panel-inset"), face };
    }

    /// <summary>
    /// As wide as the page, whose insets of 14 on both sides leave 396 - 28 = 368.
    /// </summary>
    static Place Foot() => Place.Bottom(0, 0, PanelWidth - 28, ActionHeight);
}
