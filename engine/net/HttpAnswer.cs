using System.Text;

namespace Engine;

/// <summary>The result of a request: status and body if a response arrived, otherwise the error.</summary>
public readonly record struct HttpAnswer(HttpEnd End, int Status = 0, ReadOnlyMemory<byte> Body = default, Exception? Error = null)
{
    /// <summary>The body, read as UTF-8.</summary>
    public string Text => Encoding.UTF8.GetString(Body.Span);
}
