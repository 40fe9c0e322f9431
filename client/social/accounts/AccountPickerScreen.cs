/// <summary>
/// Builds the prompt in which the player picks one of two accounts. The menu keeps a reference to
/// each card, and its Show method fills the saved one first, then the current one.
/// </summary>
static class AccountPickerScreen
{
    public static SceneObject Create()
    {
        var saved = AccountToPickCard.Create("Saved account", "lock");
        var current = AccountToPickCard.Create("Current account", "home");
        // Two cards of 288 and the spacing of 16 make up the width of 592.
        var menu = new SceneObject("Accounts", Place.Center(592, 200))
        {
            new FirebaseAccountPickerMenu
            {
                title = "Choose your account",
                saved = saved.Find<AccountToPickCard>()!,
                current = current.Find<AccountToPickCard>()!,
            },
            new Row { Spacing = 16 },
            saved,
            current,
        };
        return Frames.Prompt("Accounts", 640, menu);
    }
}
