// Tells the server that the player is still in the party or lobby. It runs in every scene.
sealed class PartyHeartbeat : Component
{
    const float Seconds = 20;

    protected override void FirstStep() => Every(Seconds, Heartbeat, first: 0);

    static void Heartbeat()
    {
        if (Party.IsInLobby())
            PartyApi.HeartBeat(_ => { }, (_, _) => Log.Warning("Failed lobby heartbeat"));
        else if (Party.IsInParty())
            PartyApi.HeartBeat(_ => { });
    }
}
