// Handlers for the match's start, pause and end, and for taking and releasing control of a legend.
public sealed partial class Game
{
    void Start(Fields data)
    {
        Log.Info("Start");
        state = STATE.PLAY;
        side = data.Int("side");
        Log.Info($"Side: {side}");
        ConnectToGameController.loadedToGameScene = true;
        // Side -1 means a spectator. Only players note the match key here, and End clears it under
        // the same condition, so spectating leaves an existing note alone.
        if (side != -1)
            MissedMatch.Note(match?.Key);
        EnableSpectatorMode(side == -1);
        SetCameraForSide(data.Point("cameraStartX", "cameraStartY"));
        Tracker.Track(Event.game_initialized);
        waitingForOpponent?.Active = false;
        CameraController.instance?.SendScreenUpdate();
    }

    void End(Fields data)
    {
        int winner = data.Int("winner");
        Log.Info($"Got winner: {winner} {side} {Time.Real}");
        // A spectator gets the victory screen whichever side wins.
        if (side == -1 || side == winner)
            gameOverScreen?.SetVictory();
        else
            gameOverScreen?.SetDefeat();
        ClosePauseMenu();
        if (side != -1)
            MissedMatch.Note(null);
        State.matchRedeemRewardData = null; // may be left over from an earlier match
        State.UpdateMatchRedeemRewardData();
        Tracker.Track(Event.game_end);
        State.Update();
    }

    void Pause(Fields data)
    {
        Log.Info("Pause");
        isPaused = true;
    }

    void UnPause(Fields data)
    {
        isPaused = false;
        Log.Info("Un Pause");
    }

    void StartControl(Fields data)
    {
        // An id that is not in units leaves the current control unchanged.
        if (units.ContainsKey(data.Int("id")))
            UserInterface.instance?.SetControlUnit(data.Int("id"));
    }

    void EndControl(Fields data)
    {
        // The command's id is not read: whichever unit is controlled gets released. -1 means none,
        // so a repeated command does nothing.
        if (UserInterface.instance is { controlUnitId: not -1 } player)
            player.SetControlUnit(-1);
    }

    void CancelCast(Fields data)
    {
        int id = data.Int("id");
        // The id must match the unit steered now, so a late command for a unit already released
        // cannot cancel the cast of its successor.
        if (units.ContainsKey(id) && UserInterface.instance?.controlUnit is { } steered && steered.Exists() && steered.id == id)
            Hud.instance?.controlSpellCast?.CancelCast();
    }
}
