using Quorvale.Api.Model;

namespace Tests;

public sealed class DeveloperTests : IDisposable
{
    readonly ServerProcess server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task A_server_for_players_grants_no_wishes_but_the_lesson_s_present_once()
    {
        var player = await TestPlayer.SignUp(server.Start());
        Assert.False(await player.Try("POST /dev/giveGemsAndGold"));
        for (int lesson = 0; lesson < 2; lesson++)
            Assert.True(await player.Try("POST /dev/tutorial2LootBox"));
        Assert.Equal(2, (await player.Get<Lootboxes>("/lootbox")).Boxes![0].Count);
    }
}
