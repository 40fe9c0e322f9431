using System.Text.Json.Serialization;

namespace Quorvale.Api.Model;

// An acknowledgement; the client ignores its text.
public class SuccessResponse : ApiRecord
{
    [JsonPropertyName("response")]
    public string? _Response { get; set; }
}
