using System.Text;
using System.Text.Json;

namespace Quorvale.Api.Model;

// A record that the REST server sends or receives. Any property may be null; dates are strings in the server's format.
public abstract class ApiRecord
{
    static readonly JsonSerializerOptions indented = new(ApiJson.Default.Options) { WriteIndented = true };

    public string ToJson() => JsonSerializer.Serialize(this, GetType(), indented);

    // For the log: a line for each property, without the items of lists.
    public override string ToString()
    {
        var text = new StringBuilder($"class {GetType().Name} {{\n");
        foreach (var property in GetType().GetProperties())
            text.Append($"  {property.Name}: {property.GetValue(this)}\n");
        return text.Append("}\n").ToString();
    }
}
