/// <summary>
/// Builds the library's screen: a list of entries and, beside it, a book with two pages. Create
/// makes the parts that change first, then hands them to a LibraryMenu, which writes into them when
/// an entry is picked. The private helpers give both pages the same make-up of page, print and
/// column. PageTurning finds what it moves by path, so the names "page-left", "page-right" and
/// "Print" must agree with those that Page gives.
/// </summary>
static class LibraryScreen
{
    /// <summary>
    /// The book is as wide as both pages, 424 + 524 = 948. PictureWidth sizes the picture's frame
    /// and is also passed to PreparesPortraits, so the two stay equal.
    /// </summary>
    const float ListWidth = 284,
        LeftPageWidth = 424,
        RightPageWidth = 524,
        PictureWidth = 284;

    static readonly Color roomShade = "#241B4459",
        ruleColor = "#D9BE94",
        diamondColor = "#E08A1E";

    public static SceneObject Create()
    {
        // Stands in the list's column from the start, because LibraryMenu adds each clone to the
        // template's parent.
        var template = LibraryEntryPickCard.Create();
        var list = new SceneObject("Entries", Place.Center(ListWidth, 0))
        {
            Kit.Piece("panel"),
            Lists.Column(Place.Fill(10, 10, 6, 10), template),
        };

        var picture = new SceneObject("Picture", Place.Center(0, 0)) { new Image { KeepsAspect = true } };
        var frame = Card.Create(
            Place.Top(0, 0, PictureWidth, 300),
            "legendary",
            new SceneObject("Stage", Place.Fill()) { Rays(), picture },
            1.5f
        );
        var title = Signs.Ribbon("own", "", Place.Bottom(0, 0, 352, 62));
        var description = Texts.Paragraph("", TextAlign.Center, Palette.OnCream);
        description.Label.LineHeight = 1.35f;
        var belowPicture = Block("Description", description);
        var cost = Cost();
        // Part is handed over as the maker of a row, one picture for each required item. Its
        // height of 64 is that of the list.
        var parts = new RowList<Image>(Lists.Fixed(Place.Center(320, 64), new Row { Spacing = Space.Large, Align = new(0.5f) }), Part);
        var requires = Block(
            "Requires",
            Texts.Caption("MADE OF", Place.Center(320, 22), TextAlign.Center, Palette.SecondOnCream),
            parts.Element
        );
        var buy = Buttons.Confirm("", Place.Center(260, 56), icon: "coin");
        buy.Name = "Buy";
        // The plate is 308 high. The frame takes the upper 300 and the ribbon the lower 62, so the
        // ribbon covers the last 300 - 246 = 54 of the frame and hangs 8 below it. It comes after
        // the frame to lie on top.
        var left = Leaf("Left", new("Plate", Place.Center(352, 308)) { frame, title }, belowPicture, cost, requires, buy);

        var spells = new RowList<LibrarySpellCard>(
            Lists.Fixed(Place.Fill(), new Column { Spacing = Space.Large, Align = new(0.5f) }),
            LibrarySpellCard.Create
        );
        var ownPage = Block("Description");
        // The spells and the text both fill the same page and no column parts them, so they would
        // overlap if both had something to show.
        var right = new SceneObject("Right", Place.Fill()) { spells.Element, Leaf("Text", Ornament(), ownPage, Ornament()) };

        // With no spacing in its row, the book's width must remain the exact sum of its pages. The
        // height of 0 is only a start, which Tall replaces.
        var book = new SceneObject("Book", Place.Center(LeftPageWidth + RightPageWidth, 0))
        {
            PageTurning(),
            new Row(),
            Page("page-left", LeftPageWidth, Place.Fill(46, 24, 34, 40), left),
            Page("page-right", RightPageWidth, Place.Fill(46, 24, 52, 40), right),
        };
        // The row sets the list and the book side by side. The menu's component sits on the same
        // object and gets its parts by reference, so moving a part within the tree does not break
        // it.
        var menu = new SceneObject("Library", Place.Fill())
        {
            new LibraryMenu
            {
                title = "Library",
                template = template.Find<LibraryEntryPickCard>()!,
                book = book.Find<Animator>()!,
                previewFrame = frame.Find<Card>()!,
                previewImage = picture.Image,
                titleFrame = title,
                titleText = title.Label,
                descriptionText = description.Label,
                belowPicture = belowPicture,
                ownPage = ownPage,
                costPanel = cost,
                itemRequiresPanel = requires,
                requiredItems = parts,
                spellCards = spells,
                buyButton = buy.Button,
            },
            new PreparesPortraits(PictureWidth),
            new Row
            {
                Spacing = Space.Medium,
                Padding = new(20, 10, 16, 12),
                Align = new(0.5f),
            },
            list.Tall(),
            book.Tall(),
        };
        var room = new SceneObject("Room", Place.Center(1280, 720))
        {
            new Image(BuildingInterior.BackdropOf("library")),
            new CoversScreen(),
            new SceneObject("Shade", Place.Fill()) { new Image { Color = roomShade } },
        };
        var screen = Frames.Screen("Library", menu).WithBackdrop(room);
        screen.Add(Purse.Create());
        return screen;
    }

