using System.Net;
using System.Net.Sockets;
using System.Text;
using Quorvale.Api.Model;

namespace Tests;

public class HostileTests : ServerTest
{
    [Fact]
    public async Task What_makes_no_sense_is_refused_with_a_text_and_changes_nothing()
    {
        Allow("was turned down");
        var (player, other) = (await SignUp(), await SignUp());
        var mine = (await player.Get<ChampionsResponse>("/champion")).Champions!;
        var theirs = (await other.Get<ChampionsResponse>("/champion")).Champions![0].Key;
        string? myLoadout = (await player.Get<Loadout>("/loadout/current")).Key;
        string? theirLoadout = (await other.Get<Loadout>("/loadout/current")).Key;
        string[] before = [await Everything(player), await Everything(other)];

        (string Request, string? Body)[] hostile =
        [
            ("POST /user", null),
            ("POST /user", "{"),
            ("POST /user", "[]"),
            ("POST /user", "null"),
            ("POST /user", """{"username": 5}"""),
            ("POST /user", """{"username": "Ada", "gems": 1000000}"""),
            ("POST /user", """{"username": "<b>Ada</b>"}"""),
            ("POST /user", """{"username": "mossbeard"}"""),
            ("POST /user", $$"""{"username": "{{new string('a', 100_000)}}"}"""),
            ("POST /user/version", """{"gameServer": "../secret"}"""),
            ("POST /user/link/AAAAAAAA", null),
            ("POST /user/buycurrency/free", null),
            ($"POST /store/free/buy/{Guid.NewGuid()}", null),
            ($"POST /store/gems1/buy/{Guid.NewGuid()}", null),
            ("POST /store/test.gems1/buy/again", null),
            ("POST /level/production", """{"levels": {}}"""),
            ("POST /level/production", """{"levels": null}"""),
            ("POST /chat", """{"message": "  "}"""),
            ($"POST /loadout/{myLoadout}", $$"""{"top": "{{theirs}}"}"""),
            ($"POST /loadout/{myLoadout}", $$"""{"top": "{{mine[0].Key}}", "mid": "{{mine[0].Key}}"}"""),
            ($"POST /loadout/{myLoadout}", """{"slots": [null]}"""),
            ($"POST /loadout/{myLoadout}", """{"name": "Ten Chars!"}"""),
            ($"POST /loadout/{myLoadout}", """{"name": ""}"""),
            ($"POST /loadout/{theirLoadout}", "{}"),
            ($"POST /user/loadouts/use/{theirLoadout}", null),
            ($"POST /champion/{theirs}/legendspell/heal", null),
            ($"POST /champion/{mine[0].Key}/legendspell/wisps", null),
            ($"POST /skin/fighter-redDragon/equip/{mine[0].Key}", null),
            ($"POST /skin/fighter-jig/buy/{mine[0].Key}", null),
            ($"POST /emote/default/equip/{theirs}", null),
            ($"POST /training/{theirs}/health", null),
            ($"POST /training/{mine[0].Key}/luck", null),
            ("POST /training/any/finalize", null),
            ("POST /offer/buy/nexus", null),
            ("POST /offer/hire/any", null),
            ($"POST /offer/sell/{theirs}", null),
            ("POST /lootbox/golden", null),
            ("POST /lootbox/basic", null),
            ("POST /season/claim/any", null),
            ("POST /progression/castle", null),
            ("POST /match/level/level99", null),
            ("POST /match/level/level1/impossible", null),
            ("POST /match/any/ready", null),
            ("POST /match/any/redeemreward", null),
            ("GET /friend/accept/any", null),
            ("GET /friend/request/nobody", null),
            ("POST /party/invite/nobody", null),
            ("POST /party/lobby/start", null),
            ("POST /dev/shutdown", null),
            ("GET /loadout/..%2f..%2fworld.jsonl", null),
            ("GET /news/pictures/..%2faccounts.json", null),
            ("GET /news/pictures/secret.png", null),
            ("POST /admin/reset", null),
            ("DELETE /user", null),
        ];
        foreach (var (request, body) in hostile)
        {
            var (status, text) = await player.Send(request, body);
            Assert.True((int)status is >= 400 and < 500 && text != "", $"{request} {body}: {(int)status} {text}");
        }
        string[] after = [await Everything(player), await Everything(other)];
        Assert.Equal(before, after);
    }

    [Theory]
    [InlineData("Origin", "https://page.example", HttpStatusCode.Forbidden)]
    [InlineData("Origin", "null", HttpStatusCode.Forbidden)]
    [InlineData("Host", "page.example:8080", HttpStatusCode.Forbidden)]
    [InlineData("Host", "localhost:9000", HttpStatusCode.OK)] // the near end of a tunnel
    [InlineData("Host", "[::1]", HttpStatusCode.OK)]
    public async Task Web_pages_of_others_are_not_served(string header, string value, HttpStatusCode status)
    {
        using var browser = new HttpClient { BaseAddress = new(Server.Address) };
        browser.DefaultRequestHeaders.Add(header, value);
        using var answer = await browser.PostAsync("/signup", null);
        Assert.Equal(status, answer.StatusCode);
    }

    [Theory]
    [InlineData("FFFFFFFFFFFFFFFF")]
    [InlineData("7FFFFFFFFFFFFFFF")]
    [InlineData("-1")]
    [InlineData("many")]
    public async Task A_part_of_impossible_length_is_the_senders_fault(string length)
    {
        using var client = new TcpClient();
        await client.ConnectAsync("127.0.0.1", new Uri(Server.Address).Port);
        var stream = client.GetStream();
        await stream.WriteAsync(
            Encoding.ASCII.GetBytes($"POST /signup HTTP/1.1\r\nHost: localhost\r\nTransfer-Encoding: chunked\r\n\r\n{length}\r\nabc\r\n")
        );
        string? status = await new StreamReader(stream).ReadLineAsync();
        Assert.Matches("^HTTP/1.1 4", status);
    }

    static async Task<string> Everything(TestPlayer player)
    {
        string[] paths =
        [
            "/user",
            "/champion",
            "/user/loadouts",
            "/loadout/current",
            "/training",
            "/lootbox",
            "/progression",
            "/season/progress",
            "/match/current",
            "/party",
        ];
        var answers = new List<string>();
        foreach (string path in paths)
            answers.Add((await player.Send("GET " + path)).Text);
        return string.Join('\n', answers);
    }
}
