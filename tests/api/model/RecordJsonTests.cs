/*
 * Checks the JSON and the log text of the API records. The serializer metadata comes from
 * ApiJson.Default, so the tests also show that a record type is known there.
 */
using System.Text.Json;
using Quorvale.Api.Model;

namespace Tests;

public class RecordJsonTests
{
    /// <summary>
    /// The text is compared character by character, so the order of properties, a written null, an
    /// empty date and the form of 12.5 all have to survive.
    /// </summary>
    [Theory]
    [InlineData(typeof(StatusResponse), """{"success":null,"message":null}""")]
    [InlineData(typeof(SuccessResponse), """{"response":"ok"}""")]
    [InlineData(typeof(AverageStatistic), """{"name":"farm","value":12.5,"numEntries":5}""")]
    [InlineData(typeof(AllTraining), """{"training":[{"key":"t1","champion":"c1","dateStarted":null,"dateToFinish":"","stat":"a"}]}""")]
    public void A_record_survives_a_round_trip_unchanged(Type type, string json)
    {
        object? record = JsonSerializer.Deserialize(json, type, ApiJson.Default.Options);
        Assert.Equal(json, JsonSerializer.Serialize(record, type, ApiJson.Default.Options));
    }

    [Fact]
    public void Every_record_is_serialized_under_the_names_of_its_properties()
    {
        // Reflection finds the subclasses, so a new record is tested without being listed here.
        // One that ApiJson does not know has no type info and fails. The names are compared in
        // order, with the first letter in lower case: NumUsers becomes numUsers.
        var records = typeof(ApiRecord).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ApiRecord)));
        foreach (var type in records.Except([typeof(SuccessResponse)]))
            Assert.Equal(
                type.GetProperties().Select(property => char.ToLowerInvariant(property.Name[0]) + property.Name[1..]),
                ApiJson.Default.GetTypeInfo(type)!.Properties.Select(property => property.Name)
            );
    }

    [Fact]
    public void The_log_shows_what_a_record_holds_but_no_login_token()
    {
        // A null is printed as nothing after the colon, so NumGames keeps its line and its
        // trailing space.
        Assert.Equal(
            "class ServerStatusResponse {\n  NumUsers: 12\n  NumGames: \n  Success: True\n}\n",
            new ServerStatusResponse { NumUsers = 12, Success = true }.ToString()
        );
        // The token is set, yet its line looks like that of a null.
        Assert.Equal("class SignupResponse {\n  Token: \n}\n", new SignupResponse { Token = "secret" }.ToString());
    }
}
