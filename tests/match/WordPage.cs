using System.Text.RegularExpressions;

namespace Tests;

// One half of the page that explains the commands of a match, read from its tables, to compare with it what is really sent.
sealed partial class WordPage
{
    public const string File = "client/match/client/commands/format.md";

    // One way to send a command. Some commands, like the order "u", have a form for each word that may stand under the key `Chooser`.
    sealed record Form(string Chooser, string Word, Dictionary<string, (string Type, bool MayMiss)> Keys);

    readonly Dictionary<string, List<Form>> forms = [];

    // The forms that have a table of their own, with a row for each key.
    readonly Dictionary<string, Form> spelledOut = [];

    // What has been compared already, as most commands are sent again and again: the keys and their types.
    readonly HashSet<(Form, string)> compared = [];

    // Reads what stands below this heading.
    public WordPage(string heading)
    {
        string page = System.IO.File.ReadAllText(Sources.PathOf(File));
        string[] head = [];
        string half = page.Split("\n# ").Single(half => half.StartsWith(heading));
        Keys.UnionWith(NamesIn(half).SelectMany(name => name.Split('.')));
        foreach (string line in half.Split('\n'))
            if (!line.StartsWith('|'))
                head = [];
            else if (head.Length == 0)
                head = CellsOf(line);
            else if (!line.StartsWith("|--"))
                Read(head, CellsOf(line));
    }

    // Every key that is mentioned, also of commands that are never sent.
    public HashSet<string> Keys { get; } = [];

    // All that have a row, also those that are never sent.
    public HashSet<string> Commands { get; } = [];

    public IEnumerable<string> WordsOf(string command) => forms[command].Select(form => form.Word);

    // A table's head says what its rows are: commands, the keys of a command ("key of `u`"), or its words ("`c` of `u`").
    void Read(string[] head, string[] row)
    {
        string[] names = NamesIn(row[0]);
        if (head[0].StartsWith("key of "))
            foreach (string command in NamesIn(head[0]))
            {
                if (!spelledOut.ContainsKey(command))
                    Add(command, spelledOut[command] = new("", "", []));
                foreach (var (key, kind) in KeysIn($"{row[0]} {row[1]}"))
                    spelledOut[command].Keys.Add(key, kind);
            }
        else if (NamesIn(head[0]) is [var chooser, var chosen])
            foreach (string word in names)
                Add(chosen, new(chooser, word, KeysIn($"`{chooser}` text {head[1]} {row[1]}")));
        else
        {
            Commands.UnionWith(names);
            if (head[0] != "never said" && !row[1].StartsWith("[below]"))
                Add(names[0], new("", "", KeysIn(row[1])));
        }
    }

    void Add(string command, Form form)
    {
        if (!forms.TryAdd(command, [form]))
            forms[command].Add(form);
    }

    static string[] CellsOf(string line) => [.. line.Trim('|').Split('|').Select(cell => cell.Trim())];

    static string[] NamesIn(string cell) => [.. Name.Matches(cell).Select(name => name.Groups[1].Value)];

    static Dictionary<string, (string, bool)> KeysIn(string cell) =>
        (
            from keys in Typed.Matches(cell)
            from name in Name.Matches(keys.Groups[1].Value)
            select (Name: name.Groups[1].Value, Type: keys.Groups[2].Value, MayMiss: name.Groups[2].Value == "?")
        ).ToDictionary(key => key.Name, key => (key.Type, key.MayMiss));

    [GeneratedRegex(@"`([\w.]+)`(\??)")]
    private static partial Regex Name { get; }

    // Names, and the type that they share.
    [GeneratedRegex(@"((?:`[\w.]+`\?? )+)((?:list of )?\w+)")]
    private static partial Regex Typed { get; }

    // What the page lacks or has otherwise, each with an example. Of several forms the one that comes closest counts.
    public IEnumerable<(string Fault, string Example)> FaultsOf(string command, Fields fields)
    {
        if (!forms.TryGetValue(command, out var all))
            return [($"`{command}` has no row", $"{fields}")];
        var fitting = all.FindAll(form => form.Word == "" || form.Word == fields.Text(form.Chooser));
        if (fitting.Count == 0)
            return [($"`{command}` has no row for `{fields.Text(all[0].Chooser)}`", $"{fields}")];
        var sent = Flatten(fields).ToList();
        bool isNew = compared.Add((fitting[0], string.Join(' ', sent.Select(key => key.Key + TypeOf(key)))));
        return isNew ? fitting.Select(form => FaultsOf(command, form, sent).ToList()).MinBy(faults => faults.Count)! : [];
    }

    static IEnumerable<(string Fault, string Example)> FaultsOf(string command, Form form, List<Fields.Entry> sent)
    {
        string name = form.Word == "" ? $"`{command}`" : $"`{command}` with `{form.Word}`";
        foreach (var key in sent)
            if (!form.Keys.TryGetValue(key.Key, out var known))
                yield return ($"{name}: the key `{key.Key}` ({TypeOf(key)}) has no row", ValueOf(key));
            else if (known.Type != TypeOf(key) && key.Value is not FieldList { Count: 0 })
                yield return ($"{name}: `{key.Key}` is {TypeOf(key)}, not {known.Type}", ValueOf(key));
        foreach (var (key, (_, mayMiss)) in form.Keys)
            if (!mayMiss && !key.Contains('.') && !sent.Exists(one => one.Key == key))
                yield return ($"{name}: `{key}` is not always sent and needs a `?`", string.Join(' ', sent.Select(one => one.Key)));
    }

    // Also the keys within objects and lists: "sp.c" is the key "c" in the list "sp".
    static IEnumerable<Fields.Entry> Flatten(Fields fields)
    {
        foreach (var key in fields.entries.Take(fields.Count))
        {
            yield return key;
            IEnumerable<object?> items = key.Value is FieldList list ? list.items.Select(item => item.Value) : [key.Value];
            foreach (var inner in items.OfType<Fields>().SelectMany(Flatten))
                yield return inner with
                {
                    Key = $"{key.Key}.{inner.Key}",
                };
        }
    }

    static string TypeOf(Fields.Entry key) =>
        key.Value is FieldList { items: [{ Kind: not FieldKind.Object } first, ..] } ? $"list of {NameOf(first.Kind)}" : NameOf(key.Kind);

    static string NameOf(FieldKind kind) => kind == FieldKind.NoText ? "text" : $"{kind}".ToLowerInvariant();

    static string ValueOf(Fields.Entry key) => FieldText.Of(key.Kind, key.Bits, key.Value);
}
