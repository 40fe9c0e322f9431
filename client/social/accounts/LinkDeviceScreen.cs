/// <summary>
/// Builds the window for linking devices as three pages that fill the same space: the two options,
/// the page that shows a code and the page that takes one. Create hands the pages to one
/// LinkDeviceMenu, which keeps a single page active and begins with the options. The buttons look
/// up LinkDeviceMenu.instance when they are pressed, not when they are built, so the pages can be
/// made before the menu. The code pages carry their own components, which do the work once their
/// page becomes active.
/// </summary>
static class LinkDeviceScreen
{
    public static SceneObject Create()
    {
        var options = Stacks.Row(
            "Options",
            Place.Fill(),
            Space.Large,
            Option(
                "share",
                "Play this account on another device too.",
                Buttons.Second("GET A CODE", Place.Center(230, 56), () => LinkDeviceMenu.instance!.ShowSend())
            ),
            Option(
                "home",
                "Bring an account here from another device.",
                Buttons.Second("ENTER A CODE", Place.Center(230, 56), () => LinkDeviceMenu.instance!.ShowReceive())
            )
        );
        var send = Send();
        var receive = Receive();
        // The pages are both given to the menu and added beside it: the menu switches them, the
        // tree holds them. Another page would need both, and a line in the menu's Show.
        var menu = new SceneObject("Link device", Place.Fill())
        {
            new LinkDeviceMenu
            {
                title = "Link device",
                options = options,
                send = send,
                receive = receive,
            },
            options,
            send,
            receive,
        };
        return Frames.Window("Link device", 620, 380, "settings", menu);
    }

    static SceneObject Option(string icon, string term, SceneObject button)
    {
        var option = Stacks.Column(
            term,
            Place.Center(0, 0),
            Space.Medium,
            Kit.Icon(icon, Place.Center(72, 72)),
            Texts.Body(term, Place.Center(0, 66), TextAlign.Center).Wide(),
            Stacks.Spacer(),
            button
        );
        option.Find<Column>()!.Padding = new(Space.Large, Space.Wide);
        option.Add(Kit.Piece("panel-inset"));
        return option.Wide().Tall();
    }

    static SceneObject Send()
    {
        // Both labels start empty because SendAccountMenu writes them when its page is activated.
        var code = Texts.Title("", Place.Fill(), TextAlign.Center, Palette.Gold, 44);
        var note = Texts.Body("", Place.Center(0, 48), TextAlign.Center, Palette.Second);
        return new("Send", Place.Fill())
        {
            new SendAccountMenu { codeText = code.Label, note = note.Label },
            Stacks.Column(
                "Page",
                Place.Fill(),
                Space.Large,
                new SceneObject("Code", Place.Center(0, 120)) { Kit.Piece("panel-inset"), code }.Wide(),
                note.Wide()
            ),
            Back(),
        };
    }

    static SceneObject Receive()
    {
        var code = Controls.TextField("Code", Place.Center(0, 56));
        var link = Buttons.Main("LINK", Place.Center(220, 68));
        var menu = new ReceiveAccountMenu { inputCodeField = code.Field, linkButton = link.Button };
        code.Field.Size = 22;
        // Judges one character at a time: "AB 12" can be typed, while the hyphen in "AB-12" is
        // refused. Spaces stay in the text that Link sends.
        code.Field.Accepts = letter => char.IsAsciiLetterOrDigit(letter) || letter == ' ';
        // Submitting presses the button instead of calling Link itself, so both ways run the same
        // action.
        code.Field.Submitted = _ => link.Button.Click();
        link.Button.Action = menu.Link;
        return new("Receive", Place.Fill())
        {
            menu,
            Stacks.Column(
                "Page",
                Place.Fill(),
                Space.Large,
                Texts.Paragraph(
                    "Enter the code that the other device shows. You then choose which account stays on this device.",
                    TextAlign.Center,
                    Palette.Second
                ),
                code.Wide(),
                Stacks.Spacer(),
                link
            ),
            Back(),
        };
    }

    /// <summary>
    /// Hides the page it lies on, so opening the code page again activates SendAccountMenu anew,
    /// which requests another code.
    /// </summary>
    static SceneObject Back() => Buttons.Icon("back", Place.BottomLeft(0, 6, 54, 54), () => LinkDeviceMenu.instance!.ShowOptions());
}
