using System.Net;
using Quorvale.Api.Model;

namespace Tests;

public class FirstLoadTests : ServerTest
{
    [Fact]
    public async Task A_client_that_starts_finds_all_that_it_waits_for()
    {
        // the order in which the client asks on its first start
        var nobody = new TestPlayer(Server.Address);
        Assert.True((await nobody.Get<ServerStatusResponse>("/")).Success);
        var tuner = await nobody.Get<TunerResponse>("/tuner/production");
        Assert.NotEmpty(Json.Parse(tuner.Tuner!)["units"].Keys);
        var news = (await nobody.Get<AllNewsResponse>("/news")).News!;
        foreach (string picture in news.SelectMany(story => story.Images!))
            Assert.StartsWith("\uFFFDPNG", (await nobody.Send("GET /news/pictures/" + picture)).Text);
        Assert.True(Json.Parse((await nobody.Send("GET /community/widget")).Text)["presence_count"].Number > 0);
        var player = await SignUp();
        await player.Post<StatusResponse>("/user/readnews");

        var profile = await player.Get<Profile>("/user");
        Assert.False(profile.HasSetUsername);
        Assert.Equal("production", profile.GameServerVersion);
        var legends = (await player.Get<ChampionsResponse>("/champion")).Champions!;
        var loadout = await player.Get<Loadout>("/loadout/current");
        string?[] placed = [loadout.Top, loadout.Jun, loadout.Mid, loadout.Sup, loadout.Adc];
        Assert.Equal(
            ["fighter", "blueNinja", "cannonMan", "healer", "giant"],
            placed.Select(key => legends.Find(legend => legend.Key == key)!.ChampionClass)
        );
        Assert.Empty((await player.Get<AllTraining>("/training")).Training!);
        foreach (var (version, isCurrent) in new[] { ("1.0.0", true), ("0.9.9", false), ("new", false) })
            Assert.Equal(isCurrent, (await player.Get<StatusResponse>($"/client/version/{version}")).Success);
        var skins = (await player.Get<GetAllSkinsResponse>("/skin")).Skins!;
        Assert.NotEmpty(skins);
        Assert.True((await player.Get<GetAllSkinsResponse>("/skin/includenonlive")).Skins!.Count > skins.Count); // for developers
        Assert.NotEmpty((await player.Get<GetAllEmotesResponse>("/emote")).Emotes!);
        string wanted = """{"levels": ["goblinTutorial1", "level10", "unheardOf"]}""";
        var levels = await player.Post<Dictionary<string, Level>>("/level/production", wanted);
        Assert.Equal(["goblinTutorial1", "level10"], levels.Values.Select(level => level.VersionedLevelId));
        Assert.Equal(10, (await player.Get<CampaignData>("/campaign/primary/data")).Levels!.Count);
        Assert.Empty((await player.Get<CampaignProgress>("/user/campaign")).Levels!);
        Assert.NotEmpty((await player.Get<Progression>("/progression")).UnlockedBuildings!);

        var state = await player.Get<UserStateBundle>("/user/state");
        Assert.False(state.MatchMakingStatus!.IsInQueue);
        Assert.Null(state.CurrentMatch);
        Assert.Null(state.Party!.Key);
        Assert.Empty(state.Party.Users!);
        // the second chapter of the tutorial needs her
        var offer = (await player.Get<Offers>("/offer/onboarding")).Champions!.Find(legend => legend.ChampionClass == "elvenArcher");
        Assert.InRange(offer!.CoinCost!.Value, 1, profile.Coins!.Value);
    }

    [Fact]
    public async Task Only_an_unknown_token_makes_a_client_sign_up_anew()
    {
        var player = await SignUp();
        var stranger = new TestPlayer(Server.Address, "0123");
        Assert.Equal(HttpStatusCode.Gone, (await stranger.Send("GET /user")).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await stranger.Send("GET /champion")).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await new TestPlayer(Server.Address).Send("GET /user")).Status);

        var key = (await player.Get<Profile>("/user")).Key;
        player = await Restart(player);
        Assert.Equal(key, (await player.Get<Profile>("/user")).Key);
    }
}
