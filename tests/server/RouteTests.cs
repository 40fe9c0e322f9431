/*
 * Puts a handler that throws a Refusal into an Endpoint and reads the answer from an HTTP context
 * in memory, without any network. The type that the handler declares is what decides between a
 * status object and a bare conflict, and each type is tried both as a method group and as a
 * lambda.
 */
using System.Text;
using Quorvale.Api.Model;
using Quorvale.Server;
using DefaultHttpContext = Microsoft.AspNetCore.Http.DefaultHttpContext;

namespace Tests;

public class RouteTests : ServerTest
{
    [Fact]
    public async Task The_type_of_the_answer_decides_the_form_of_a_refusal_for_method_groups_and_lambdas_alike()
    {
        var asStatus = (200, """{"success":false,"message":"You need a key"}""");
        Assert.Equal(asStatus, await Answer(Route.Post("/", Refuse<StatusResponse>)));
        Assert.Equal(asStatus, await Answer(Route.Post("/", call => Refuse<StatusResponse>(call))));

        var asConflict = (409, "You need a key");
        Assert.Equal(asConflict, await Answer(Route.Post("/", Refuse<Profile>)));
        Assert.Equal(asConflict, await Answer(Route.Post("/", call => Refuse<Profile>(call))));
    }

    /// <summary>
    /// Never returns, so T matters only as the declared type of the answer.
    /// </summary>
    static T Refuse<T>(Call call) => throw new Refusal("You need a key");

    async Task<(int Status, string Text)> Answer(Route route)
    {
        // A default context throws away what is written to its body, so the test supplies a stream
        // it can read afterwards.
        using var body = new MemoryStream();
        var context = new DefaultHttpContext { Response = { Body = body } };
        await new Endpoint(Server.World, route, needsPlayer: false).Answer(context);
        return (context.Response.StatusCode, Encoding.UTF8.GetString(body.ToArray()));
    }
}
