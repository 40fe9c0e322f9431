using static SoundManager;

// Ready-made lines for who has no hand free to type.
public sealed class ChatPanel : Component
{
    static readonly string[] chatMessages =
    [
        "Help!",
        "Attack!",
        "Careful!",
        "Retreat!",
        "On my way!",
        "To the dragon!",
        "Well played!",
        "Thank you!",
    ];

    const float Width = 320,
        LineHeight = 40,
        Gap = 3,
        Padding = 8;

    public static SceneObject Create()
    {
        var panel = new SceneObject("Quick Chat", Place.TopRight(20, 221, Width, 0))
        {
            Kit.Piece("panel-hud"),
            new ChatPanel(),
            new Grid((Width - Gap) / 2 - Padding, LineHeight)
            {
                Spacing = new(Gap),
                Padding = new(Padding),
                Fit = Fit.Height,
            },
        };
        foreach (string line in chatMessages)
        {
            var button = Buttons.Second(line, Place.Center(0, LineHeight), () => Say(panel, Localization.Localize(line)));
            button.Label.Size = 16;
            panel.Add(button);
        }
        panel.Active = false;
        return panel;
    }

    // It opens where the shop would be.
    public void Toggle()
    {
        CommandHud.instance?.CloseShop();
        Owner.Active = !Owner.Active;
    }

    static void Say(SceneObject panel, string line)
    {
        UserInterface.instance?.Chat(line);
        panel.Active = false;
    }

    protected override void Activated() => PlaySoundInterface("FlipUISwitch", 128, MIXER_GROUP.UI, 0.8f, false);
}
