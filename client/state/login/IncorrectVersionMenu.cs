// Tells the player that the server no longer speaks with this version of the game.
public sealed class IncorrectVersionMenu : Component
{
    public void UpdateButton() => LinkToStores.OpenLink();
}
