/// <summary>
/// Builds the account window with two rows, one for changing the name and one for linking another
/// device. Each button opens a menu of its own, looked up at the click. The name label starts
/// without text of its own: AccountMenu receives it and writes the username from State.profile into
/// it.
/// </summary>
static class AccountScreen
{
    public static SceneObject Create()
    {
        var name = Texts.Written(Place.Center(0, 26), size: 20);
        var menu = new SceneObject("Account", Place.Fill())
        {
            new AccountMenu { username = name.Label },
            Stacks.Column(
                "Choices",
                Place.Fill(),
                Space.Medium,
                Row("Your name", name, Buttons.Second("CHANGE", Place.Center(190, 56), () => ChangeUsernameMenu.instance!.ShowMenu())),
                Row(
                    "Your account",
                    Texts.Name("Play on another device", Place.Center(0, 26)),
                    Buttons.Second("LINK", Place.Center(190, 56), () => LinkDeviceMenu.instance!.ShowMenu())
                )
            ),
        };
        return Frames.Window("Account", 560, 318, "settings", menu);
    }

    /// <summary>
    /// The term serves both as the row's object name and as the caption above the content.
    /// </summary>
    static SceneObject Row(string term, SceneObject content, SceneObject button)
    {
        var words = Stacks.Column(
            "Words",
            Place.Center(0, 50),
            Space.Tiny,
            Texts.Caption(term, Place.Center(0, 20)).Wide(),
            content.Wide()
        );
        var row = Stacks.Row(term, Place.Center(0, 92), Space.Large, words.Wide(), button);
        // Stacks.Row creates the Row component itself, so the padding is set on it afterwards.
        row.Find<Row>()!.Padding = new(Space.Wide, 0, Space.Large, 0);
        row.Add(Kit.Piece("panel-inset"));
        return row.Wide();
    }
}
