using Quorvale.Api.Model;

namespace Quorvale.Server;

/// What the tables say, as it stands.
sealed class Catalogue(World world)
{
    /// The one version of the game server and its numbers.
    public const string Version = "production";

    readonly Tables tables = world.Tables;

    public StatusResponse ClientVersion(Call call) => Answers.Done;

    public TunerResponse Tuning(Call call) =>
        call["version"] == Version ? new() { Version = Version, Tuner = tables.TuningText } : throw BadCall.Missing("tuning version");

    public GetAllSkinsResponse Skins(Call call) => new() { Skins = tables.Skins.FindAll(skin => skin.IsLive == true) };

    public GetAllSkinsResponse AllSkins(Call call) => new() { Skins = tables.Skins };

    public GetAllEmotesResponse Emotes(Call call) => new() { Emotes = tables.Emotes.FindAll(emote => emote.IsLive == true) };

    public GetAllIapsResponse Packs(Call call) => new() { Iaps = tables.Iaps };

    public AllNewsResponse News(Call call) =>
        new() { News = [.. tables.News.Where(story => story.IsLive == true).OrderByDescending(story => story.DateCreated)] };
}
