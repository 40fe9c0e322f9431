/// The game's rules and numbers, as the REST server sends them.
public static class Tuner
{
    /// The whole document; replaced by every new one.
    public static Json data = Json.Nothing;

    public static bool HasAttributeParameter(string stat, string parameter) => Section("attributes")[stat].Has(parameter);

    public static Json Section(string name) =>
        data.Exists ? data[name] : throw new InvalidOperationException("No tuner file present");
}
