/// Lets the shop's button flash while the player has gold to spend.
public class FlashingStoreReminder : Component
{
    public bool isInShop;
}
