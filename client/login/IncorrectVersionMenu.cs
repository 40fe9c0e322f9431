// Tells the player that the server no longer supports this version of the game.
public sealed class IncorrectVersionMenu : Component
{
    public void UpdateButton() => LinkToStores.OpenLink();
}
