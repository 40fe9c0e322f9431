// Spectator mode: which side is shown and which player's view is followed.
public sealed partial class Game
{
    // Where a player's camera is.
    public sealed class PlayerCameraFocusData
    {
        // Real time.
        public float lastUpdateTime;

        public Vector2 cameraPosition;

        // -1 for none.
        public int selectedFollowUnitId = -1;
    }

    // By user key.
    public readonly Dictionary<string, PlayerCameraFocusData> playerCameraFocusData = [];

    // Units for the camera to follow next, one a second.
    public readonly Queue<int> unitsToSelect = [];

    // Units of this side count as the spectator's own.
    public int sideToSpectate;

    /// <summary>
    /// The side is read only once an instance exists. Since side starts at -1, a game that has not
    /// yet been given a side also counts as spectating.
    /// </summary>
    public static bool IsSpectating() => instance.Exists() && instance.side == -1;

    /// <summary>
    /// For a player this is false even when the side matches, because sideToSpectate starts at 0
    /// for everyone.
    /// </summary>
    public bool IsSpectatingTeam(int team) => IsSpectating() && team == sideToSpectate;

    void EnableSpectatorMode(bool isOn)
    {
        // With no Hud both loops run over an empty list, so only the fog and the side are handled.
        foreach (var hidden in Hud.instance?.hideObjectsWhenSpectating ?? [])
            hidden.Active = !isOn;
        foreach (var shown in Hud.instance?.showObjectsWhenSpectating ?? [])
            shown.Active = isOn;
        if (isOn)
            HideFog();
        SetSideToSpectate(0);
    }

    public void SetSideToSpectate(int side)
    {
        // Only a real change forgets the units and swaps the cards. On a new game sideToSpectate
        // is already 0, so the call from EnableSpectatorMode skips this block but still sets up
        // the panel.
        if (side != sideToSpectate)
        {
            Refresh();
            Hud.instance?.SwapSummaryCards();
        }
        sideToSpectate = side;
        Hud.instance?.spectatePlayersPanel?.Init();
        // Any side but 1 means team A. A missing loadout or an empty user list leaves followPlayer
        // as it was.
        var watched = side == 1 ? teamBLoadout : teamALoadout;
        if (watched?.Users is [var first, ..] && UserInterface.instance.Exists())
            UserInterface.instance.followPlayer = first;
    }

    public void SwitchSpectatorSidesButton() => SetSideToSpectate(sideToSpectate == 1 ? 0 : 1);

    // Forgets all units; the server sends them again with the camera's next report.
    void Refresh()
    {
        ForgetUnits();
        Hud.instance?.hudUnitSelectMenu?.Clear();
    }

    static void SetCameraForSide(Vector2 start)
    {
        Log.Debug($"SetCameraForSide: {start}");
        // A sandbox level ignores the start point and puts the camera at the origin.
        CameraController.instance?.SetPosition(match?.Level?.IsSandbox == true ? default : start);
    }

    void ProcessCameraFocusForSpectators(Fields data)
    {
        string player = data.Text("k")!;
        // A player's entry is made on the first report and then updated in place.
        if (!playerCameraFocusData.TryGetValue(player, out var focus))
            playerCameraFocusData[player] = focus = new();
        focus.cameraPosition = data.Point("x", "y");
        // A report without "s" resets the unit to -1, so an earlier choice does not linger.
        focus.selectedFollowUnitId = data.Int("s", -1);
        focus.lastUpdateTime = Time.Real;
    }

    void ProcessSpectators(Fields data)
    {
        int count = data.Int("c");
        Log.Debug($"Processing spectator count: {count}");
        if (Hud.instance is not { spectatorsPanel: { } panel, spectatorsText: { } number } hud)
            return;
        panel.Active = count != 0;
        if (count <= 0 || number.Text == $"{count}")
            return;
        panel.Active = false; // restarts its appear animation
        panel.Active = true;
        number.Text = $"{count}";
        if (data.Has("s") && hud.spectatorsUsernamesText is { } names)
            names.Text = string.Concat(data.List("s").Objects.Select(spectator => spectator.Text("u") + "\n"));
    }

    void FocusInvoke()
    {
        if (!unitsToSelect.TryDequeue(out int id))
            return;
        // An id that is no longer in units is skipped, but it still uses up its turn.
        if (units.TryGetValue(id, out var unit))
            UserInterface.instance?.SelectUnit(unit, justFollow: true, forceControlToEnd: true);
        // With 4 and 7 queued, 4 is followed now and 7 a second later. Then the chain ends until
        // ProcessFocus starts it again.
        if (unitsToSelect.Count > 0)
            After(1, FocusInvoke);
    }
}
