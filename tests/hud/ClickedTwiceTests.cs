/*
 * Clicks controls twice within a tenth of a second and checks that the outcome is that of one
 * click. The checks build on each other: the shop has to be open before an item can be chosen and
 * bought.
 */
namespace Tests;

public sealed class ClickedTwiceTests : HudTest
{
    [Fact]
    public void A_double_click_opens_what_a_second_click_would_close_and_buys_or_sells_one_item()
    {
        void Check(string control, Func<bool> isAsMeant)
        {
            Host.Press(control);
            // The second click goes to the same point, whatever the first has put there.
            var place = Input.PointerPosition;
            Host.Run(0.1f);
            Host.Click(place);
            Host.Run(1);
            Assert.True(isAsMeant(), control);
        }

        Check("Lane", () => CommandWheel.instance!.IsShowing());
        Check("ShopButton", () => CommandHud.instance!.isShopping);
        Check("Sword", () => Shop.instance!.selectedKey != -1);
        Check("BUY", () => Heard("b").Count == 1);
        Do("i", new Fields().Put("id", Hero).Put("i", Bag(5)));
        CommandHud.instance!.ShowSellWindow(0);
        Host.Run(0.6f);
        Check("SELL", () => Heard("s").Count == 1 && CommandHud.instance.isShopping);
        Check("Menu", () => Game.pauseMenu!.IsActive);
    }
}
