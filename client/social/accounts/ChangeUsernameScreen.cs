/// <summary>
/// Builds the window for entering a name: a prompt, a hint on the allowed letters, the field, an
/// error line and the Okay button. ChangeUsernameMenu gets the field, the error label and the
/// button, and does the checking and sending.
/// </summary>
static class ChangeUsernameScreen
{
    public static SceneObject Create()
    {
        // Clicks the Okay button instead of calling UpdateUsername, so field and button submit in
        // the same way.
        var field = Controls.TextField("Your name", Place.Center(0, 52), _ => ChangeUsernameMenu.instance!.okayButton.Click());
        // The handlers read the menu's instance when they run, as the menu is only created below.
        field.Field.Changed = _ => ChangeUsernameMenu.instance!.IsEditing();
        var error = Texts.Name("", Place.Center(0, 24), TextAlign.Center, Palette.Loss);
        var okay = Buttons.Main("Okay", Place.Center(220, 68), () => ChangeUsernameMenu.instance!.UpdateUsername());
        var menu = new SceneObject("Your name", Place.Fill())
        {
            new ChangeUsernameMenu
            {
                title = "Your name",
                newUsernameField = field.Field,
                errorText = error.Label,
                okayButton = okay.Button,
            },
            Stacks.Column(
                "Form",
                Place.Fill(),
                Space.Medium,
                Texts.Name("What shall the others call you?", Place.Center(0, 24), TextAlign.Center, Palette.Second).Wide(),
                Texts.Caption("Letters from A to Z and digits, no spaces", Place.Center(0, 18), TextAlign.Center).Wide(),
                field.Wide(),
                error.Wide(),
                okay
            ),
        };
        return Frames.Window("Your name", 520, 356, "edit", menu);
    }
}
