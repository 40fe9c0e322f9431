using Quorvale.Api.Model;

namespace Tests;

public sealed class FullDiskTests : IDisposable
{
    readonly ServerProcess server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task A_won_match_ends_and_pays_on_a_full_disk_and_the_server_starts_there()
    {
        if (OperatingSystem.IsWindows())
            return; // it has no limit for files
        var player = await TestPlayer.SignUp(server.StartOnFullDisk(1200, "--cheats", "true"));
        while (await player.Try("POST /dev/giveGemsAndGold")) { }
        var before = await player.Get<Profile>("/user");

        var match = await player.Post<Match>("/match/level/level1");
        using var client = new MatchClient(match.GameServerPort!.Value);
        client.LogIn(before.Key!, match.Key);
        client.Send("ready", new());
        client.Next("t");
        client.Send("debugCommand", new Fields().Put("c", "winCheat"));
        client.Next("end");
        var paid = await player.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward");
        Assert.True(paid.DidWin);
        Assert.Equal(paid.CurrentCoins, (await player.Get<Profile>("/user")).Coins);

        // what the player was shown is there, although the file can't be rewritten
        server.Kill();
        player = new(server.StartOnFullDisk(1, "--cheats", "true"), player.Token);
        Assert.Equal(paid.CurrentCoins, (await player.Get<Profile>("/user")).Coins);
        Assert.Contains("disk full", (await player.Send("POST /dev/giveGemsAndGold")).Text);
    }
}
