using Quorvale.Api.Model;

namespace Quorvale.Server;

// Serves the content tables.
sealed class Catalogue(World world)
{
    static readonly System.Version own = typeof(Catalogue).Assembly.GetName().Version!;

    readonly Tables tables = world.Tables;

    // Client and server are released together. An older client is asked to update.
    public StatusResponse ClientVersion(Call call) =>
        new()
        {
            Success =
                System.Version.TryParse(call["version"], out var client) && client >= new System.Version(own.Major, own.Minor, own.Build),
        };

    // There is only one game server, so every requested version gets the production tuning.
    public TunerResponse Tuning(Call call) => new() { Version = TunerResponse.Production, Tuner = tables.TuningText };

    public GetAllSkinsResponse Skins(Call call) => new() { Skins = tables.Skins.FindAll(skin => skin.IsLive == true) };

    public GetAllSkinsResponse AllSkins(Call call) => new() { Skins = tables.Skins };

    public GetAllEmotesResponse Emotes(Call call) => new() { Emotes = tables.Emotes.FindAll(emote => emote.IsLive == true) };

    public GetAllIapsResponse Packs(Call call) => new() { Iaps = tables.Store.Iaps };

    public AllNewsResponse News(Call call) =>
        new() { News = [.. tables.News.Where(story => story.IsLive == true).OrderByDescending(story => story.DateCreated)] };

    // Only the tables' own pictures have a name here, so no path from a request reaches the disk.
    public Document NewsPicture(Call call) =>
        tables.NewsPictures.TryGetValue(call["name"], out string? path)
            ? new("image/png", File.ReadAllBytes(path))
            : throw BadCall.Missing("picture");
}
