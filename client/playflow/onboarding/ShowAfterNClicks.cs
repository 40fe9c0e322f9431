// Counts quick clicks on its element. A series of them opens the developers' window or, without one, does something else.
public sealed class ShowAfterNClicks : Component
{
    // Seconds without a click after which the count starts anew.
    const float Pause = 5;

    const int ClicksForWindow = 5,
        ClicksForFunction = 6;

    // Hidden from players.
    public SceneObject[] thingsToEnable = [];
    public DevUnlockAccess? devWindow;
    public Action? functionToCall;

    int clicks;
    float lastClickTime;

    protected override void Created() => Owner.Add(new OnPress(_ => Click()));

    public void Setup()
    {
        foreach (var thing in thingsToEnable)
            thing.Active = false;
        if (QuorvaleSettings.IsDevModeAccess())
            MakeAllActive();
    }

    public void MakeAllActive() => devWindow?.Unlock();

    protected override void Step()
    {
        lastClickTime += Time.Step;
        if (lastClickTime > Pause)
            lastClickTime = clicks = 0;
    }

    void Click()
    {
        lastClickTime = 0;
        clicks++;
        Log.Debug($"CLICK: {clicks}");
        if (clicks >= ClicksForFunction)
        {
            Log.Debug("Exit tutorial");
            functionToCall?.Invoke();
            clicks = 0;
        }
        if (devWindow == null || clicks < ClicksForWindow && !QuorvaleSettings.IsDevModeAccess())
            return;
        devWindow.ShowMenu();
        clicks = 0;
    }
}
