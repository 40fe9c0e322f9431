/// <summary>Sells products through the server's test store, in place of a phone's app store. No money is taken.</summary>
public sealed class PurchasingService
{
    readonly PurchaseListener listener;

    PurchasingService(List<Product> products, PurchaseListener listener)
    {
        Products = products;
        this.listener = listener;
    }

    /// <summary>Those of the game's products that the store sells, with their prices.</summary>
    public List<Product> Products { get; }

    /// <summary>Asks the store for its prices. It fails on a server that has no store.</summary>
    public static void Initialize(List<Product> wanted, PurchaseListener listener) =>
        StoreApi.GetProducts(
            answer =>
            {
                if (answer?.Products is { } onSale)
                    listener.Initialized(new(WithPrices(wanted, onSale), listener));
                else
                    listener.InitializationFailed(false);
            },
            (status, _) => listener.InitializationFailed(status >= ConnectToGameController.ServerError)
        );

    static List<Product> WithPrices(List<Product> wanted, List<StoreProduct> onSale) =>
        [
            .. from product in wanted
            join offer in onSale on product.StoreId equals offer.StoreId
            select product with
            {
                Price = offer.Price ?? 0,
                PriceText = offer.PriceText ?? "",
                Days = offer.Days,
                NextSale = offer.SecondsToNextSale is { } seconds ? Time.Utc.AddSeconds(seconds) : null,
            },
        ];

    public Product? Find(string? id) => Products.Find(product => product.Id == id);

    public Product? FindByStoreId(string? storeId) => Products.Find(product => product.StoreId == storeId);

    /// <summary>Asks the player to confirm, then has the server credit the goods.</summary>
    public void Buy(Product product) => new Order(product, listener).Confirm();
}
