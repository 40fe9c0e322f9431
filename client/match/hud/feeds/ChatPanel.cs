using static SoundManager;

/// Ready-made lines for who has no hand free to type.
public sealed class ChatPanel : Component
{
    static readonly string[] chatMessages = ["Help!", "Attack!", "Careful!", "Retreat!", "On my way!", "To the dragon!", "Well played!", "Thank you!"];

    const float Width = 330,
        LineHeight = 44,
        Gap = 6,
        Padding = 12;

    public static SceneObject Create()
    {
        var panel = new SceneObject("Quick Chat", Place.TopRight(20, 224, Width, 0))
        {
            Kit.Piece("panel-hud"),
            new ChatPanel(),
            new Grid((Width - Gap) / 2 - Padding, LineHeight) { Columns = 2, Spacing = new(Gap), Padding = new(Padding), Fit = Fit.Height },
        };
        foreach (string line in chatMessages)
            panel.Add(Buttons.Second(line, Place.Center(0, LineHeight), () => Say(panel, Localization.Localize(line))));
        panel.Active = false;
        return panel;
    }

    static void Say(SceneObject panel, string line)
    {
        UserInterface.instance?.Chat(line);
        panel.Active = false;
    }

    protected override void Activated() => PlaySoundInterface("FlipUISwitch", 128, MIXER_GROUP.UI, 0.8f, false);
}
