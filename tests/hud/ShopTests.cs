/*
 * Takes the shop from its button to the bag: shelves, prices, buying, hints on items, refusals and
 * selling. Most tests press buttons or send server commands, let time pass and then read labels
 * from the screen. The small item table of the base class gives the numbers, except in the first
 * test, which reads the game's own tuning.
 */
namespace Tests;

public sealed class ShopTests : HudTest
{
    /// <summary>
    /// Name and shown price of each card in the order on the screen, so that one comparison covers
    /// all three.
    /// </summary>
    IEnumerable<string> Cards => Screen.FindAllBelow<ShopItemCard>().Select(card => $"{card.Owner.Name} {card.price.Text}");

    [Fact]
    public void Every_item_of_the_game_has_room_on_a_shelf()
    {
        const int room = 8; // more would hang out of the panel
        var shelves = ShopScreen.categories.Select(category => category.Name);
        // A category without a shelf fails here too, whatever its count.
        foreach (var (category, count) in Json.Parse(Battlefields.Tuning)["items"].Items.CountBy(item => item["category"].Text!))
            Assert.True(shelves.Contains(category) && count <= room, $"There is no room for {count} items in \"{category}\"");
    }

    [Fact]
    public void The_shop_button_shakes_with_gold_to_spend_and_shines_while_the_shop_is_open()
    {
        var button = Screen.FindAllBelow<FlashingStoreReminder>()[0].Owner;
        var sign = button.FindChild("shop")!;
        // Looks at the angle every 0.1 seconds and remembers whether it was ever other than zero,
        // since a shaking sign also passes through zero.
        bool HasShaken(float seconds)
        {
            bool hasTurned = false;
            for (float time = 0; time < seconds; time += 0.1f)
            {
                Host.Run(0.1f);
                hasTurned |= sign.LocalAngle != 0;
            }
            return hasTurned;
        }

        Assert.True(Shows(button, "SHOP"));
        Assert.False(HasShaken(2));
        Game.gold = 5000;
        Assert.True(HasShaken(2));
        Host.Press("ShopButton");
        Host.Run(0.6f);
        Assert.False(Shows(button, "SHOP"));
        Assert.True(CommandHud.instance!.shopButtonHighlight.Enabled);
        // The gold is still there, so only the open shop keeps the sign still. The wait is three
        // times as long as the one in which it shook.
        Assert.False(HasShaken(6));
    }

    [Fact]
    public void The_recommended_item_is_bought_with_three_clicks_and_then_the_prices_are_new()
    {
        Host.Press("ShopButton");
        // The recommended items are listed as sword, then iron, but the cards go by rising price.
        // The 100.9 of the iron is shown without its fraction.
        Assert.Equal(["Iron 100", "Sword 1,000"], Cards);
        Host.Press("Sword");
        Host.Press("BUY");
        var order = Assert.Single(Heard("b"));
        Assert.Equal((4, Hero), (order.Int("itemId"), order.Int("unitId")));

        // Item 2 is a blade, so the sword falls to 1000 - 300 = 700, on its card and in the
        // details that are already open, without another click.
        Do("i", new Fields().Put("id", Hero).Put("i", Bag(2)));
        Assert.Equal(["Iron 100", "Sword 700"], Cards);
        Assert.True(Shows(Shop.instance!.selectedItem.Owner, "700"));
        Host.Press("Weapons");
        Assert.Equal(["Iron 100", "Hilt 125", "Blade 300", "Sword 700"], Cards);
    }

