using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// One request: who asks, and for what.
sealed class Call(Player? player, RouteValueDictionary path, byte[] body)
{
    static readonly JsonSerializerOptions strict = new(ApiJson.Default.Options)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    // Present wherever the table of calls asks for a player.
    public Player Me => player!;

    // A part of the path by its name in the route.
    public string this[string name] => Optional(name)!;

    public string? Optional(string name) => (string?)path[name];

    public T Read<T>()
    {
        try
        {
            return JsonSerializer.Deserialize(body, (JsonTypeInfo<T>)strict.GetTypeInfo(typeof(T))) ?? throw new JsonException("null");
        }
        catch (JsonException error)
        {
            throw new BadCall(StatusCodes.Status400BadRequest, $"This is no {typeof(T).Name}: {error.Message}");
        }
    }
}
