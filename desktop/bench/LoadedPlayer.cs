using Quorvale.Api.Client;

namespace Quorvale.Desktop;

// A logged-in player without a server, for measurements and tests.
static class LoadedPlayer
{
    // Gives an empty record to everything that the login waits for. Callers then set the records that they care about.
    public static void FillState()
    {
        State.profile.Set(new() { Key = "me", HasSetUsername = true });
        State.champions.Set([]);
        State.tuner.Set(new());
        State.loadout.Set(new());
        State.training.Set(new());
        State.clientVersion.Set(new());
        State.skins.Set(new());
        State.levels.Set([]);
        State.campaignData.Set([]);
        State.campaignProgress.Set(new());
        State.serverStatus.Set(new());
        State.progression.Set(new());
        State.emotes.Set(new());
    }

    // Keeps the login overlay away: the town opens as after a match, and the server never counts as silent.
    public static void SkipLogin()
    {
        ApiClient.lastSuccessfullResponseTime = double.MaxValue;
        LoginConnectingOverlay.isFirstShowOfSession = false;
        LoginConnectingOverlay.isWaitingForStartOfGameAction = false;
    }
}
