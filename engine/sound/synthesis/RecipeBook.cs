using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Synthesis;

// Reads recipe files. Errors are thrown as a `ContentException` with the file, the key and the reason.
sealed class RecipeBook
{
    readonly Dictionary<string, Recipe> all = [];

    // Each file's recipes by name.
    public Dictionary<string, Dictionary<string, Recipe>> Files { get; } = [];

    public void Read(string path, string text)
    {
        try
        {
            Files[path] = JsonSerializer.Deserialize(text, RecipeJson.Default.DictionaryStringRecipe)!;
        }
        catch (JsonException error)
        {
            throw new ContentException(path, error);
        }
        foreach (var (name, recipe) in Files[path])
            if (!all.TryAdd(name, recipe))
                throw new ContentException(path, $"{name}: another recipe has this name");
    }

    // Call after all files are read: validates the recipes and resolves references between them.
    public void Connect()
    {
        foreach (var (path, recipes) in Files)
        foreach (var (name, recipe) in recipes)
            try
            {
                recipe.Connect(all);
            }
            catch (FormatException error)
            {
                throw new ContentException(path, $"{name}: {error.Message}");
            }
    }
}

[JsonSourceGenerationOptions(
    AllowDuplicateProperties = false,
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow
)]
[JsonSerializable(typeof(Dictionary<string, Recipe>))]
[JsonSerializable(typeof(Dictionary<string, Pattern>))]
sealed partial class RecipeJson : JsonSerializerContext;
