// Renames or deletes the current loadout.
sealed class EditSavedLoadoutMenu : SingleMenu<EditSavedLoadoutMenu>
{
    public required TextField inputField;
    public required Label errorText;
    public required Button updateButton,
        deleteButton;

    /// <summary>
    /// Without both states it returns before the base call, so the window does not open.
    /// </summary>
    public override void ShowMenu()
    {
        errorText.Owner.Active = false;
        if (!State.savedLoadouts.HasState() || !State.loadout.HasState())
            return;
        inputField.Text = State.loadout.t.ShownName();
        title = Texts.Verbatim(State.loadout.t.ShownName());
        subtitle = "EDIT";
        deleteButton.Action = AskToDelete;
        updateButton.Action = Rename;
        // The last loadout cannot be deleted. A missing list compares as false and hides the
        // button too.
        deleteButton.Owner.Active = State.savedLoadouts.t.Loadouts?.Count > 1;
        base.ShowMenu();
        inputField.Focus();
    }

    void Rename()
    {
        string name = inputField.Text;
        // Both limits are allowed lengths. The second message says "less than", hence the + 1: a
        // limit of 20 is told as 21.
        errorText.Text = name.Length switch
        {
            < Loadout.ShortestName => string.Format(Localization.Localize("MUST CONTAIN AT LEAST {0} CHARACTERS"), Loadout.ShortestName),
            > Loadout.LongestName => string.Format(Localization.Localize("MUST CONTAIN LESS THAN {0} CHARACTERS"), Loadout.LongestName + 1),
            _ => "",
        };
        errorText.Owner.Active = errorText.Text != "";
        if (errorText.Owner.Active)
            return;
        // This is the current loadout itself, so the new name is in the state at once.
        var loadout = State.loadout.t;
        if (name != loadout.ShownName()) // else the server would call the next one the same
            loadout.Name = name;
        // The saved list may hold another object with the same key. Its name is changed before the
        // panel is redrawn, so the player sees it without waiting for the server.
        State.savedLoadouts.t.Loadouts?.Find(saved => saved.Key == loadout.Key)?.Name = loadout.Name;
        PlayMenu.instance?.savedLoadoutsPanel.UpdateLoadoutList();
        PlayMenu.instance?.Load();
        updateButton.Send(() => LoadoutApi.EditLoadout(loadout.Key, loadout, _ => SavedLoadoutsPanel.PollLoadouts(), Sending.TakeBack));
        CloseMenu();
    }

    void AskToDelete()
    {
        string question = Localization.Localize("Are you sure you want to delete loadout: {0}?");
        AreYouSureMenu.Show(string.Format(question, Texts.Verbatim(State.loadout.t.ShownName())), no: () => { }, yes: Delete);
    }

    void Delete()
    {
        // Unlike Rename, this leaves the local list alone and has the loadouts polled in the
        // callback.
        deleteButton.Send(() =>
            LoadoutApi.RemoveSavedLoadout(State.loadout.t.Key, _ => SavedLoadoutsPanel.PollLoadouts(), Sending.TakeBack)
        );
        CloseMenu();
    }
}
