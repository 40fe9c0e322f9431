namespace Tests;

static class Purses
{
    // The number that is visible beside an icon, or null if there is none.
    public static int? Shown(string icon) =>
        World
            .Roots.SelectMany(root => root.FindAllBelow<Label>())
            .Where(label => label.Owner.Parent!.Name == icon && IsVisible(label.Owner))
            .Select(label => int.TryParse(label.Text.Replace(",", ""), out int number) ? number : (int?)null)
            .FirstOrDefault();

    static bool IsVisible(SceneObject? element) =>
        element == null || element.Active && element.Find<Group>() is not { Alpha: 0 } && IsVisible(element.Parent);
}
