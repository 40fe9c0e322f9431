using System.Collections.Concurrent;
using Quorvale.Api;

namespace Tests;

// Listens to the log of the game, and of the local server in the same process. At the end it fails on every warning and error that the
// test has not announced.
public abstract class GameTest : IDisposable
{
    const int LinesToTell = 20;

    static readonly ConcurrentQueue<(LogLevel Level, string Text)> log = [];
    static bool isTold;

    readonly List<string> expected = [],
        allowed = [];

    protected GameTest()
    {
        Http.AwaitAnswers(); // or those to the previous test would be complained about in this one
        log.Clear();
        isTold = false;
        Log.Sink = (level, text) => log.Enqueue((level, text));
    }

    // Every line since the test began.
    protected static IEnumerable<string> Said => log.Select(line => line.Text);

    // The warnings, the errors and the log's end, for the message of a failure. The end of the test then has nothing to add.
    internal static IEnumerable<string> TellLog()
    {
        isTold = true;
        var lines = log.ToList();
        return lines.Where((line, i) => line.Level >= LogLevel.Warning || i >= lines.Count - LinesToTell).Select(TextOf);
    }

    // Announces a warning or an error, by a part of its text, that the test provokes once.
    protected void Expect(string part) => expected.Add(part);

    // Announces some that may come any number of times, or never.
    protected void Allow(params string[] parts) => allowed.AddRange(parts);

    // For a game that has no server, or loses it.
    protected void AllowNoServer() => Allow(Endpoint.TransportError);

    // For legends, items and texts that only the test knows: they have no pictures, translations and rules.
    protected void AllowMadeUpContent() =>
        Allow(
            "No translation of",
            "No picture",
            "No portrait of",
            "No menu model for",
            "not found in tuner file",
            "The tuning tables have no"
        );

    public virtual void Dispose()
    {
        var troubles = log.Where(line => line.Level >= LogLevel.Warning).Select(TextOf).ToList();
        log.Clear();
        var missing = expected.FindAll(part => !Take(part));
        troubles.RemoveAll(text => allowed.Exists(text.Contains));
        if (!isTold && troubles.Count + missing.Count > 0)
            Assert.Fail(string.Join('\n', ["The log is not as expected", .. troubles, .. missing.Select(part => $"Missing: {part}")]));

        bool Take(string part)
        {
            int at = troubles.FindIndex(text => text.Contains(part));
            if (at >= 0)
                troubles.RemoveAt(at);
            return at >= 0;
        }
    }

    static string TextOf((LogLevel Level, string Text) line) => $"{line.Level}: {line.Text}";
}
