/*
 * Calls the local server as a scripted player and turns its answers into typed values. Get and
 * Post go through Ask, which demands status 200 and deserializes, while Try and Send leave a
 * refusal to the caller. Everything ends in Send, so the token given at construction goes out with
 * each request.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using Quorvale.Api.Model;

namespace Tests;

// A player who calls the local server over plain HTTP.
sealed class TestPlayer(string address, string token = "")
{
    readonly HttpClient http = new()
    {
        BaseAddress = new Uri(address),
        DefaultRequestHeaders = { Authorization = token == "" ? null : new AuthenticationHeaderValue("Basic", token) },
    };

    public string Token => token;

    public static async Task<TestPlayer> SignUp(string address)
    {
        // Signing up needs a player without a token first; the one returned carries the token from
        // the answer.
        var answer = await new TestPlayer(address).Post<SignupResponse>("/signup");
        return new(address, answer.Token!);
    }

    public Task<T> Get<T>(string path) => Ask<T>("GET " + path);

    public Task<T> Post<T>(string path, string? body = null) => Ask<T>("POST " + path, body);

    // Returns whether the request was granted, whichever form a refusal takes.
    public async Task<bool> Try(string request)
    {
        var (status, text) = await Send(request);
        // A refusal can come with status 200 and "success":false in its body, so the status alone
        // does not decide.
        return status == HttpStatusCode.OK && !text.Contains("\"success\":false");
    }

    public async Task<(HttpStatusCode Status, string Text)> Send(string request, string? body = null)
    {
        // "POST /user" becomes the method "POST" and the path "/user".
        string[] parts = request.Split(' ', 2);
        var message = new HttpRequestMessage(new(parts[0]), parts[1]);
        if (body != null)
            message.Content = new StringContent(body, Encoding.UTF8, "application/json");
        using var answer = await http.SendAsync(message);
        return (answer.StatusCode, await answer.Content.ReadAsStringAsync());
    }

    async Task<T> Ask<T>(string request, string? body = null)
    {
        var (status, text) = await Send(request, body);
        Assert.True(status == HttpStatusCode.OK, $"{request}: {(int)status} {text}");
        return (T)JsonSerializer.Deserialize(text, typeof(T), ApiJson.Default)!;
    }
}
