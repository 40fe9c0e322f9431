static class AccountScreen
{
    public static SceneObject Create()
    {
        var menu = new SceneObject("Account", Place.Fill()) { new AccountMenu { title = "Account" } };
        return Frames.Window("Account", 520, 420, "settings", menu);
    }
}
