using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Quorvale;

namespace Tests;

// The game as its program starts it. Every test that touches the game begins with one, and so sees nothing of what others left behind.
static class FreshGame
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    // Each gives one static field of the game the value that it starts with.
    static readonly List<Action> resets = [];

    // On a device that never saw the game.
    public static HeadlessHost Start(int width = 1280, int height = 720, DateTime? utc = null)
    {
        var host = Restart(width, height, utc);
        Preferences.Open(null);
        return host;
    }

    // On a device that keeps what the last run of the game has stored.
    public static HeadlessHost Restart(int width = 1280, int height = 720, DateTime? utc = null)
    {
        var host = new HeadlessHost(width, height, utc);
        SFSManager.Reset();
        State.Clear();
        State.RemoveAllListeners();
        Http.AwaitAnswers(); // nobody waits for them any more
        MainThread.Clear();
        resets.ForEach(reset => reset());
        Dice.Seed(1);
        return host;
    }

    // Before any test can change something.
    [ModuleInitializer]
    internal static void Remember()
    {
        var types = typeof(Game).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters && type.Name[0] != '<').ToList();
        types.ForEach(type => RuntimeHelpers.RunClassConstructor(type.TypeHandle)); // some enter themselves into lists of others
        foreach (var field in types.SelectMany(type => type.GetFields(Own)).Where(field => !field.IsLiteral))
        {
            object? value = field.GetValue(null);
            if (!field.IsInitOnly)
                resets.Add(() => field.SetValue(null, value));
            else if (value is IEnumerable list && !list.Cast<object>().Any() && value.GetType().GetMethod("Clear", []) is { } clear)
                resets.Add(clear.CreateDelegate<Action>(value));
        }
    }
}
