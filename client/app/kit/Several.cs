/// <summary>Helpers for arrays of similar elements: cards, slots, icons.</summary>
static class Several
{
    public static SceneObject[] Of(int count, Func<SceneObject> create) => [.. Enumerable.Range(0, count).Select(_ => create())];

    public static T[] Each<T>(this SceneObject[] elements)
        where T : Component => [.. elements.Select(element => element.Find<T>()!)];

    /// <summary>Allows an array of children in a collection initialiser.</summary>
    public static void Add(this SceneObject parent, SceneObject[] children)
    {
        foreach (var child in children)
            parent.Add(child);
    }
}
