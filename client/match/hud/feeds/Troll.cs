// A joke among the game's developers: now and then the announcer cheers when one of them is beaten.
static class Troll
{
    static readonly string[] users = ["Brindle", "Osk", "Tavi"];

    // `chance` is in percent.
    public static bool User(float chance) =>
        QuorvaleSettings.IsDevModeAccess() && users.Contains(State.profile.t?.Username) && Dice.Between(0, 100) < chance;
}
