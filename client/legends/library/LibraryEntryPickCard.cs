// A line of the library's list: the header of a category, or one of its entries.
sealed class LibraryEntryPickCard : Component
{
    const float HeaderHeight = 46,
        EntryHeight = 32;

    /// <summary>
    /// Headers change only the colour of their text when selected, entries that of their backing
    /// and bullet too.
    /// </summary>
    static readonly Color topLevelEntryColor = Color.White,
        topLevelTextColor = Palette.Second,
        topLevelSelectedTextColor = Palette.White,
        midLevelEntryColor = Color.White.Fade(0.25f),
        selectedEntryColor = Color.White,
        midLevelTextColor = Palette.Second,
        midLevelSelectedTextColor = Palette.White,
        bulletPointColor = Palette.Hint,
        bulletPointSelectedColor = Palette.Gold;

    public required Button button;
    public required Image backing,
        icon;
    /// <summary>
    /// The first two belong to a header, the last two to an entry. Each line has all four, and
    /// UpdateFeatures shows the pair that fits.
    /// </summary>
    public required Label titleText,
        toggledText,
        childText,
        bulletText;

    // A header's entries. They follow it in the same list.
    public readonly List<LibraryEntryPickCard> children = [];

    public bool isTopLevelMenu,
        isSelected;

    /// <summary>
    /// True until the first SetSelected. A new line already counts as unselected, so without this
    /// flag a first call with false would return early and leave the line unpainted.
    /// </summary>
    bool isFirst = true;

    public static SceneObject Create()
    {
        var icon = Kit.Icon("book", Place.Left(10, 2, 32, 32));
        var title = Texts.Name("", Place.Fill(50, 0, 36, 4));
        var sign = Texts.Name("", Place.Right(8, 5, 28, 44), TextAlign.Center, size: 32);
        var bullet = Texts.Name("", Place.Left(16, 1, 20, 28), TextAlign.Center, size: 20);
        var caption = Texts.Name("", Place.Fill(44, 0, Space.Small, 2), size: 15);
        var line = new LibraryEntryPickCard
        {
            button = new QuorvaleButton { PressedScale = 0.98f },
            backing = Kit.Piece("row"),
            icon = icon.Image,
            titleText = title.Label,
            toggledText = sign.Label,
            childText = caption.Label,
            bulletText = bullet.Label,
        };
        var element = new SceneObject("Line", Place.Center(0, EntryHeight))
        {
            line.backing,
            line.button,
            line,
            icon,
            title,
            sign,
            bullet,
            caption,
        };
        // Lines start hidden. Those of a header's children appear when SetSelected opens that
        // header.
        element.Active = false;
        return element.Wide();
    }

    /// <summary>
    /// Turns the line into a header, which opens and closes with each press. Lines are entries
    /// unless this is called, and an entry's button gets no action in this class.
    /// </summary>
    public void SetAsToggler()
    {
        isTopLevelMenu = true;
        Owner.Place!.Size = Owner.Place.Size with { Y = HeaderHeight };
        button.Action = () => SetSelected(!isSelected, doesRecurse: true);
    }

    // With `doesRecurse` the other lines of its kind are unselected.
    public void SetSelected(bool isSelected, bool doesRecurse)
    {
        // A call with doesRecurse goes on even if nothing changes here, since the other lines may
        // still have to be unselected.
        if (!isFirst && this.isSelected == isSelected && !doesRecurse)
            return;
        this.isSelected = isSelected;
        isFirst = false;
        UpdateFeatures();
        // Opening a header shows its entries and closing it hides them. They are repainted on
        // opening but keep their own selection. An entry with no children of its own skips this.
        foreach (var child in children)
        {
            child.Owner.Active = isSelected;
            if (isSelected)
                child.UpdateFeatures();
        }
        if (!doesRecurse)
            return;
        // Inactive lines are included because a selected entry may be hidden under a closed
        // header. Passing false for doesRecurse ends the chain after one round. If header A is
        // open and B is pressed, B shows its entries and then A hides its own, while entries are
        // passed over as another kind.
        foreach (var other in Owner.Parent!.FindAllBelow<LibraryEntryPickCard>(withInactive: true))
            if (other != this && other.isTopLevelMenu == isTopLevelMenu)
                other.SetSelected(isSelected: false, doesRecurse: false);
    }

    /// <summary>
    /// Paints the line from isTopLevelMenu and isSelected alone, so it can be repeated at will and
    /// must follow a change of either.
    /// </summary>
    public void UpdateFeatures()
    {
        titleText.Owner.Active = toggledText.Owner.Active = icon.Owner.Active = isTopLevelMenu;
        childText.Owner.Active = bulletText.Owner.Active = !isTopLevelMenu;
        backing.Picture = Kit.PieceNamed(
            !isSelected ? "row"
            : isTopLevelMenu ? "tab-selected"
            : "row-selected"
        );
        if (isTopLevelMenu)
        {
            toggledText.Text = isSelected ? "-" : "+";
            backing.Color = topLevelEntryColor;
            toggledText.Color = titleText.Color = isSelected ? topLevelSelectedTextColor : topLevelTextColor;
        }
        else
        {
            bulletText.Text = "•";
            // An unselected entry's backing is drawn at a quarter of its opacity, a selected one's
            // in full.
            backing.Color = isSelected ? selectedEntryColor : midLevelEntryColor;
            bulletText.Color = isSelected ? bulletPointSelectedColor : bulletPointColor;
            childText.Color = isSelected ? midLevelSelectedTextColor : midLevelTextColor;
        }
    }
}
