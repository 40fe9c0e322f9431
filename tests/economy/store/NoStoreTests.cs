/*
 * Runs the purchase manager alone on a canvas against a RestServer with a fixed answer, to see how
 * it treats a store that is missing or failing. After a 404 it gives up with one request, while
 * after a 500 it asks again within 6 seconds.
 */
using Quorvale;

namespace Tests;

public sealed class NoStoreTests : GameTest
{
    [Fact]
    public void A_server_without_the_store_leaves_the_service_uninitialised()
    {
        using var server = new RestServer { Answer = (404, "Not found") };
        new SceneObject("Interface") { new Canvas(), InAppPurchaseManager.Create() }.Spawn();
        State.iaps.Set(new() { Iaps = [new() { Id = "gems1", GooglePlayStoreId = "test.gems1" }] });
        server.Host.Run(1);

        // Without a store a purchase must neither open the checkout nor send a request, so the
        // list still holds just the first GET.
        InAppPurchaseManager.Purchase("gems1");
        server.Host.Run(1);
        Assert.Equal(["GET /store Basic token"], server.Asked);
        Assert.Null(InAppPurchaseManager.GetProduct(State.iaps.t.Iaps![0]));
        Assert.False(InAppPurchaseManager.instance!.connectToStorePanel.Active);
    }

    [Fact]
    public void A_store_that_has_not_answered_is_asked_again()
    {
        using var server = new RestServer { Answer = (500, "") };
        new SceneObject("Interface") { new Canvas(), InAppPurchaseManager.Create() }.Spawn();
        State.iaps.Set(new() { Iaps = [new() { Id = "gems1", GooglePlayStoreId = "test.gems1" }] });
        server.Host.Run(1);
        Assert.Single(server.Asked);

        // The server's storeId has to equal the pack's GooglePlayStoreId for GetProduct to find
        // it.
        server.Answer = (200, """{"products": [{"storeId": "test.gems1"}]}""");
        server.Host.Run(6);
        Assert.NotNull(InAppPurchaseManager.GetProduct(State.iaps.t.Iaps![0]));
        Assert.Equal(2, server.Asked.Count);
    }
}
