/*
 * Checks the client side of the game's REST calls: which arguments are refused, how a request
 * looks when it arrives, how JSON is read and which callback an answer reaches. Some tests hand a
 * made-up answer straight to `Endpoint.Finish`, or text to `ApiClient.Deserialize`, and need no
 * request. The others call the API methods, run a frame of `server.Host` and then look in
 * `server.Asked`, where the latest request is the last. Callbacks write to `told`, which shows
 * both what arrived and how often.
 */
using System.Reflection;
using Quorvale.Api;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Tests;

public sealed class EndpointTests : RestTest
{
    readonly List<string> told = [];

    /// <summary>
    /// Each row holds an answer, the start of what a callback must report, and whether the server
    /// counts as alive. An HTTP answer that finished proves it alive, even a 503 or a body that is
    /// no JSON; the latter is reported as 500, since its 200 brought no usable record. The ends
    /// without an answer become 500 too, but prove nothing alive.
    /// </summary>
    public static TheoryData<HttpAnswer, string, bool> Ends =>
        new()
        {
            { new(HttpEnd.Finished, 200, """{"success":true,"unknown":1}"""u8.ToArray()), "True", true },
            { new(HttpEnd.Finished, 204), "no record", true },
            { new(HttpEnd.Finished, 304, "null"u8.ToArray()), "no record", true },
            { new(HttpEnd.Finished, 404, "not found"u8.ToArray()), "404 not found", true },
            { new(HttpEnd.Finished, 503), "503 ", true },
            { new(HttpEnd.Finished, 200, "<html>"u8.ToArray()), "500 '<' is an invalid start of a value.", true },
            { new(HttpEnd.Error, Error: new IOException("broken")), "500 Request Finished with Error! broken", false },
            { new(HttpEnd.Aborted), "500 Request Aborted!", false },
            { new(HttpEnd.ConnectionTimedOut), "500 Connection Timed Out!", false },
            { new(HttpEnd.TimedOut), "500 Processing the request Timed Out!", false },
        };

    [Theory, MemberData(nameof(Ends))]
    public void Every_outcome_reaches_one_callback_and_shows_whether_the_server_is_alive(HttpAnswer answer, string expected, bool isAlive)
    {
        Allow(Endpoint.TransportError, "An answer is no StatusResponse");
        // Starts as the opposite of what is asserted below, so the test passes only if finishing
        // the answer really writes the flag.
        ApiClient.wasLastMessageTimeout = isAlive;

        Endpoint.Finish<StatusResponse>(
            answer,
            r => told.Add(r == null ? "no record" : $"{r.Success}"),
            (status, text) => told.Add($"{status} {text}")
        )();

        // `Single` fails if both callbacks ran, or none. Only the start is compared, because the
        // JSON serializer adds the position of the error to its message.
        Assert.StartsWith(expected, Assert.Single(told));
        Assert.Equal(isAlive, double.IsFinite(ApiClient.lastSuccessfullResponseTime));
        Assert.Equal(!isAlive, ApiClient.wasLastMessageTimeout);
    }

    [Fact]
    public void A_list_arrives_without_its_gaps_and_without_an_endless_rest()
    {
        var answer = ApiClient.Deserialize<AllTraining>("""{"training": [null, {"champion": "a"}, null]}""")!;
        Assert.Equal("a", Assert.Single(answer.Training!).Champion);

        // The list has 1001 items: 1000 with a comma and one without, as JSON allows no trailing
        // comma. Only 500 are kept, and the warning must come exactly once, since `Expect` covers
        // a single line of the log.
        Expect("more than 500 items");
        string endless = string.Concat(Enumerable.Repeat("{},", 1000));
        Assert.Equal(500, ApiClient.Deserialize<ChampionsResponse>($$"""{"champions": [{{endless}}{}]}""")!.Champions!.Count);
    }

    [Fact]
    public void A_callback_that_throws_does_not_hide_the_timeout()
    {
        var end = Endpoint.Finish<StatusResponse>(new(HttpEnd.TimedOut), _ => { }, (_, _) => throw new InvalidOperationException());

        // The exception has to come through, and the flag must be set all the same, or a caller's
        // faulty callback would hide that the server is gone.
        Assert.Throws<InvalidOperationException>(end);
        Assert.True(ApiClient.wasLastMessageTimeout);
    }

    /// <summary>
    /// These faults are thrown at the caller and reach no callback. With several arguments missing,
    /// one is named: `SetVersion` with two nulls complains about 'tag'. The `..` is refused because
    /// URLs resolve it together with the segment before it, so that /user/../x would become /x.
    /// </summary>
    [Fact]
    public void Arguments_that_are_missing_or_change_the_path_stop_the_call()
    {
        (string Fault, Action Call)[] cases =
        [
            ("Missing required parameter 'version' when calling CheckVersion", () => ClientApi.CheckVersion(null, _ => { })),
            ("Missing required parameter 'tag' when calling SetVersion", () => ClientApi.SetVersion(null, null, _ => { })),
            ("Missing required parameter 'coins' when calling AwardCoins", () => UserApi.AwardCoins("a", null, _ => { })),
            ("Missing required parameter 'chatSendData' when calling Send", () => ChatApi.Send(null, _ => { })),
            ("Missing required parameter 'levelKey' when calling UpdateLevel", () => LevelApi.UpdateLevel("a", null, null, _ => { })),
            ("Missing required parameter 'newsUpdateData' when calling Update", () => NewsApi.Update(null, null, _ => { })),
            ("Missing required parameter 'matchEndData' when calling EndMatch", () => MatchApi.EndMatch("a", null, _ => { })),
            ("Parameter 'code' cannot be '..' when calling LinkUser", () => UserApi.LinkUser("..", _ => { })),
        ];
        foreach (var (fault, call) in cases)
        {
            var error = Assert.Throws<ApiException>(call);
            Assert.Equal((400, fault), (error.ErrorCode, error.Message));
        }
        // A request that was queued in spite of the exception could still go out in a frame, so
        // the list is checked only after one.
        server.Host.Frame();
        Assert.Empty(server.Asked);
    }

