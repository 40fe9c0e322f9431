using System.Text.Json;

namespace Engine;

/// <summary>Thrown when a content file is broken. It ends the game.</summary>
public sealed class ContentException(string file, string fault) : Exception($"{file}: {fault}")
{
    internal ContentException(string file, JsonException error)
        : this(file, $"{error.Path ?? "$"}: {error.InnerException?.Message ?? error.Message}") { }
}
