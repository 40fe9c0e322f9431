/// <summary>For screens that have a number of the same thing: cards, slots, icons.</summary>
static class Several
{
    public static SceneObject[] Of(int count, Func<SceneObject> create) => [.. Enumerable.Range(0, count).Select(_ => create())];

    public static T[] Each<T>(this SceneObject[] elements)
        where T : Component => [.. elements.Select(element => element.Find<T>()!)];

    /// <summary>Lets them stand in an initialiser like a single child.</summary>
    public static void Add(this SceneObject parent, SceneObject[] children)
    {
        foreach (var child in children)
            parent.Add(child);
    }
}