    /// <summary>
    /// In the version, the slash becomes %2F to stay within one path segment and é becomes its two
    /// UTF-8 bytes, while ~ needs no escape. An empty champion key is not a missing one and leaves
    /// /champion/. `EndMatch` is a GET, so its record is required but not sent.
    /// </summary>
    [Fact]
    public void Requests_look_as_the_server_expects_them()
    {
        (string Request, Action Call)[] cases =
        [
            ("GET / ", () => StatusApi.Get(_ => { })),
            ("GET /client/version/1.4%2F2%20%C3%A9~ Basic token", () => ClientApi.CheckVersion("1.4/2 é~", _ => { })),
            ("GET /champion/ Basic token", () => ChampionApi.GetChampion("", _ => { })),
            ("POST /user/a/awardcoins/-250 Basic token", () => UserApi.AwardCoins("a", -250, _ => { })),
            ("POST /user/search application/json {\"username\":\"bo\"}", () => FriendApi.Search(new() { Username = "bo" }, _ => { })),
            ("POST /chat Basic token application/json {\"message\":null}", () => ChatApi.Send(new(), _ => { })),
            ("GET /match/m/end Basic token", () => MatchApi.EndMatch("m", new(), _ => { })),
            ("GET /adminlogin?password=a%26b%3Dc", () => AdminLoginApi.Get("a&b=c", _ => { })),
        ];
        foreach (var (request, call) in cases)
        {
            call();
            server.Host.Frame();
            Assert.Equal(request.TrimEnd(), server.Asked[^1]);
        }

        // Comes last, as the cases above need the key. Without it the header is still sent, with
        // the bare word Basic.
        Configuration.ApiKey.Clear();
        TunerApi.GetTuner("production", _ => { });
        server.Host.Frame();
        Assert.Equal("GET /tuner/production Basic", server.Asked[^1]);
    }

    [Fact]
    public void An_image_travels_as_one_file_part()
    {
        NewsApi.AddImage("n", new MemoryStream("picture"u8.ToArray()), _ => { });
        server.Host.Frame();

        // `(?s)` lets the dots run across line breaks, as the boundary varies and the part's
        // headers take several lines. The empty line before the picture ends those headers.
        Assert.Matches(
            "(?s)^POST /news/n/images/add Basic token multipart/form-data; boundary=.*name=file_to_upload; "
                + "filename=no_file_name_provided.*\r\n\r\npicture\r\n",
            server.Asked[^1]
        );
    }

    // Catches an argument that is left out of its path, and an answer type that the JSON serializer does not know.
    [Fact]
    public void Every_operation_sends_its_arguments_and_gets_its_answer()
    {
        // Reflection finds the operations, so a new one is tested without being listed here,
        // provided it is a public static method of a class directly below `Endpoint`.
        var operations = typeof(Endpoint)
            .Assembly.GetTypes()
            .Where(t => t.BaseType == typeof(Endpoint))
            .SelectMany(t => t.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .ToList();
        // If the search found nothing, the loop would pass without testing anything.
        Assert.True(operations.Count >= 221, $"Only {operations.Count} operations are left");
        foreach (var operation in operations)
        {
            told.Clear();
            var arguments = operation.GetParameters().Select(Argument).ToArray();
            operation.Invoke(null, arguments);
            server.Host.Frame();

            Assert.Equal(["answered"], told);
            // The request's second word is its path and query. Cut at slashes and equals signs, it
            // must contain each argument as a whole piece: /user/a0/awardcoins/71 yields a0 and
            // 71.
            foreach (object argument in arguments.Where(a => a is string or int)!)
                Assert.Contains($"{argument}", server.Asked[^1].Split(' ')[1].Split('/', '='));
        }
        Assert.Equal(operations.Count, server.Asked.Count);
    }

    /// <summary>
    /// The position makes the strings and numbers of one call differ, so none can stand in for
    /// another that was left out. The order of the cases matters: a name that ends in
    /// FailedDelegate also ends in Delegate, and `Answered` does not take its two parameters.
    /// </summary>
    object? Argument(ParameterInfo parameter) =>
        parameter.ParameterType switch
        {
            var t when t == typeof(string) => $"a{parameter.Position}",
            var t when t == typeof(int?) => 70 + parameter.Position,
            var t when t == typeof(Stream) => new MemoryStream(),
            var t when t.Name.EndsWith("FailedDelegate") => Delegate.CreateDelegate(t, this, ((Action<int, string>)Failed).Method),
            var t when t.Name.EndsWith("Delegate") => Delegate.CreateDelegate(t, this, ((Action<object?>)Answered).Method),
            var t => Activator.CreateInstance(t),
        };

    /// <summary>
    /// Takes an object, so that it can be bound to the delegates of different record types.
    /// </summary>
    void Answered(object? record) => told.Add("answered");

    /// <summary>
    /// Leaves the status and text in `told`, where the failing comparison then shows them.
    /// </summary>
    void Failed(int status, string text) => told.Add($"{status} {text}");
}
