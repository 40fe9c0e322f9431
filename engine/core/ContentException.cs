using System.Text.Json;

namespace Engine;

/// <summary>A file of the game's content is broken, and the game does not go on with it.</summary>
public sealed class ContentException(string file, string fault) : Exception($"{file}: {fault}")
{
    internal ContentException(string file, JsonException error)
        : this(file, $"{error.Path ?? "$"}: {error.InnerException?.Message ?? error.Message}") { }
}
