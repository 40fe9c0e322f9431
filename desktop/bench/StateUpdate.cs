using Quorvale.Api.Client;

namespace Quorvale.Desktop;

// What the state store with its 33 holders costs in a frame in which nothing is due.
static class StateUpdate
{
    public static Cost Measure()
    {
        var host = new HeadlessHost();
        Configuration.ApiKey["Authorization"] = "";
        State.tuner.Set(new());
        ApiClient.lastSuccessfullResponseTime = ApiClient.Now;
        host.Frame(0.1f); // long enough for the store to poll, too short for any holder to be due
        var cost = Cost.Of(State.Update, steps: 10_000);
        Configuration.ApiKey.Clear();
        State.Clear();
        return cost;
    }
}
