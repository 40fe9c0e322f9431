namespace Tests;

// A small figure for tests: a body one unit above the ground, with an arm one unit beside it.
static class Puppet
{
    public static Skeleton With(params string[] animations) => new(RigReader.Parse("puppet", Json(animations)));

    public static string Json(params string[] animations) =>
        $$"""
            {
              "bones": [{ "name": "body", "x": 0, "y": -160 }, { "name": "arm", "parent": "body", "x": 160, "y": -160, "rotation": 90 }],
              "slots": [{ "name": "hand", "bone": "arm", "part": "open" }],
              "points": { "tip": { "bone": "arm", "x": 320, "y": -160 } },
              "animations": { {{string.Join(",", animations)}} }
            }
            """;

    // Turns the body; a key is written "time angle easing".
    public static string Turn(string name, int duration, bool loops, params string[] keys) =>
        Animation(name, duration, loops, $$""" "bones": { "body": { "rotate": [{{string.Join(",", keys.Select(Key))}}] } } """);

    static string Key(string key)
    {
        var words = key.Split(' ');
        return $$"""{ "t": {{words[0]}}, "a": {{words[1]}}, "ease": "{{words[2]}}" }""";
    }

    public static string Animation(string name, int duration, bool loops, string content) =>
        $$"""  "{{name}}": { "duration": {{duration}}, "loop": {{(loops ? "true" : "false")}}, {{content}} }""";

    // Degrees clockwise, as in the file.
    public static float Turned(this Skeleton figure) => -figure.FindBone("body")!.Angle;

    public static float TurnedAfter(this Skeleton figure, float seconds)
    {
        figure.Advance(seconds);
        return figure.Turned();
    }
}
