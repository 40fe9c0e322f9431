// The icons of the items that units buy and pick up.
static class ItemIcons
{
    public static Picture? Of(int itemId) => AssetCache.GetInventory(Tuner.GetItemParameter(Tuner.itemIdToNameMap[itemId], "prefab").Text);

    public static Picture? Of(int itemId, Unit owner, bool isFetched = false) =>
        IsKnown(owner, isFetched) ? Of(itemId) : AssetCache.GetInventory("Unknown");

    // An opponent's item is a secret until it has been picked up.
    public static bool IsKnown(Unit owner, bool isFetched) => isFetched || owner.isOwnedByUser || Game.IsSpectating();

    // Shrinks the icon as `share` runs from 0 to 1, slowly at first, and destroys it at 1.
    public static void Shrink(SceneObject icon, float share)
    {
        icon.LocalScale = new(1 - share * share * share);
        if (share >= 1)
            icon.Destroy();
    }
}
