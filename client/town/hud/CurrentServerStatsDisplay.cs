// One line of server statistics for developers: players queued and online, and the versions in use. Players see none of it.
public sealed class CurrentServerStatsDisplay : Component
{
    /// <summary>
    /// Everything the text depends on. Record equality compares all fields, so a value that the
    /// text uses must also be a field here, or its changes would go unnoticed.
    /// </summary>
    record struct Readout(bool IsForDeveloper, bool HasStatus, int Queued, int Online, bool HasTuner, string? Server, string? Tuner);

    public required Label onlineUsersText;
    public ShowAfterNClicks? devButton;

    Readout shown;

    protected override void FirstStep() => devButton?.Setup();

    protected override void Step()
    {
        var now = new Readout(
            QuorvaleSettings.IsDevModeAccess(),
            State.serverStatus.HasState(),
            State.matchMakingStatus.t.NumberInQueue ?? 0,
            State.serverStatsAdmin.t.NumUsers ?? State.serverStatus.t.NumUsers ?? 0,
            State.tuner.HasState(),
            State.profile.HasState() ? State.profile.t?.GameServerVersion : "default prod",
            State.tuner.t?.Version
        );
        if (now == shown)
            return;
        shown = now;
        if (!now.IsForDeveloper)
        {
            onlineUsersText.Text = "";
            return;
        }
        string queue = now.Queued >= 1 ? $"{now.Queued} in matchmaking - " : "";
        // With 3 queued, 120 online, server "a" and tuner "b" it reads "3 in matchmaking - 120
        // online; a = b". Each half drops out while its state is missing.
        onlineUsersText.Text = (now.HasStatus ? $"{queue}{now.Online} online; " : "") + (now.HasTuner ? $"{now.Server} = {now.Tuner}" : "");
    }
}
