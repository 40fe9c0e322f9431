/// <summary>A menu that buys something once the player has confirmed it.</summary>
public interface PurchaseMenu
{
    void Purchase();
}
