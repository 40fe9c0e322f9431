/// <summary>
/// Puts an object's children in order in place, by insertion sort through their SiblingIndex; the
/// overload with a key turns it into a comparison for the other.
/// </summary>
public static class ExtensionMethods
{
    public delegate int SortFunction(SceneObject child);
    public delegate int CompareFunction(SceneObject first, SceneObject second);

    // Sorts the children by key. The sort is stable.
    public static void SortChildren(this SceneObject parent, SortFunction key) =>
        parent.SortChildren((first, second) => key(first).CompareTo(key(second)));

    public static void SortChildren(this SceneObject parent, CompareFunction compare)
    {
        for (int i = 1; i < parent.Children.Count; i++)
        {
            var child = parent.Children[i];
            int place = i;
            // Stops at an equal child, which keeps the sort stable. Of 3, 1, 2 first the 1 moves
            // to place 0, then the 2 to place 1.
            while (place > 0 && compare(parent.Children[place - 1], child) >= 1)
                place--;
            if (place != i)
                child.SiblingIndex = place;
        }
    }
}
