// One purchase, from the checkout to the server's answer. Every try sends the same key, so the goods are credited once.
sealed class Order(Product product, PurchaseListener listener)
{
    readonly string key = Guid.NewGuid().ToString();

    public Product Product => product;

    // If so, the server may have credited the goods all the same.
    public bool WasUnanswered { get; private set; }

    public void Confirm()
    {
        if (CheckoutMenu.instance is { } checkout)
            checkout.Show(this);
        else
            Cancel();
    }

    public void Cancel() => listener.Failed(product);

    public void Send() =>
        StoreApi.Buy(
            product.StoreId,
            key,
            answer =>
            {
                if (answer?.Success == true)
                {
                    listener.Completed(product);
                    return;
                }
                MessagePrompt.ShowMessage(answer?.Message ?? "");
                listener.Failed(product);
            },
            (_, _) =>
            {
                WasUnanswered = true;
                Confirm();
            }
        );
}
