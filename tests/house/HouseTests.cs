/*
 * Searches the program's assemblies and source texts for uses that the architecture forbids and
 * fails with the whole list of breaches at once. Uses of types and calls come from compiled code
 * through UsedTypes, while constants and the game's name are looked up in the text that
 * Sources.Code finds. Each of the four searches yields finished sentences, so an empty result
 * means that its rule is kept.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Quorvale;
using Quorvale.Desktop;
using Quorvale.Server;

namespace Tests;

// Who may use whom, as ARCHITECTURE.md tells it. The project files see to the rest: the engine can't use the game, nor the client the server.
public class HouseTests
{
    const string OnlyRecords = "the server shares only the client's records, client/api/model";

    /// <summary>
    /// File names stand for type names here: a type in engine/host may draw only if its outermost
    /// type is called like a file there.
    /// </summary>
    static readonly HashSet<string?> hosts = [.. Sources.Code("engine/host").Select(Path.GetFileNameWithoutExtension)];

    [Fact]
    public void Everybody_uses_only_what_the_architecture_allows()
    {
        string[] breaches = [.. ForbiddenTypes().Distinct(), .. ForbiddenConstants(), .. ForbiddenQuestions(), .. NamesOfTheGame()];
        Assert.True(breaches.Length == 0, string.Join('\n', breaches));
    }

    /// <summary>
    /// One type stands for each assembly to be searched. Nested types, among them those the
    /// compiler makes for lambdas, are judged and reported as their outermost type, which is why
    /// the same sentence can come up repeatedly.
    /// </summary>
    static IEnumerable<string> ForbiddenTypes() =>
        from part in new[] { typeof(Component), typeof(Game), typeof(LocalServer), typeof(OwnServer) }
        from type in part.Assembly.GetTypes()
        from used in UsedTypes.Of(type)
        let user = Outermost(type)
        let rule = BrokenRule(user, used)
        where rule != null
        select $"{user} uses {used}: {rule}";

    /// <summary>
    /// Returns the first broken rule, or null if the use is allowed. The drawing rule comes first
    /// because it holds for all the assemblies searched, the rules after the early return only for
    /// the server.
    /// </summary>
    static string? BrokenRule(Type user, Type used)
    {
        string? by = user.Assembly.GetName().Name,
            from = used.Assembly.GetName().Name;
        // The && binds before the ||, so DrawRatio may draw whatever its assembly is.
        bool mayDraw = by == "Engine" && hosts.Contains(user.Name) || user == typeof(DrawRatio);
        if (from == "Raylib-cs" && !mayDraw)
            return "only engine/host knows the drawing library";
        if (by != "Server")
            return null;
        if (from == "Client" && used.Namespace != "Quorvale.Api.Model")
            return OnlyRecords;
        if (used == typeof(Time) || used == typeof(Dice) || used == typeof(DecorDice))
            return "it is the client's, the server has World.Now and World.Dice";
        if (user.Namespace == "Quorvale.Battlefield" && used.Namespace == "Quorvale.Server")
            return "a battle knows only its plan, its seed and its orders";
        return null;
    }

    // The compiler copies the values of constants, so only the text shows where they are used.
    static IEnumerable<string> ForbiddenConstants()
    {
        // A name that the server has too is left out, because the text Name.Field wouldn't tell
        // which of the two is meant.
        var ownNames = typeof(LocalServer).Assembly.GetTypes().Select(type => type.Name).ToHashSet();
        var forbidden =
            from type in typeof(Game).Assembly.GetTypes()
            where type.Namespace != "Quorvale.Api.Model" && !ownNames.Contains(type.Name)
            from field in type.GetFields()
            where field.IsLiteral
            select $"{type.Name}.{field.Name}";
        var names = forbidden.ToHashSet();
        // The lookahead consumes nothing, so matches may overlap: in A.B.C both A.B and B.C are
        // found.
        return from file in Sources.Code("server")
            from Match match in Regex.Matches(File.ReadAllText(file), @"\b(?=(\w+\.\w+))")
            where names.Contains(match.Groups[1].Value)
            select $"{file} uses {match.Groups[1]}: {OnlyRecords}";
    }

    // Some methods of the records are about the player of this program, such as Party.IsPartyLeader. The server has many players.
    static IEnumerable<string> ForbiddenQuestions()
    {
        // Methods of the records that aren't yet known to ask about the player.
        var open = typeof(Game)
            .Assembly.GetTypes()
            .Where(type => type.Namespace == "Quorvale.Api.Model")
            .SelectMany(UsedTypes.Methods)
            .ToHashSet();
        HashSet<MemberInfo> forbidden = [];
        // Repeats until a round finds nothing new, because a method is also forbidden if it calls
        // a forbidden one. If A calls B and B reads State, the first round takes B and the second
        // A. ToList settles a round's finds before the two sets they depend on are changed.
        while (open.Where(method => UsedTypes.UsedBy(method).Any(IsAboutThePlayer)).ToList() is { Count: > 0 } found)
        {
            forbidden.UnionWith(found);
            open.ExceptWith(found);
        }
        return from type in typeof(LocalServer).Assembly.GetTypes()
            from method in UsedTypes.Methods(type)
            from used in UsedTypes.UsedBy(method)
            where forbidden.Contains(used)
            select $"{Outermost(type)} calls {used.DeclaringType!.Name}.{used.Name}: that is about the player of the client";

        bool IsAboutThePlayer(MemberInfo used) =>
            used.DeclaringType == typeof(State)
            || used.DeclaringType == typeof(Tuner)
            || used.DeclaringType == typeof(QuorvaleSettings)
            || forbidden.Contains(used);
    }

    /// <summary>
    /// Searches plain text, so a comment or a string that names the game counts as well.
    /// </summary>
    static IEnumerable<string> NamesOfTheGame() =>
        from file in Sources.Code("engine")
        where File.ReadAllText(file).Contains("Quorvale")
        select $"{file} names Quorvale: the engine knows no game";

    static Type Outermost(Type type) => type.DeclaringType == null ? type : Outermost(type.DeclaringType);
}
