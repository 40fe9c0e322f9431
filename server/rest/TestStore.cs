using Quorvale.Api.Model;

namespace Quorvale.Server;

// Sells packs and the membership without taking money. It stands where a phone has its app store.
// As nothing costs anything, each pack is sold once a day, or nobody would need to play for coins and gems.
sealed class TestStore(World world)
{
    readonly StoreTable store = world.Tables.Store;

    public StoreProducts Products(Call call) =>
        new()
        {
            Products =
            [
                .. from product in store.Products
                where !IsSoldOut(product.Key, call.Me)
                select new StoreProduct
                {
                    StoreId = StoreIdOf(product.Key),
                    Price = product.Value.Price,
                    PriceText = product.Value.PriceText,
                    Days = product.Value.Days,
                    SecondsToNextSale = IsSoldOutToday(product.Key, call.Me) ? SecondsToTomorrow : null,
                },
            ],
        };

    // A client that got no answer sends the same order again, and must not get the goods twice.
    public StatusResponse Buy(Call call)
    {
        string id = store.Products.Keys.FirstOrDefault(id => StoreIdOf(id) == call["storeId"]) ?? throw BadCall.Missing("product");
        if (!Guid.TryParse(call["orderKey"], out var order))
            throw new BadCall(StatusCodes.Status400BadRequest, "This is no key of an order");
        if (call.Me.Orders.TryGetValue(order, out string? bought))
            return bought == id ? Answers.Done : throw new BadCall(StatusCodes.Status400BadRequest, "This order was for something else");
        Credit(id, call.Me);
        call.Me.Orders[order] = id;
        return Answers.Done;
    }

    void Credit(string id, Player player)
    {
        if (IsSoldOut(id, player))
            throw new Refusal("You have bought this already");
        if (IsSoldOutToday(id, player))
            throw new Refusal("You can have this once a day");
        if (store.Products[id].Days is { } days)
            world.Memberships.Begin(player, days);
        else if (PackOf(id) is { } pack)
        {
            player.PacksBought[id] = world.Now;
            player.Receive(
                new()
                {
                    Coins = pack.Coins,
                    Gems = pack.Gems,
                    Lootboxes = pack.Lootboxes,
                }
            );
        }
    }

    bool IsSoldOut(string id, Player player) => store.Products[id].IsOncePerAccount && player.Orders.ContainsValue(id);

    // A day begins at midnight in UTC, as it does for the day's first win.
    bool IsSoldOutToday(string id, Player player) => player.PacksBought.TryGetValue(id, out var last) && last.Date >= world.Now.Date;

    int SecondsToTomorrow => (int)Math.Ceiling((TimeSpan.FromDays(1) - world.Now.TimeOfDay).TotalSeconds);

    Iap? PackOf(string id) => store.Iaps.Find(pack => pack.Id == id);

    // A membership has no other id than its own.
    string StoreIdOf(string id) => PackOf(id)?.GooglePlayStoreId ?? id;
}
