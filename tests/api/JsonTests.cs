/*
 * Looks up values in one small parsed document by key and index, including a repeated key and
 * paths that lead nowhere.
 */
namespace Tests;

public class JsonTests
{
    [Fact]
    public void Documents_keep_their_order_and_a_missing_key_does_not_break_a_path()
    {
        var json = Json.Parse("""{"b":{"n":0.29,"t":"x"},"a":[1,true,null],"b":2}""");

        // The repeated "b" is listed once, at its first place, and its first value is the one
        // found: the later 2 has no "n".
        Assert.Equal(["b", "a"], json.Keys);
        Assert.Equal(0.29f, json["b"]["n"].Number);
        Assert.Equal("x", json["b"]["t"].Text);
        Assert.True(json["a"][1].IsTrue);
        Assert.True(json["a"][2].Exists);

        Assert.False(json["a"][3].Exists);
        Assert.False(json["c"]["d"][-1].Exists);
        Assert.Equal((0f, null), (json["c"].Number, json["c"].Text));
        Assert.False(json["b"].Has("d"));
    }
}
