// The developers' window in the town. It shows its pages only to those who know the passcode.
public sealed class DevUnlockAccess : SingleMenu<DevUnlockAccess>
{
    // Given at the program's start and kept nowhere else.
    public static string? passcode;

    public required TextField field;

    // The field and what belongs to it.
    public required SceneObject question;

    public required SceneObject[] thingsToEnable;

    // Does nothing in a game that was started without a passcode, so that players who click around never see the window.
    public override void ShowMenu()
    {
        if (HasPasscode || QuorvaleSettings.IsDevModeAccess())
            base.ShowMenu();
    }

    static bool HasPasscode => !string.IsNullOrEmpty(passcode);

    protected override void Activated()
    {
        Show(isUnlocked: false);
        field.SetQuietly("");
        field.Focus();
        Unlock();
    }

    public void CheckPasscode()
    {
        if (!HasPasscode || field.Text != passcode)
        {
            Log.Info("Passcode fail");
            field.Focus(); // to try again
            field.SelectAll();
            return;
        }
        Log.Info("Unlock Dev Mode");
        QuorvaleSettings.SetIsDevModeAccess(true);
        Unlock();
    }

    public void Unlock()
    {
        if (QuorvaleSettings.IsDevModeAccess())
            Show(isUnlocked: true);
    }

    public void LeaveDevButton() => QuorvaleSettings.SetIsDevModeAccess(false);

    void Show(bool isUnlocked)
    {
        question.Active = !isUnlocked;
        foreach (var thing in thingsToEnable)
            thing.Active = isUnlocked;
    }
}
