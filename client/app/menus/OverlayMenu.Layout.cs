// For laying out screens: turns a frame with several menus into one frame for each.
public partial class OverlayMenu
{
    public void PullApart()
    {
        // Collected into an array before the loop, because CreateCopiedMenu moves these menus out
        // of the frame one by one.
        OverlayContentMenu[] menus = [.. Owner.FindAllBelow<OverlayContentMenu>(withInactive: true)];
        int first = Owner.SiblingIndex;
        // Three menus in a frame at sibling index 4 get frames at 4, 5 and 6.
        for (int i = 0; i < menus.Length; i++)
            CreateCopiedMenu(menus[i], first + i);
        Owner.DestroyNow();
    }

    public void CreateCopiedMenu(OverlayContentMenu overlayContentMenu, int index)
    {
        var copy = Owner.Clone();
        copy.Name = overlayContentMenu.Owner.Name;
        var container = copy.Find<OverlayMenu>()!.contentContainer;
        // The clone brings copies of the menus still in this frame; they go, so that the original
        // moved in below is its only one.
        foreach (var copied in container.FindAllBelow<OverlayContentMenu>(withInactive: true).ToArray())
            copied.Owner.DestroyNow();
        Owner.Parent!.Add(copy);
        overlayContentMenu.Owner.SetParent(container, keepWorldPlacement: false);
        overlayContentMenu.Owner.LocalScale = Vector3.One;
        copy.SiblingIndex = index;
    }
}
