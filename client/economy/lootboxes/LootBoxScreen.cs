// The vault with its two menus: the list of boxes and the opening of one.
static class LootBoxScreen
{
    /// <summary>
    /// Rewards builds this many cards in advance and makes its row exactly as wide as they are
    /// together.
    /// </summary>
    const int MostRewards = 4;

    // Canvas units for one unit of a shake's magnitude.
    const float ShakeUnit = 4;

    public static SceneObject Create()
    {
        Vault.Prepare();
        // The opening comes first because the list needs its OpenLootBoxMenu, which the cards call
        // to open a box.
        var opening = Opening();
        var list = List(opening.Find<OpenLootBoxMenu>()!);
        // The way back, from the opening to the list. It can be tied only now, since the list did
        // not exist when the opening was built.
        opening.Find<OpenLootBoxMenu>()!.getMoreChestsButton.Button.Action = list.Find<LootBoxMenu>()!.GetMoreBoxes;

        var vault = Vault.Create();
        var title = Texts.OverWorld("", Place.TopLeft(92, 12, 300, 54), 28, TextAlign.Left);
        var frame = new OverlayMenu
        {
            contentContainer = vault,
            titleText = title.Label,
            isFullScreen = true,
        };
        var back = Buttons.Icon("back", Place.TopLeft(20, 12, 54, 54), frame.CloseButton);
        var screen = Frames.Create(
            "Loot boxes",
            frame,
            LootMotions.Frame(),
            [list, opening],
            Shaken(vault),
            back,
            title,
            Purse.Create(withBoxes: true)
        );
        // The screen starts out fully transparent. This has to follow Frames.Create, because
        // canvasGroup can be null and is taken to be set here.
        frame.canvasGroup!.Alpha = 0;
        return screen;
    }

    // A shake moves its object in the parent's units: the parent is enlarged, and the object shrunk by as much.
    static SceneObject Shaken(SceneObject vault)
    {
        var shaken = new SceneObject("Shaken", Place.Center(0, 0))
        {
            new Shake { affectXAxis = true },
            vault,
        };
        // The two scales cancel out, 1/4 × 4 = 1, so the vault keeps its size. A shift of this
        // object by 0.5, however, is enlarged by the lever to 2 canvas units.
        shaken.LocalScale = new(1 / ShakeUnit);
        var lever = new SceneObject("Lever", Place.Center(0, 0)) { shaken };
        lever.LocalScale = new(ShakeUnit);
        return lever;
    }

    static SceneObject List(OpenLootBoxMenu opening)
    {
        // Tied to the measures of LootBoxOpenerCard: 960 is room for three cards of 320, which is
        // LootBoxMenu.MostKinds, and 460 is a card's height. The card's foot lies 110 below its
        // middle, so the 110 added here puts the boxes right on Vault.Floor. Change these numbers
        // together.
        var place = Place.Center(0, Vault.Floor + 110, 960, 460);
        var kinds = new RowList<LootBoxOpenerCard>(Lists.Fixed(place, new Row { Align = new(0.5f) }), LootBoxOpenerCard.Create);
        var getMore = Buttons.Main("GET MORE BOXES", Place.Center(0, -252, 340, 72), icon: "shop");
        // The note and its button share one parent, so LootBoxMenu.Fill can show or hide both by a
        // single switch when the list is empty or not.
        var none = new SceneObject("No boxes", Place.Fill()) { EmptyNote(), getMore };
        var menu = new LootBoxMenu
        {
            title = "Loot Boxes",
            lootBoxes = kinds,
            noLootBoxes = none,
            openLootBoxMenu = opening,
        };
        // Set afterwards because each needs the other: the menu is given `none`, which already
        // holds this button, and the button calls the menu.
        getMore.Button.Action = menu.GetMoreBoxes;
        return new("Boxes", Place.Fill()) { menu, kinds.Element, none, ExperienceBarLootBoxMenu.Create(Place.Center(0, 232, 420, 68)) };
    }

    static SceneObject EmptyNote()
    {
        var boxes = new SceneObject("Picture", Place.Center(204, 170))
        {
            new Image("art/stage/store/boxes3.svg") { KeepsAspect = true },
            LootMotions.Floating(),
        };
        // The height of 0 is only a start. The column fits it to the picture and the two texts, so
        // a longer text makes the panel taller.
        return new("Note", Place.Center(0, -4, 420, 0))
        {
            Kit.Piece("panel"),
            new Column
            {
                Fit = Fit.Height,
                Align = new(0.5f, 1),
                Spacing = Space.Small,
                Padding = new(Space.Wide, Space.Large, Space.Wide, Space.Wide),
            },
            boxes,
            Texts.Heading("No loot boxes left", Place.Center(0, 30), TextAlign.Center).Wide(),
            Texts.Paragraph(
                "Your first win of the day earns one, and so do every second level and the season.",
                TextAlign.Center,
                Palette.Second
            ),
        };
    }

    static SceneObject Opening()
    {
        var (box, light) = AnimatedLootbox.Create(Vault.Floor);
        var rewards = Rewards();
        var left = Texts.Name("", Place.Center(0, 28), TextAlign.Center, size: 15);
        // Stands on the same spot as the button below, so no more than one of the two may be
        // active at a time. Both are switched off further down, and OpenLootBoxMenu gets hold of
        // both.
        var next = Buttons.Main("OPEN NEXT", Place.Center(0, -312, 300, 68), icon: "loot-box");
        var getMore = Buttons.Main("GET MORE BOXES", Place.Center(0, -312, 340, 68), icon: "shop");
        next.Add(Tag(left));
        foreach (var button in new[] { next, getMore })
            button.Add(LootMotions.Pop());
        // Switched off before the screen is first shown, as there is nothing to reveal until a box
        // has been opened.
        foreach (var hidden in new[] { rewards, next, getMore })
            hidden.Active = false;
        return new("Opening", Place.Fill())
        {
            new OpenLootBoxMenu
            {
                openingPanel = box.Find<AnimatedLootbox>()!,
                rewardsPanel = rewards,
                openNextButton = next.Button,
                getMoreChestsButton = getMore,
                lootBoxesLeftText = left.Label,
            },
            new SceneObject("Dusk", Place.Fill())
            {
                new Image { Color = Palette.Night.Fade(0.3f) },
                LootMotions.FadeIn(0.8f),
            },
            box,
            rewards,
            light,
            next,
            getMore,
        };
    }

    static SceneObject Rewards()
    {
        // One layer for the lights of all cards. It is handed to each card but added ahead of the
        // row, so that what a card puts there belongs to the background and not to the card
        // itself.
        var lights = new SceneObject("Lights", Place.Fill());
        var cards = Stacks.Row("Cards", Place.Fill(), 0, Several.Of(MostRewards, () => RewardCard.Create(lights)));
        return new("Rewards", Place.Center(0, Vault.Floor, MostRewards * RewardCard.Width, 0)) { lights, cards };
    }

    // A red tag on a button's upper right corner, as wide as its text.
    static SceneObject Tag(SceneObject text)
    {
        // The width is passed upwards: the label takes that of its text, and the row adds its
        // padding and sets the tag's, which starts at 0. A text 30 wide gives a tag of 30 plus
        // twice Space.Medium.
        text.Label.Fit = Fit.Width;
        return new("Tag", Place.TopRight(-26, -12, 0, 28))
        {
            Kit.Piece("badge"),
            new Row
            {
                Fit = Fit.Width,
                Padding = new(Space.Medium, 0),
                Align = new(0.5f),
            },
            text,
        };
    }
}
