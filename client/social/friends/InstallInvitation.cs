// The text in which players tell others about the game.
static class InstallInvitation
{
    public static string From(string? username) =>
        "Join me in Quorvale, it's a MOBA game we can play. Once you install it, add me to your friends list, my username is "
        + $"\"{username}\"{Store("IOS", Addresses.AppleStore)}{Store("Google Play", Addresses.GooglePlay)}";

    // Empty for a store in which the game is not sold.
    static string Store(string name, string address) => address == "" ? "" : $"\n\n{name}\n{address}";
}
