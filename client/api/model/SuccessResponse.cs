using System.Text.Json.Serialization;

namespace Quorvale.Api.Model;

// An answer of one text that nobody needs to read.
public class SuccessResponse : ApiRecord
{
    [JsonPropertyName("response")]
    public string? _Response { get; set; }
}
