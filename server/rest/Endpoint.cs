using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Engine;
using Microsoft.AspNetCore.Connections;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Takes a request of one kind to its answer. The route reads "GET /user/{userKey}".
sealed class Endpoint(World world, string route, Func<Call, object?> handle, bool needsPlayer)
{
    static readonly JsonSerializerOptions json = new(ApiJson.Default.Options)
    {
        // the tuning document travels as a text full of quotation marks
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = ApiJson.Default.WithAddedModifier(SendEmptyLists),
    };

    public string Method => route.Split(' ')[0];

    public string Path => route.Split(' ')[1];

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
            return Json(world.Change(() => Encode(handle(new Call(Player(request), request.RouteValues, body)))));
        }
        catch (Refusal refusal) when (handle.Method.ReturnType == typeof(StatusResponse))
        {
            return Json(Encode(new StatusResponse { Success = false, Message = refusal.Message }));
        }
        catch (Refusal refusal)
        {
            return Text(StatusCodes.Status409Conflict, refusal.Message);
        }
        catch (BadCall bad)
        {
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
            Log.Error($"{route} failed: {error}");
            return Text(StatusCodes.Status500InternalServerError, "The server failed. Nothing was changed.");
        }
    }

    static async Task<byte[]> ReadBody(HttpRequest request)
    {
        using var body = new MemoryStream();
        await request.Body.CopyToAsync(body);
        return body.ToArray();
    }

    static byte[] Encode(object? answer) =>
        answer == null ? "null"u8.ToArray() : JsonSerializer.SerializeToUtf8Bytes(answer, answer.GetType(), json);

    // The client expects a list where there could be one.
    static void SendEmptyLists(JsonTypeInfo record)
    {
        foreach (var property in record.Properties.Where(property => property.PropertyType.Name == "List`1"))
        {
            var (read, empty) = (property.Get!, Activator.CreateInstance(property.PropertyType));
            property.Get = owner => read(owner) ?? empty;
        }
    }

    static (int, string, byte[]) Json(byte[] body) => (StatusCodes.Status200OK, "application/json", body);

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

    // 410 makes the client forget everything and sign up anew. It must never hear that by mistake.
    int StatusFor(string token) => route == "GET /user" && token != "" ? StatusCodes.Status410Gone : StatusCodes.Status401Unauthorized;
}
