using static SoundManager;

// The victory or defeat screen. The match slows to a stop while the core explodes, then the badge drops in,
// and after a while the next scene opens automatically.
public sealed class GameOver : Component
{
    // The fraction of its speed that the match loses per sixtieth of a second.
    const float SlowDown = 0.04f;

    // Real seconds until the badge comes, until the battlefield darkens, which is after the core's explosion, and for a fade.
    const float BadgeDelay = Game.EndGameDelay + 0.2f,
        ShadeDelay = Game.EndGameDelay + 1.2f,
        FadeTime = 0.4f;

    // Before the pictures of the next scene.
    const int BadgePriority = -2;

    const string VictorySound = "VoiceVictory",
        DefeatSound = "VoiceDefeated";

    public SceneObject victory = null!,
        defeat = null!,
        loadingPanel = null!;

    // Darkens the battlefield.
    public Group shade = null!;
    public SceneObject continueButton = null!;

    // Real seconds.
    float timeSinceGameOver;
    SceneObject badge = null!;
    SceneLoad load = null!;
    bool isLeaving;

    // The seconds for which the fanfare can still be heard: it outlasts the match.
    public static float RestOfFanfare => MathF.Max(RestOf(VictorySound), RestOf(DefeatSound));

    public void SetVictory() => Show(victory, VictorySound);

    public void SetDefeat() => Show(defeat, DefeatSound);

    void Show(SceneObject badge, string voice)
    {
        if (Owner.Active)
            return; // after resigning, the end may be reported a second time
        this.badge = badge;
        Owner.Active = true;
        _ = OutcomeBadge.Prepare(badge.Name, priority: BadgePriority);
        load = Scene.LoadAsync(Game.IsSpectating() ? Scene.SCENE.Town : Scene.SCENE.MatchEnd);
        load.MayActivate = false;
        CommandHud.instance?.CloseShop();
        foreach (var window in World.FindAll<MatchWindow>())
            window.Close();
        Chat.instance?.CloseChat();
        BackgroundMusicHandler.instance?.FadeOut();
        UserInterface.instance?.SetControlUnit(-1);
        StoryMessage.ClearAll(); // a tip may wait for its voice
        UserInterface.instance?.StopPointing(); // whoever gives up a lesson leaves a task behind
        Run(PlaySoundInterfaceDelayed(voice, Game.EndGameDelay + 0.25f, MIXER_GROUP.SFX, 2));
    }

    protected override void Step()
    {
        if (isLeaving)
            return;
        timeSinceGameOver += Time.RealStep;
        Time.Scale = float.Lerp(Time.Scale, 0, Smoothing.Factor(SlowDown));
        float hudAlpha = Math.Clamp(1 - timeSinceGameOver / FadeTime, 0, 1);
        Hud.instance?.canvasGroup.Alpha = hudAlpha;
        continueButton.Active = hudAlpha == 0; // takes the HUD's place
        shade.Alpha = Math.Clamp((timeSinceGameOver - ShadeDelay) / FadeTime, 0, 1);
        badge.Active = timeSinceGameOver > BadgeDelay;
        if (timeSinceGameOver > 2 * Game.EndGameDelay)
            OnPressGameOver();
    }

    public void OnPressGameOver()
    {
        if (isLeaving)
            return;
        load.MayActivate = true;
        loadingPanel.Active = true;
        isLeaving = true;
        continueButton.Active = false;
        Time.Scale = 1;
        MatchEndController.MatchEndStateUpdate();
    }
}