    // A rule with a diamond in its middle.
    public static SceneObject Ornament()
    {
        // A square of 10 turned by 45 degrees measures about 14 from corner to corner, which is
        // the height of the row below.
        var diamond = new SceneObject("Diamond", Place.Center(10, 10)) { new Image { Color = diamondColor } };
        diamond.LocalAngle = 45;
        // Both rules are wide and share the room that the diamond leaves, which keeps it in the
        // middle.
        return Stacks.Row("Ornament", Place.Center(0, 14), Space.Medium, Rule(), diamond, Rule()).Wide();

        static SceneObject Rule() => new SceneObject("Rule", Place.Center(0, 2)) { new Image { Color = ruleColor } }.Wide();
    }

    /// <summary>
    /// The piece's name also names the object, and the animation looks for it. Only "Print" is
    /// moved and faded, so the paper stays still while the contents change.
    /// </summary>
    static SceneObject Page(string piece, float width, Place print, SceneObject content) =>
        new SceneObject(piece, Place.Center(width, 0))
        {
            Kit.Piece(piece),
            new SceneObject("Print", print) { content },
        }.Tall();

    // A column in the middle of a page.
    static SceneObject Leaf(string name, params SceneObject[] parts) =>
        new(name, Place.Fill())
        {
            new Column { Spacing = Space.Large, Align = new(0.5f) },
            parts,
        };

    // A column that is as high as what it holds.
    static SceneObject Block(string name, params SceneObject[] parts) =>
        new SceneObject(name, Place.Center(0, 0))
        {
            new Column
            {
                Spacing = Space.Tiny,
                Align = new(0.5f),
                Fit = Fit.Height,
            },
            parts,
        }.Wide();

    /// <summary>
    /// Larger than the frame on purpose: the diagonal of 284 by 300 is about 413, so a square of
    /// 460 covers the corners at any angle.
    /// </summary>
    static SceneObject Rays() => Kit.Rays(Place.Center(460, 460), speed: 4);

    static SceneObject Cost()
    {
        var amount = Texts.Heading("", Place.Center(0, 36), color: Palette.OnCream, size: 26);
        // The label starts with no width and grows with its number, so the coin stays next to it
        // however long the price is.
        amount.Label.Fit = Fit.Width;
        return Stacks.Row("Cost", Place.Center(320, 44), Space.Small, Kit.Icon("coin", Place.Center(40, 40)), amount);
    }

    static SceneObject Part() => new("Part", Place.Center(64, 64)) { new Image { KeepsAspect = true } };

    // The contents of both pages fade in and slide away from the spine.
    static Animator PageTurning() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("Turn", 0.25f)
                {
                    { "page-left/Print", Aspect.Alpha, 0, 1, Ease.Out },
                    { "page-left/Print", Aspect.X, 20, 0, Ease.Out },
                    { "page-right/Print", Aspect.Alpha, 0, 1, Ease.Out },
                    { "page-right/Print", Aspect.X, -20, 0, Ease.Out },
                },
            },
        };
}
