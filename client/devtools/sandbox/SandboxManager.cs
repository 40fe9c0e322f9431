// Lets a developer compose the fight of a sandbox match. In any other match it hides itself.
public sealed partial class SandboxManager : SingleComponent<SandboxManager>
{
    /// <summary>
    /// SandboxScreen also draws this many empty slots and derives their spacing from it.
    /// </summary>
    public const int MostItems = 4;
    /// <summary>
    /// For each side, not for both together.
    /// </summary>
    const int MostLegends = 5;

    /// <summary>
    /// Filled by FindLegendTypes from the units that are legends. A new Legend picks its type from
    /// this list, so AddLegend checks first that it is not empty.
    /// </summary>
    public static readonly List<string> legendTypes = [];

    // As the game server spells them.
    public static readonly string[] stances = ["DEFENSIVE", "NEUTRAL", "AGRESSIVE"];

    /// <summary>
    /// A legend stands in one of these only, and changes to it stay local until ConfirmButton sends
    /// both lists whole.
    /// </summary>
    public readonly List<Legend> goodLegends = [],
        badLegends = [];

    public required RowList<SandboxLegendCard> goodLegendCardList,
        badLegendCardList;
    public required SandboxWindow legendMenu;
    public required DropDown legendTypeSelectDropdown,
        legendLevelSelectDropdown,
        legendStanceSelectDropdown;

    // The editor of the selected legend, and the note in its place while none is selected.
    public required SceneObject legendPanel,
        emptyNote;
    public required RowList<SandboxShopItem> inventory,
        shop;
    public required Label toggleCreepsText;

    /// <summary>
    /// Null while none is selected. It is set only in SelectLegend, which keeps the editor and the
    /// note in step with it.
    /// </summary>
    public Legend? selectedLegend { get; private set; }
    bool isCreepsEnabled = true;

    protected override void FirstStep()
    {
        Log.Debug($"Sandbox manager checking match: {Game.match}");
        // Comparing with true also covers a missing match or level, so the sandbox hides in those
        // cases too.
        if (Game.match?.Level?.IsSandbox != true)
        {
            Log.Debug("Deactivate due to non sandbox match");
            Owner.Active = false;
            return;
        }
        // This has to come before the type selector is filled below, as that takes its options
        // from legendTypes.
        if (Tuner.isLoaded)
            FindLegendTypes();
        SelectLegend(null);
        Offer(legendTypeSelectDropdown, legendTypes.Select(type => new DropDownOption(type, AssetCache.GetProfile(type))));
        // The options read "1" to "10", so level 1 is at index 0. The change handler parses the
        // text and does not use the index as the level.
        Offer(legendLevelSelectDropdown, Enumerable.Range(1, 10).Select(level => new DropDownOption($"{level}")));
        Offer(legendStanceSelectDropdown, stances.Select(stance => new DropDownOption(stance)));
        if (Tuner.isLoaded)
            FillShop();
    }

    static void FindLegendTypes()
    {
        legendTypes.Clear();
        foreach (string unit in Tuner.Section("units").Keys)
            if (UnitTemplates.IsLegend(unit))
            {
                legendTypes.Add(unit);
                Log.Debug($"Legend type: {unit}");
            }
    }

    static void Offer(DropDown selector, IEnumerable<DropDownOption> options)
    {
        selector.Options.Clear();
        selector.Options.AddRange(options);
        selector.SetQuietly(0);
    }

    /// <summary>
    /// Lists the items by cost, the cheapest first. Each run adds a tooltip to its entry, so this
    /// is called once, from FirstStep; a second call could add another to an entry that is used
    /// again.
    /// </summary>
    void FillShop() =>
        shop.Show(
            Tuner.Section("items").Keys.OrderBy(item => (int)Tuner.GetItemParameter(item, "cost").Number),
            (entry, item) =>
            {
                entry.Show((int)Tuner.GetItemParameter(item, "id").Number);
                entry.Owner.Add(CustomTooltip.Create(() => ItemTexts.Describe(item)));
                // BuyItem reads the id that Show has just stored in the entry.
                entry.Owner.Button.Action = entry.BuyItem;
            }
        );

