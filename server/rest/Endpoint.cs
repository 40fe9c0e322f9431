using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Engine;
using Microsoft.AspNetCore.Connections;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Serves one route: authenticates the player, runs the handler in `World.Change` and turns its result or exception into a response.
sealed class Endpoint(World world, Route route, bool needsPlayer)
{
    static readonly JsonSerializerOptions json = new(ApiJson.Default.Options)
    {
        // the tuning document is sent as a string full of quotation marks; this keeps their escapes short
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = ApiJson.Default.WithAddedModifier(SendEmptyLists),
    };

    public string Method => route.Method;

    public string Path => route.Path;

    public async Task Answer(HttpContext context)
    {
        var (status, type, body) = await Result(context.Request);
        context.Response.StatusCode = status;
        context.Response.ContentType = type;
        await context.Response.Body.WriteAsync(body);
    }

    async Task<(int Status, string Type, byte[] Body)> Result(HttpRequest request)
    {
        try
        {
            byte[] body = await ReadBody(request);
            var answer = world.Change(() =>
            {
                if (Method == "GET")
                    world.Players.MustHold(); // what time has changed, such as the tavern's offers, isn't the asker's fault
                return Encode(route.Handle(new Call(Player(request), request.RouteValues, body)));
            });
            world.Players.Flush(); // whoever is told of a purchase or a reward has it for good
            return Okay(answer);
        }
        catch (Refusal refusal) when (route.AnswersWithStatus)
        {
            return Okay(Encode(new StatusResponse { Success = false, Message = refusal.Message }));
        }
        catch (Refusal refusal)
        {
            return Text(StatusCodes.Status409Conflict, refusal.Message);
        }
        catch (BadCall bad)
        {
            // what comes without a known token may be meant for another server, and what is gone was there when the client asked
            if (bad.Status is not (StatusCodes.Status401Unauthorized or StatusCodes.Status410Gone))
                Log.Warning($"{Method} {Path} was turned down: {bad.Message.ReplaceLineEndings(" ")}");
            return Text(bad.Status, bad.Message);
        }
        catch (BadHttpRequestException bad)
        {
            return Text(bad.StatusCode, bad.Message);
        }
        catch (Exception error) when (error is ConnectionResetException or OperationCanceledException)
        {
            request.HttpContext.Abort();
            return Text(StatusCodes.Status400BadRequest, "The request was cut short");
        }
        catch (Exception error)
        {
            Log.Error($"{Method} {Path} failed: {error}");
            return Text(StatusCodes.Status500InternalServerError, "The server failed. Nothing was changed.");
        }
    }

    static async Task<byte[]> ReadBody(HttpRequest request)
    {
        using var body = new MemoryStream();
        try
        {
            await request.Body.CopyToAsync(body);
        }
        catch (IOException error) when (error is not (BadHttpRequestException or ConnectionResetException))
        {
            throw new BadHttpRequestException($"The body cannot be read: {error.Message}", error); // a part's length may be no number
        }
        return body.ToArray();
    }

    static Document Encode(object? answer) =>
        answer as Document
        ?? new(
            "application/json",
            answer == null ? "null"u8.ToArray() : JsonSerializer.SerializeToUtf8Bytes(answer, answer.GetType(), json)
        );

    // The client expects an empty list, never null.
    static void SendEmptyLists(JsonTypeInfo record)
    {
        foreach (var property in record.Properties.Where(property => property.PropertyType.Name == "List`1"))
        {
            var read = property.Get!;
            var empty = Activator.CreateInstance(property.PropertyType);
            property.Get = owner => read(owner) ?? empty;
        }
    }

    static (int, string, byte[]) Okay(Document answer) => (StatusCodes.Status200OK, answer.Type, answer.Content);

    static (int, string, byte[]) Text(int status, string text) => (status, "text/plain; charset=utf-8", Encoding.UTF8.GetBytes(text));

    Player? Player(HttpRequest request)
    {
        string token = request.Headers.Authorization.ToString().Split(' ') is ["Basic", var text] ? text : "";
        var player = world.Tokens.Owner(token);
        if (player != null)
            world.Presence.Seen(player);
        else if (needsPlayer)
            throw new BadCall(StatusFor(token), "Nobody is known by this token");
        return player;
    }

    // On 410 the client lays its account aside and takes another one, so it is sent only when GET /user gets an unknown token.
    int StatusFor(string token) =>
        route is { Method: "GET", Path: "/user" } && token != "" ? StatusCodes.Status410Gone : StatusCodes.Status401Unauthorized;
}
