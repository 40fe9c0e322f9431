// The test store's question whether to buy. Leaving it in any other way than by its button cancels the order.
sealed class CheckoutMenu : SingleMenu<CheckoutMenu>
{
    public required Showcase showcase;
    public required Label productName,
        price,
        duration,
        terms;
    public required SceneObject testNote,
        troubleNote;

    Order? order;

    /// <summary>
    /// Called for a new order, and again by the order itself when a try went unanswered. Then
    /// WasUnanswered swaps the test note for the warning, so just one of them shows.
    /// </summary>
    public void Show(Order order)
    {
        this.order = order;
        var product = order.Product;
        showcase.Show(AssetCache.GetInAppPurchaseIcon(product.Id), Showcase.GroundOf(product));
        productName.Text = Localization.Localize(product.Name);
        price.Text = product.PriceText;
        duration.Owner.Active = product.Days != null;
        duration.Text = string.Format(Localization.Localize("for {0} days"), product.Days);
        terms.Text = Localization.Localize("This is only a test. No money is taken.");
        if (product.Kind == ProductKind.Consumable && !PackNames.Says(product.Name, "starter"))
            terms.Text += " " + Localization.Localize("Each pack is sold once a day.");
        testNote.Active = !order.WasUnanswered;
        troubleNote.Active = order.WasUnanswered;
        ShowMenu();
    }

    /// <summary>
    /// The order is taken before the menu closes. Otherwise Deactivated would still find it and
    /// cancel a purchase that is being sent.
    /// </summary>
    public void Buy()
    {
        TakeOrder()?.Send();
        CloseMenu();
    }

    protected override void Deactivated() => TakeOrder()?.Cancel();

    /// <summary>
    /// Hands out the order once and then null, so an order shown here is either sent or cancelled,
    /// not both.
    /// </summary>
    Order? TakeOrder()
    {
        var taken = order;
        order = null;
        return taken;
    }
}