    [Fact]
    public void A_resting_pointer_learns_what_an_item_is_and_whether_it_helps_already()
    {
        // Written out instead of using Bag, which marks each item as picked up; this ring must
        // still be waiting at the base.
        Do("i", new Fields().Put("id", Hero).Put("i", new FieldList().Add(new Fields().Put("id", 5).Put("p", false))));
        Host.Run(0.1f);
        var slot = Screen.FindAllBelow<InventorySlot>()[0];
        string Said() => string.Join("\n", slot.Owner.FindAllBelow<Label>().Select(label => label.Text));

        // From the slot's own coordinates to those of the canvas, then to the screen, where the
        // mouse is.
        var place = Canvas.Of(slot.Owner)!.ToScreen(slot.Owner.ToWorld(new(slot.Owner.Rect.Center, 0)).AsVector2());
        Host.MoveMouse(place);
        Host.Run(0.2f);
        // Nothing shows after 0.2 seconds and the hint is there after 0.5, so passing over a slot
        // does not bring it up.
        Assert.Equal("", Said());
        Host.Run(0.3f);
        Assert.StartsWith("<b>Ring</b>\nWaits at the base.", Said());
        Host.MoveMouse(new(640, 400));
        Host.Run(0.1f);
        Assert.Equal("", Said());

        // The slot is off while the pointer arrives. A pointer that already rests there brings up
        // no hint, even after a second; it has to move first, if only by a pixel.
        slot.Owner.Active = false;
        Host.MoveMouse(place);
        slot.Owner.Active = true; // it comes up under the pointer, as the spells of a legend that rises
        Host.Run(1);
        Assert.Equal("", Said());
        Host.MoveMouse(place + Vector2.One);
        Host.Run(0.5f);
        Assert.StartsWith("<b>Ring</b>", Said());
    }

    [Fact]
    public void A_bought_item_flies_only_into_the_bag_of_the_legend_that_gets_it()
    {
        Create(2);
        // Both purchases carry the same player and item and differ only in the legend, so the
        // missing flight must be due to that.
        Buy(2);
        Assert.Empty(Screen.FindAllBelow<ShopToInventoryAnimation>());
        Buy(Hero);
        Assert.Single(Screen.FindAllBelow<ShopToInventoryAnimation>());
        Host.Run(1);
        Assert.Empty(Screen.FindAllBelow<ShopToInventoryAnimation>());

        void Buy(int legend)
        {
            int player = SFSManager.gameRoom!.Player;
            Do("boughtItem", new Fields().Put("id", legend).Put("pID", player).Put("item", 5).Put("s", 1));
            Host.Frame();
        }
    }

    [Fact]
    public void A_refusal_is_shown_for_three_seconds()
    {
        Do("failedPurchase", new Fields().Put("id", Hero).Put("r", "Not enough gold!"));
        Host.Run(2.9f);
        Assert.True(Shows(Screen, "Not enough gold!"));
        Host.Run(0.2f);
        Assert.False(Shows(Screen, "Not enough gold!"));
    }

    [Fact]
    public void An_item_is_sold_from_its_slot_for_six_tenths_of_its_price()
    {
        // The ring comes first and so lies in slot 0. Six tenths of 99 are 59.4, shown as 59.
        Do("i", new Fields().Put("id", Hero).Put("i", Bag(5, 3)));
        Host.Frame();
        Host.Press(Screen.FindBelow<HudProfileDisplay>()!.inventorySlots[0].Owner);
        Host.Run(0.3f);
        Assert.True(Shows(Screen, "59"));
        Host.Press("SELL");
        Assert.Equal(5, Assert.Single(Heard("s")).Int("itemId"));
    }

    [Fact]
    public void The_sell_window_closes_when_another_legend_is_selected()
    {
        Do("i", new Fields().Put("id", Hero).Put("i", Bag(5)));
        CommandHud.instance!.ShowSellWindow(0);
        Host.Run(0.3f);
        UserInterface.instance!.SelectUnit(Create(2), justFollow: true, forceControlToEnd: true);
        Host.Run(0.3f);
        // ShowSellWindow had opened the shop too, and only the sell window may go: the shop stays
        // open for the new legend.
        Assert.Equal((true, false), (CommandHud.instance.isShopping, Shows(Screen, "SELL")));
    }

    [Fact]
    public void An_open_shop_allocates_nothing_in_an_idle_frame()
    {
        Host.Press("ShopButton");
        Host.Press("Sword");
        Game.Enabled = false; // it polls the servers now and then, which allocates
        // Opening the shop and choosing an item may allocate. This second lets that pass before
        // the measuring starts.
        Host.Run(1);
        Assert.Equal(0, Allocations.During(() => Host.Run(0.05f)));
    }
}
