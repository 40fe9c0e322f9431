// Saves the interface kit, all icons and the effects' sprites. What the effects do with these is told in effects.json, by hand.
static class Icons
{
    // Every SVG in these folders is drawn here.
    static readonly string[] folders =
    [
        "ui/kit",
        "ui/icons",
        "icons/items",
        "icons/spells",
        "icons/effects",
        "icons/attributes",
        "effects",
    ];

    // Without names it saves everything, with the lists, and deletes what is no longer drawn.
    public static bool Save(string[] names)
    {
        var drawn = Draw();
        string[] unknown = [.. names.Except(drawn.Keys.Select(path => Path.GetFileName(path)))];
        if (unknown.Length > 0)
        {
            Console.Error.WriteLine($"Unknown: {string.Join(' ', unknown)}");
            foreach (string path in drawn.Keys.Where(path => Array.Exists(unknown, path.Contains)))
                Console.Error.WriteLine($"There is {Path.GetFileName(path)}");
            return false;
        }
        if (names.Length == 0)
        {
            DeleteAllBut(drawn);
            Lists.Write();
        }
        foreach (var (path, svg) in drawn.Where(d => names.Length == 0 || names.Contains(Path.GetFileName(d.Key))))
        {
            File.WriteAllText($"{Folders.Art}{path}.svg", svg);
            Console.WriteLine(path);
        }
        return true;
    }

    static void DeleteAllBut(Dictionary<string, string> drawn)
    {
        foreach (string folder in folders)
        foreach (var file in Directory.CreateDirectory(Folders.Art + folder).GetFiles("*.svg"))
            if (!drawn.ContainsKey($"{folder}/{Path.GetFileNameWithoutExtension(file.Name)}"))
                file.Delete();
    }

    // The SVG texts by their paths below the art folder.
    static Dictionary<string, string> Draw()
    {
        Kit.Make();
        InterfaceIcons.Make();
        Items.Make();
        Spells.Make();
        Signs.Make();
        Sprites.Make();

        var drawn = new Dictionary<string, string>();
        foreach (var piece in Kit.All.Values)
            drawn[$"ui/kit/{piece.Name}"] = piece.Svg;
        foreach (var (name, svg) in InterfaceIcons.All)
            drawn[$"ui/icons/{name}"] = svg;
        foreach (var item in Items.All)
            drawn[$"icons/items/{item.Key}"] = item.Svg;
        drawn["icons/items/unknown"] = Items.Unknown();
        foreach (var spell in Spells.All)
            drawn[$"icons/spells/{spell.File}"] = spell.Svg;
        foreach (var sign in Signs.All)
            drawn[sign.Group == "effects" ? $"icons/effects/{sign.Key}" : $"icons/attributes/{sign.Kind}_{sign.Key}"] = sign.Svg;
        foreach (var sprite in Sprites.All.Values)
            drawn[$"effects/{sprite.Key}"] = sprite.Svg;
        return drawn;
    }
}
