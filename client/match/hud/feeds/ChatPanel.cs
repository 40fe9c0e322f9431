/*
 * Shows a grid with one button for each ready-made line. Create builds the panel inactive and
 * Toggle opens or closes it. A press goes through Say, which hands the line to UserInterface and
 * hides the panel again.
 */
using static SoundManager;

// The quick chat: ready-made messages that need no typing.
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
        // A cell is (320 - 3) / 2 - 8 = 150.5 wide, so two cells, the gap and the padding on both
        // sides fill exactly 320. The height of 0 grows with the rows.
        var panel = new SceneObject("Quick Chat", Place.TopRight(20, 221, Width, 0))
        {
            Kit.Piece("panel-hud"),
            new ChatPanel(),
            new HudControl(),
            new Grid((Width - Gap) / 2 - Padding, LineHeight)
            {
                Spacing = new(Gap),
                Padding = new(Padding),
                Fit = Fit.Height,
            },
        };
        foreach (string line in chatMessages)
        {
            // The line is translated at the press, so what is sent follows the language in use at
            // that moment.
            var button = Buttons.Second(line, Place.Center(0, LineHeight), () => Say(panel, Localization.Localize(line)));
            button.Label.Size = 16;
            panel.Add(button);
        }
        panel.Active = false;
        return panel;
    }

    // It covers the same area as the shop, so the shop closes.
    public void Toggle()
    {
        CommandHud.instance?.CloseShop();
        Owner.Active = !Owner.Active;
        DoubleClick.TakeSecond(Owner); // it would undo the first
    }

    static void Say(SceneObject panel, string line)
    {
        UserInterface.instance?.Chat(line);
        panel.Active = false;
    }

    protected override void Activated() => PlaySoundInterface("FlipUISwitch", mixerGroup: MIXER_GROUP.UI, volume: 0.8f);
}
