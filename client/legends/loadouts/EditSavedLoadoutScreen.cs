/// <summary>
/// Builds the small window in which the current loadout is renamed or deleted. Create lays out the
/// name field, a line for errors and two buttons, and hands them to EditSavedLoadoutMenu, which
/// gives the buttons their actions each time it opens.
/// </summary>
static class EditSavedLoadoutScreen
{
    public static SceneObject Create()
    {
        var delete = Buttons.Danger("DELETE", Place.Center(220, 58));
        var update = Buttons.Confirm("RENAME", Place.Center(220, 58));
        // Submitting the field clicks the button, so both ways go through the same check of the
        // name.
        var name = Controls.TextField("Name of the loadout", Place.Top(0, 30, 452, 48), _ => update.Button.Click());
        var error = Texts.Caption("", Place.Top(0, 84, 452, 22), TextAlign.Center, Palette.Loss);
        var menu = new SceneObject("Edit loadout", Place.Fill())
        {
            new EditSavedLoadoutMenu
            {
                shouldLocalizeTitle = false,
                inputField = name.Field,
                errorText = error.Label,
                updateButton = update.Button,
                deleteButton = delete.Button,
            },
            Texts.Caption("Name of the loadout", Place.TopStrip(22, Space.Tiny)),
            name,
            error,
            Stacks.Row("Buttons", Place.Bottom(0, 0, 452, 58), Space.Medium, delete, update),
        };
        return Frames.Window("Edit loadout", 500, 284, "edit", menu);
    }
}
