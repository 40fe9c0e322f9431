using System.Text;
using System.Text.Json;

namespace Quorvale.Api.Model;

// What the REST server sends or receives. Every property may be absent, and dates are texts as the server writes them.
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
