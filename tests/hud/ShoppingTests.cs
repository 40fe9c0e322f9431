/*
 * Checks for whom the shop opens and when it closes. CommandHud opens or closes it, and the tests
 * then compare isShopping with the unit that UserInterface holds as selected or under control.
 */
namespace Tests;

public sealed class ShoppingTests : InputTest
{
    static UserInterface Player => UserInterface.instance!;

    [Fact]
    public void Opening_the_shop_releases_the_legend_but_keeps_it_selected()
    {
        Host.Press("ShopButton");
        Assert.True(CommandHud.instance!.isShopping);
        // Control and selection are separate: the first is given up, the second must stay, or the
        // shop would have no legend to buy for.
        Assert.Equal((null, Hero), (Player.controlUnit, Player.selectedUnit?.id));
        Assert.NotEmpty(Orders("ControlEnd"));
        Host.Press("ShopButton");
        Assert.False(CommandHud.instance.isShopping);
    }

    [Fact]
    public void The_shop_serves_the_nearest_legend_when_somebody_else_is_selected()
    {
        Player.LetGo();
        // Legend 2 is the player's own and stands one unit from the selected stranger, so opening
        // the shop moves the selection to it.
        Create(2, "hero", new(9, 0), isOwn: true);
        Player.SelectUnit(Create(3, "hero", new(8, 0)), justFollow: true, forceControlToEnd: true);
        Host.Run(1);
        CommandHud.instance!.OpenShop();
        Assert.Equal(2, Player.selectedUnit?.id);
    }

    [Fact]
    public void The_shop_closes_when_a_tower_is_selected_since_it_buys_nothing()
    {
        CommandHud.instance!.OpenShop();
        // The tower is the player's own, so ownership cannot be what closes the shop.
        Player.SelectUnit(Create(4, "tower", new(2, 0), isOwn: true), justFollow: true, forceControlToEnd: true);
        Assert.False(CommandHud.instance.isShopping);
    }

    [Fact]
    public void A_click_does_not_reveal_what_an_opponent_has_bought_but_not_fetched()
    {
        var foe = Create(3, "hero", new(2, 0));
        // For an own legend ShowSellWindow would open the shop with this item.
        foe.inventory = [new(1, hasBeenPickedUp: false)];
        Player.SelectUnit(foe, justFollow: true, forceControlToEnd: true);
        CommandHud.instance!.ShowSellWindow(0);
        Assert.False(CommandHud.instance.isShopping);
    }

    [Fact]
    public void Spectators_buy_nothing()
    {
        Game.side = -1;
        CommandHud.instance!.OpenShop();
        Assert.False(CommandHud.instance.isShopping);
    }
}
