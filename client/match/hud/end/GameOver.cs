using Quorvale;
using static SoundManager;

// Victory or defeat. The battle slows down to a stop while the core breaks, then the coat of arms falls into place, and the
// way leads on by itself.
public sealed class GameOver : Component
{
    // What of its speed the battle loses with each picture.
    const float Slowing = 0.04f;

    // Real seconds for which the broken core stays in full light, and in which it gets dark.
    const float Glow = 0.2f,
        Nightfall = 0.4f;

    public SceneObject victory = null!,
        defeat = null!,
        loadingPanel = null!;

    // Over the battlefield.
    public Group shade = null!;
    public SceneObject continueButton = null!;

    // Real seconds.
    float timeSinceGameOver;
    SceneObject badge = null!;
    SceneLoad load = null!;
    bool isLeaving;

    public void SetVictory() => Show(victory, "VoiceVictory");

    public void SetDefeat() => Show(defeat, "VoiceDefeated");

    void Show(SceneObject badge, string voice)
    {
        if (Owner.Active)
            return; // who has given up may hear of the end once more
        this.badge = badge;
        Owner.Active = true;
        load = Scene.LoadAsync(Game.IsSpectating() ? Scene.SCENE.Town : Scene.SCENE.MatchEnd);
        load.MayActivate = false;
        CommandHud.instance?.CloseShop();
        Hud.instance?.overviewPanel?.Close();
        Chat.instance?.CloseChat();
        UserInterface.instance?.SetControlUnit(-1);
        Run(PlaySoundInterfaceDelayed(voice, Game.EndGameDelay + 0.25f, MIXER_GROUP.SFX, 2));
    }

    protected override void Step()
    {
        if (isLeaving)
            return;
        timeSinceGameOver += Time.RealStep;
        Time.Scale = float.Lerp(Time.Scale, 0, PerFrame.Part(Slowing));
        shade.Alpha = Math.Clamp((timeSinceGameOver - Game.EndGameDelay - Glow) / Nightfall, 0, 1);
        Hud.instance?.canvasGroup.Alpha = 1 - shade.Alpha;
        badge.Active = timeSinceGameOver > Game.EndGameDelay + Glow;
        continueButton.Active = shade.Alpha == 1;
        if (timeSinceGameOver > 2 * Game.EndGameDelay)
            OnPressGameOver();
    }

    public void OnPressGameOver()
    {
        if (isLeaving)
            return;
        isLeaving = loadingPanel.Active = load.MayActivate = true;
        continueButton.Active = false;
        Time.Scale = 1;
        MatchEndController.MatchEndStateUpdate();
    }
}