    public void AddLegendGoodButton() => AddLegend(goodLegends);

    public void AddLegendBadButton() => AddLegend(badLegends);

    void AddLegend(List<Legend> side)
    {
        if (legendTypes.Count == 0)
            Log.Error("No legend type is known");
        else if (side.Count < MostLegends)
        {
            // The new legend is selected at once, so the editor opens on it. When the side already
            // has five, the button does nothing.
            var legend = new Legend();
            side.Add(legend);
            SelectLegend(legend);
        }
    }

    public void RemoveLegend()
    {
        if (selectedLegend is not { } legend)
            return;
        // The legend does not know its side, so it is taken from both lists. The list without it
        // stays as it was.
        goodLegends.Remove(legend);
        badLegends.Remove(legend);
        SelectLegend(null);
    }

    public void SelectLegend(Legend? legend)
    {
        legendPanel.Active = legend != null;
        emptyNote.Active = legend == null;
        // Must be set before UpdateUI, which compares each card's legend with it to place the
        // glow.
        selectedLegend = legend;
        UpdateUI();
    }

    public void LegendTypeSelectValueChange(int index)
    {
        Log.Debug($"Change legend type: {index}");
        // With no legend selected nothing is assigned, and the option is not even looked up.
        selectedLegend?.type = legendTypeSelectDropdown.Options[index].Text;
        UpdateUI();
    }

    public void LegendLevelSelectValueChange(int index)
    {
        Log.Debug($"Change level type: {index}");
        selectedLegend?.level = int.Parse(legendLevelSelectDropdown.Options[index].Text);
        UpdateUI();
    }

    public void LegendStanceSelectValueChange(int index)
    {
        Log.Debug($"Change Stance type: {index}");
        selectedLegend?.stance = legendStanceSelectDropdown.Options[index].Text;
        UpdateUI();
    }

    // A fifth item pushes out the oldest.
    public void AddItem(int itemId)
    {
        Log.Debug($"Buy: {itemId}");
        // The same item may be bought more than once. With the ids 3, 5, 5, 8, buying 9 leaves 5,
        // 5, 8, 9.
        if (selectedLegend is { items: var items })
        {
            items.Add(itemId);
            if (items.Count > MostItems)
                items.RemoveAt(0);
        }
        UpdateUI();
    }

    public void RemoveItem(int itemId)
    {
        Log.Debug($"Remove: {itemId}");
        // Only the first match goes: removing 7 from 7, 9, 7 leaves 9, 7. An id that is not there
        // changes nothing.
        selectedLegend?.items.Remove(itemId);
        UpdateUI();
    }

    /// <summary>
    /// Redraws everything from the lists, so each change to a legend only has to alter the data and
    /// then call this. With none selected, the editor is hidden and its content is left alone.
    /// </summary>
    void UpdateUI()
    {
        UpdateLegendList(goodLegendCardList, goodLegends);
        UpdateLegendList(badLegendCardList, badLegends);
        if (selectedLegend is not { } legend)
            return;
        UpdateLegendEditor(legend);
        UpdateInventoryUI(legend);
    }

    void UpdateLegendList(RowList<SandboxLegendCard> cards, List<Legend> side) =>
        cards.Show(side, (card, legend) => card.Show(legend, isSelected: legend == selectedLegend));

    void UpdateLegendEditor(Legend legend)
    {
        Choose(legendTypeSelectDropdown, legend.type);
        Choose(legendLevelSelectDropdown, $"{legend.level}");
        Choose(legendStanceSelectDropdown, legend.stance);
    }

    /// <summary>
    /// Matches by the option's text, so level 3 is found as "3" at index 2. A text that no option
    /// has gives -1.
    /// </summary>
    static void Choose(DropDown selector, string text) => selector.SetQuietly(selector.Options.FindIndex(option => option.Text == text));

    void UpdateInventoryUI(Legend legend) =>
        inventory.Show(
            legend.items,
            (entry, item) =>
            {
                entry.Show(item);
                // Assigned again at each redraw; RemoveItem then uses the id that Show stored just
                // before.
                entry.Owner.Button.Action = entry.RemoveItem;
            }
        );
}
