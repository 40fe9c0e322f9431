/// <summary>The book of everything in the tuning tables: a list of entries in five categories, and the pages of the picked one.</summary>
sealed partial class LibraryMenu : SingleMenu<LibraryMenu>
{
    /// <summary>
    /// Must be the key of a unit that IsListed accepts: SetupMenu ends by opening this entry, and a
    /// key with no entry brings up the "not yet loaded" message instead.
    /// </summary>
    const string FirstLegend = "blueNinja";

    // The list's only line until it is built.
    public required LibraryEntryPickCard template;

    /// <summary>
    /// Keyed by legend class. Only legends are kept here, since AddCategory ignores the action that
    /// AddEntry returns.
    /// </summary>
    readonly Dictionary<string, Action> legendCardOpenEvents = [];
    LibraryEntryPickCard? legendCategory;
    bool hasInit;

    // Writes the pages of the picked entry.
    Action? writePages;

    public override void Init()
    {
        base.Init();
        // The tables may come after this menu does, so setup is tried again on each call of this
        // listener. The guard in SetupMenu makes further calls harmless.
        State.tuner.AddListener(SetupMenu);
        Log.Info("Init library");
    }

    protected override void Activated()
    {
        SetupMenu();
        this.Watch(WritePages);
    }

    /// <summary>Turns to a legend class's pages; <c>show</c> also opens the library.</summary>
    public void ShowLegendEntry(string? legendClass, bool show)
    {
        SetupMenu();
        // Before the list is built the dictionary is empty, so early calls end in the message. A
        // null class is looked up as "", because a null key would throw.
        if (!legendCardOpenEvents.TryGetValue(legendClass ?? "", out var open))
        {
            MessagePrompt.ShowMessage("Library not yet loaded");
            return;
        }
        if (show)
            ShowMenu();
        // Not null here: an entry can be found only after SetupMenu has set the header.
        SetSelected(legendCategory!);
        open();
    }

    public void SetupMenu()
    {
        Log.Debug("Setup the library");
        if (hasInit || !Tuner.isLoaded)
            return;
        legendCategory = AddHeader("LEGENDS", "legends");
        var units = Tuner.Section("units");
        foreach (string legendClass in units.Keys.Where(key => IsListed(units[key])))
            legendCardOpenEvents[legendClass] = AddEntry(legendCategory, units[legendClass], () => WriteLegend(legendClass));
        AddCategory("ITEMS", "bag", "items", WriteItem);
        AddCategory("LEGEND SPELLS", "spell-star", "legendSpells", WriteLegendSpell);
        AddCategory("MASTERIES", "star", "masteries", WriteMastery);
        AddCategory("ATTRIBUTES", "training", "attributes", WriteAttribute);
        // Has to be set before the next call, because ShowLegendEntry calls SetupMenu again and
        // would otherwise build the list over and over without end.
        hasInit = true;
        ShowLegendEntry(FirstLegend, show: false);
        // Comes last, as every header and entry above is cloned from the template.
        template.Owner.Destroy();
    }

    static bool IsListed(Json unit) => LegendClasses.IsReleased(unit) && unit["isChampion"].Number == 1 && !unit.Has("isHidden");

    void AddCategory(string title, string icon, string section, Action<string> write)
    {
        var header = AddHeader(title, icon);
        var records = Tuner.Section(section);
        foreach (string key in records.Keys)
            AddEntry(header, records[key], () => write(key));
    }

    LibraryEntryPickCard AddHeader(string title, string icon)
    {
        var header = CreateNewEntry(template, title, isToggler: true);
        header.icon.Picture = Kit.IconNamed(icon);
        return header;
    }

    // Adds an entry below a header, and returns the action that opens it.
    Action AddEntry(LibraryEntryPickCard header, Json record, Action write)
    {
        var entry = CreateNewEntry(template, record["name"].Text ?? "", isToggler: false);
        header.children.Add(entry);
        entry.Owner.Active = header.isSelected;
        // The assignment also yields the delegate, so ShowLegendEntry runs the same steps as a
        // click on the entry.
        return entry.button.Action = () =>
        {
            // Kept so that WritePages can write the same pages again later without a new pick.
            writePages = write;
            WritePages();
            book.Play("Turn");
            SetSelected(entry);
        };
    }

    public static LibraryEntryPickCard CreateNewEntry(LibraryEntryPickCard template, string title, bool isToggler)
    {
        var element = template.Owner.Clone();
        element.Name = title;
        element.Active = true;
        var line = element.Find<LibraryEntryPickCard>()!;
        element.Add(new Translated(title, words => line.titleText.Text = line.childText.Text = words.ToUpperInvariant()));
        if (isToggler)
            line.SetAsToggler();
        line.UpdateFeatures();
        // Clones go to the end of the template's parent, so the order of calls is the order of the
        // lines: an entry must be made after its header and before the next one.
        template.Owner.Parent!.Add(element);
        return line;
    }

    public static void SetSelected(LibraryEntryPickCard line) => line.SetSelected(isSelected: true, doesRecurse: true);

    void WritePages() => writePages?.Invoke();
}
