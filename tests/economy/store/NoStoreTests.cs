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

        InAppPurchaseManager.Purchase("gems1");
        server.Host.Run(1);
        Assert.Equal(["GET /store Basic token"], server.Asked);
        Assert.Null(InAppPurchaseManager.GetProduct(State.iaps.t.Iaps![0]));
        Assert.False(InAppPurchaseManager.instance!.connectToStorePanel.Active);
    }
}
