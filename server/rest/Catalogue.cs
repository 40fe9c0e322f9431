using Quorvale.Api.Model;

namespace Quorvale.Server;

// What the tables say, as it stands.
sealed class Catalogue(World world)
{
    readonly Tables tables = world.Tables;

    public StatusResponse ClientVersion(Call call) => Answers.Done;

    // There is one game server here, so every version gets its numbers; the answer says which they are.
    public TunerResponse Tuning(Call call) => new() { Version = Version.Production, Tuner = tables.TuningText };

    public GetAllSkinsResponse Skins(Call call) => new() { Skins = tables.Skins.FindAll(skin => skin.IsLive == true) };

    public GetAllSkinsResponse AllSkins(Call call) => new() { Skins = tables.Skins };

    public GetAllEmotesResponse Emotes(Call call) => new() { Emotes = tables.Emotes.FindAll(emote => emote.IsLive == true) };

    public GetAllIapsResponse Packs(Call call) => new() { Iaps = tables.Iaps };

    public AllNewsResponse News(Call call) =>
        new() { News = [.. tables.News.Where(story => story.IsLive == true).OrderByDescending(story => story.DateCreated)] };
}
