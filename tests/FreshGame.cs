using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Quorvale;
using Quorvale.Api.Client;

namespace Tests;

// Resets the game to its state at program start. Every test that touches the game begins with this, so that tests are independent.
static class FreshGame
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    // Where no server is, not even one for a game that is being played on this machine.
    public const string Nowhere = "http://127.0.0.1:1";

    // Each action restores one static field of the game to its initial value.
    static readonly List<Action> resets = [];

    // Starts with empty preferences.
    public static HeadlessHost Start(int width = 1280, int height = 720, DateTime? utc = null)
    {
        var host = Restart(width, height, utc);
        Preferences.Open(null);
        return host;
    }

    // Keeps the preferences of the previous run.
    public static HeadlessHost Restart(int width = 1280, int height = 720, DateTime? utc = null)
    {
        var host = new HeadlessHost(width, height, utc);
        SFSManager.Reset();
        State.Clear();
        State.RemoveAllListeners();
        Http.AwaitAnswers(); // lets the previous test's requests finish, so that their callbacks can be dropped
        MainThread.Clear();
        resets.ForEach(reset => reset());
        Configuration.DefaultApiClient = new(LoginConnectingOverlay.ENDPOINT_LIVE = Nowhere);
        Dice.Seed(1);
        return host;
    }

    // Records the initial values before any test can change them.
    [ModuleInitializer]
    internal static void Remember()
    {
        var types = typeof(Game).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters && type.Name[0] != '<').ToList();
        // A test may register an instance that it never spawns, and which therefore is never destroyed.
        var components = types.FindAll(type => type.IsSubclassOf(typeof(Component)));
        types.AddRange(components.Select(type => typeof(Single<>).MakeGenericType(type)));
        types.ForEach(type => RuntimeHelpers.RunClassConstructor(type.TypeHandle)); // some add to other types' static lists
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
