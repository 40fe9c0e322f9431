// Unlocks the developers' menus.
public class DevUnlockAccess : Menu
{
    public void Unlock() { }
}
