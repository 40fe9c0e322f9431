// Where players give themselves a name.
sealed class ChangeUsernameMenu : SingleMenu<ChangeUsernameMenu>
{
    public required TextField newUsernameField;
    public required Label errorText;
    public required Button okayButton;

    public override void Init()
    {
        // Filters single characters only; the length is checked in UpdateUsername.
        newUsernameField.Accepts = Profile.IsAllowedInUsername;
        base.Init();
    }

    /// <summary>
    /// Runs at each opening and clears what the last one left behind: the error and a disabled
    /// button. The current name is filled in and selected, so typing replaces it.
    /// </summary>
    protected override void Activated()
    {
        Tracker.Track(Event.menu_username);
        isClosableByTapBlocker = State.profile.t?.HasSetUsername == true; // whoever has no name yet needs one
        EnableButtonAgain();
        if (State.profile.t?.Username is { } name)
            newUsernameField.Text = name;
        IsEditing();
        newUsernameField.Focus();
        newUsernameField.SelectAll();
    }

    /// <summary>
    /// Also called by the text field on each change, so an error disappears once the player types
    /// on.
    /// </summary>
    public void IsEditing() => errorText.Text = "";

    public void EnableButtonAgain() => okayButton.IsInteractable = true;

    /// <summary>
    /// Both limits are inclusive: a name of exactly the shortest or longest length is sent.
    /// </summary>
    public void UpdateUsername()
    {
        string name = newUsernameField.Text;
        if (name.Length < Profile.ShortestUsername)
            ShowError(string.Format(Localization.Localize("Username must be at least {0} characters long"), Profile.ShortestUsername));
        else if (name.Length > Profile.LongestUsername)
            ShowError(string.Format(Localization.Localize("Username must be {0} characters or less"), Profile.LongestUsername));
        else
            Send(name);
    }

    void Send(string name)
    {
        // Must be read before the next line overwrites it; Refused needs it to undo the change.
        string? oldName = State.profile.t?.Username;
        State.profile.t?.Username = name; // shown at once, everywhere
        Tracker.Track(Event.onboarding_try_to_set_username);
        // Stays disabled until Renamed or Refused enables it, which keeps a second press from
        // sending another request meanwhile.
        okayButton.IsInteractable = false;
        UserApi.Update(new() { Username = name }, Renamed, (_, message) => Refused(name, oldName, message));
    }

    /// <summary>
    /// Without a returned profile the name set in Send stays, and the menu closes all the same.
    /// Success is tracked only if the returned profile says that a name is set.
    /// </summary>
    void Renamed(Profile? profile)
    {
        if (profile != null)
            State.profile.Set(profile);
        if (profile?.HasSetUsername == true)
        {
            Tracker.SetUsername(profile.Username);
            Tracker.Track(Event.onboarding_username_set_success);
        }
        // The tutorial goes on only if this renaming was its current step; renaming at another
        // time leaves it alone.
        if (OnboardingManager.currentOnboardingStep == OnboardingManager.OnboardingStep.SetUsernameAndLootBoxes)
            TownTutorialManager.instance?.StartEarnLootboxes();
        EnableButtonAgain();
        CloseMenu();
        Tracker.Track(Event.onboarding_username_set_close_menu);
    }

    void Refused(string name, string? oldName, string message)
    {
        // Restores the old name only while the refused one still stands. If "Ann" tried "Bob" and
        // the profile meanwhile says "Cleo", then "Cleo" is kept.
        if (State.profile.t is { } profile && profile.Username == name)
            profile.Username = oldName;
        Tracker.Track(Event.onboarding_username_set_error);
        ShowError(MessagePrompt.Format(message));
        EnableButtonAgain();
    }

    /// <summary>
    /// Expects text that is ready to show, so callers localise or format it first.
    /// </summary>
    void ShowError(string text)
    {
        errorText.Text = text;
        newUsernameField.Focus(); // the player goes on typing
    }
}
