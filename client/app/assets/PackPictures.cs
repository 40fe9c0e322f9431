// Pictures for the store's packs: the larger the pack, the higher the pile of icons.
static class PackPictures
{
    // Horizontal and vertical distance between icons, as a fraction of their size.
    const float Step = 0.6f,
        Rise = 0.42f;

    static readonly Dictionary<string, SceneObject> templates = new()
    {
        ["starter"] = Pile("gift", 1),
        ["gems1"] = Pile("gem", 2),
        ["gems2"] = Pile("gem", 3, 1),
        ["gems3"] = Pile("gem", 4, 3),
        ["gems4"] = Pile("gem", 5, 4, 2),
        ["boxes3"] = Pile("loot-box", 2, 1),
        ["boxes10"] = Pile("loot-box", 4, 3, 2, 1),
        ["coin"] = Pile("coin", 2, 1),
        ["bag"] = Pile("bag", 1),
        ["loot-box"] = Pile("loot-box", 1),
        ["gift"] = Pile("gift", 1),
    };

    // A template whose clone fills its parent.
    public static SceneObject? Find(string name) => templates.GetValueOrDefault(name);

    // `rows` is the number of icons in each row, from the bottom. The pile fits into a square.
    static SceneObject Pile(string icon, params int[] rows)
    {
        var pile = new SceneObject(icon, Place.Fill());
        float size = 1 / MathF.Max(1 + (rows[0] - 1) * Step, 1 + (rows.Length - 1) * Rise);
        for (int row = rows.Length - 1; row >= 0; row--)
        for (int i = 0; i < rows[row]; i++)
        {
            var spot = new Vector2(Step * (i - (rows[row] - 1) / 2f), Rise * (row - (rows.Length - 1) / 2f));
            var middle = new Vector2(0.5f) + size * spot;
            pile.Add(Kit.Icon(icon, new() { AnchorMin = middle - new Vector2(size / 2), AnchorMax = middle + new Vector2(size / 2) }));
        }
        return pile;
    }
}
