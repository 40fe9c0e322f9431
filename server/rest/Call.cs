using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// One request: its player, its path parameters and its body.
sealed class Call(Player? player, RouteValueDictionary path, byte[] body)
{
    static readonly JsonSerializerOptions strict = new(ApiJson.Default.Options)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    // The player who is logged in. Always set for the routes in `Routes.ForPlayers`.
    public Player Me => player!;

    // A path parameter, by its name in the route.
    public string this[string name] => Optional(name) ?? throw new KeyNotFoundException($"The route's path has no {{{name}}}");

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
