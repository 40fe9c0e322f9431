/*
 * Checks the icons that fly to a legend or hover over it after a pickup, a purchase or a command.
 * The game's commands pi and bi create the first two; the tests then run time on and look at
 * place, picture and end.
 */
namespace Tests;

public sealed class PickupTests : EffectTest
{
    static int Item => Tuner.itemIdToNameMap.Keys.First();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_item_flies_to_its_owner_and_only_friends_see_what_it_is(bool isOwn)
    {
        // Create puts an own legend in team 0 and another in team 1, so side 0 makes the first a
        // friend and the second a foe.
        game.side = 0;
        var legend = Create("fighter", 1, 0, isOwn: isOwn);
        Say("pi", new Fields().Put("uid", 1).Put("id", Item).Put("x", 8f).Put("y", 0f));
        var item = Assert.Single(All<PickupItemEffect>());
        Assert.Equal(5, item.Owner.X); // the flight is limited to this distance
        Assert.Equal(isOwn, item.itemImage.Picture == ItemIcons.Of(Item));
        host.Run(0.8f);
        Assert.Equal(legend.Owner.X, item.Owner.X);
        host.Run(0.7f);
        Assert.True(item.IsDestroyed);
    }

    [Fact]
    public void A_purchase_that_has_begun_to_shrink_never_grows_again()
    {
        var legend = Create("fighter", 1, 0);
        legend.inventory.Add(new(Item, hasBeenPickedUp: false));
        Say("bi", new Fields().Put("uid", 1).Put("id", Item));
        var item = Assert.Single(All<BuyItemEffect>());
        host.Run(0.9f);
        // The inventory changes while the icon is already shrinking; it must still be gone at 1.05
        // seconds and not start anew.
        legend.inventory.Clear();
        host.Run(0.15f);
        Assert.True(item.IsDestroyed);
    }

    [Fact]
    public void The_icons_over_a_fallen_legend_do_not_return_with_it()
    {
        var legend = Create("fighter", 1, 0);
        legend.inventory.Add(new(Item, hasBeenPickedUp: false));
        Say("bi", new Fields().Put("uid", 1).Put("id", Item));
        EffectsManager
            .GetGeneralEffect("CommandedEffect")!
            .Find<CommandedEffect>()!
            .Init(legend, AssetCache.GetCommandIcon("LaneMid"), shouldFlip: false);
        host.Frame();
        Assert.Equal((1, 1), (All<BuyItemEffect>().Count, All<CommandedEffect>().Count));
        Say("d", new Fields().Put("id", 1).Put("d", true));
        host.Run(0.1f);
        // Inactive icons are counted too, because one that was merely hidden with the legend would
        // show again when it comes back.
        Assert.Empty(World.FindAll<BuyItemEffect>(withInactive: true));
        Assert.Empty(World.FindAll<CommandedEffect>(withInactive: true));
    }
}
