// Shows the respawn countdown above the selected legend's body.
public class RespawnBubbleTimer : Component
{
    // Seconds from the death until the bubble appears, and seconds at the start of a match without a bubble.
    const float waitTime = 2,
        MatchStartTime = 11;

    // Game units above the body.
    const float Height = 2;

    public required SceneObject bubble;
    public required Label timer;

    Unit? selectedUnit;
    Countdown countdown = null!;
    float elapsedTime;

    public static SceneObject Create(UserInterface player)
    {
        var time = Texts.OverWorld("", Place.Fill(40, 0, 12, 2), 22);
        var bubble = new SceneObject("Bubble", Place.Center(124, 48))
        {
            new Canvas(CanvasKind.World) { Layer = HealthBars.Layer },
            new ScreenSized(),
            new Group { BlocksInput = false },
            Kit.Piece("strip-hud"),
            Kit.Icon("skull", Place.Left(8, 1, 32, 32)),
            time,
        };
        player.respawnWorldTimer = new() { bubble = bubble, timer = time.Label };
        return new("Respawn") { player.respawnWorldTimer, bubble };
    }

    protected override void Created()
    {
        countdown = new(timer, " s");
        bubble.Active = false;
    }

    // For a legend that is already dead the bubble appears at once.
    public void SetupRespawnBubble(Unit? unit)
    {
        if (unit == selectedUnit)
            return;
        selectedUnit = unit is { isOwnedByUser: true, isChampion: true } ? unit : null;
        elapsedTime = unit?.isDead == true ? waitTime : 0;
    }

    public void TurnOffRespawnBubble() => SetupRespawnBubble(null);

    protected override void LateStep()
    {
        bool isDead = selectedUnit is { isDead: true } && selectedUnit.Exists();
        elapsedTime = isDead ? elapsedTime + Time.Step : 0;
        bubble.Active = isDead && elapsedTime >= waitTime && Game.instance?.CurrentTimeInSeconds >= MatchStartTime;
        if (!bubble.Active)
            return;
        bubble.Position = new(selectedUnit!.Owner.Position.AsVector2() + new Vector2(0, Height), 0);
        countdown.Show(selectedUnit.timeTillRespawn - Time.Now);
    }
}
