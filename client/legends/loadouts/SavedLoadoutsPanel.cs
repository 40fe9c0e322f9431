// The play menu's tabs for the player's saved loadouts.
sealed class SavedLoadoutsPanel : Component
{
    public required Button addLoadoutButton,
        editLoadoutButton;
    public required SavedLoadoutCard[] cards;

    public static SceneObject Create(Place place)
    {
        // The largest number of tabs is made once and hidden. `UpdateLoadoutList` then shows as
        // many as there are loadouts, so no tab is created or removed later.
        var cards = Several.Of(Loadout.MostSaved, SavedLoadoutCard.Create);
        foreach (var card in cards)
            card.Active = false;
        var add = Buttons.Icon("plus", Place.Center(46, 46));
        var edit = Buttons.Icon("edit", Place.Center(46, 46));
        return new("Saved loadouts", place)
        {
            new SavedLoadoutsPanel
            {
                addLoadoutButton = add.Button,
                editLoadoutButton = edit.Button,
                cards = cards.Each<SavedLoadoutCard>(),
            },
            Kit.Piece("panel-inset"),
            new Row
            {
                Spacing = Space.Tiny,
                Padding = new(Space.Small, 0),
                Align = new(0, 0.5f),
            },
            cards,
            add,
            Stacks.Spacer(),
            edit,
        };
    }

    // Asks the server for the current loadout and the saved ones.
    public static void PollLoadouts()
    {
        State.savedLoadouts.Update(true);
        State.loadout.Update(true);
    }

    /// <summary>
    /// Only the buttons that stay the same get their actions here. Those of the tabs depend on the
    /// loadout and are set with each update of the list.
    /// </summary>
    protected override void FirstStep()
    {
        addLoadoutButton.Action = () =>
            addLoadoutButton.Send(() => LoadoutApi.AddNewSavedLoadout(_ => State.savedLoadouts.Update(true), Sending.TakeBack));
        editLoadoutButton.Action = () => EditSavedLoadoutMenu.instance?.ShowMenu();
    }

    /// <summary>
    /// Either record can change the tabs, so both are watched while the panel is active.
    /// </summary>
    protected override void Activated() => this.Watch(UpdateLoadoutList, State.savedLoadouts, State.loadout);

    public void UpdateLoadoutList()
    {
        if (!State.savedLoadouts.HasState() || IsDestroyed)
            return;
        // Tab i shows loadout i. Past the end of the list, or without a list, `ElementAtOrDefault`
        // or the null check gives null and the tab is hidden: with two loadouts, tabs 0 and 1
        // show.
        foreach (var (i, card) in cards.Index())
        {
            card.loadout = State.savedLoadouts.t.Loadouts?.ElementAtOrDefault(i);
            card.Owner.Active = card.loadout != null;
            if (card.loadout is not { } loadout)
                continue;
            card.name.Text = loadout.ShownName();
            // The action holds the record of this very pass, so it must be set again whenever the
            // records are replaced, or the tab would use an outdated one.
            card.button.Action = () => Use(loadout);
        }
    }

    /// <summary>
    /// Makes the loadout current before the server has answered, so that the tab is marked at the
    /// next `Step`. The poll afterwards brings both records in line with the server.
    /// </summary>
    static void Use(Loadout loadout)
    {
        Log.Info($"Use loadout: {loadout.Key}");
        State.loadout.Replace(loadout);
        // Also after a success: the saved records lack the lanes and spells chosen since they were fetched.
        LoadoutApi.UseLoadout(loadout.Key, _ => PollLoadouts(), Sending.TakeBack);
    }

    /// <summary>
    /// Compares the tabs with the current loadout over and over, so a change made anywhere shows
    /// without a call to this panel. Both records must be there first.
    /// </summary>
    protected override void Step()
    {
        if (!State.savedLoadouts.HasState() || !State.loadout.HasState())
            return;
        foreach (var card in cards)
            card.MarkIfCurrent(State.loadout.t);
        // The button goes once the list is full. A missing list counts as empty and leaves it
        // visible.
        addLoadoutButton.Owner.Active = (State.savedLoadouts.t.Loadouts?.Count ?? 0) < Loadout.MostSaved;
    }
}
