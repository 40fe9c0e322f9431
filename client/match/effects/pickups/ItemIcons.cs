// The icons of the items that units buy and pick up.
static class ItemIcons
{
    public static Picture? Of(int itemId) => AssetCache.GetInventory(Tuner.GetItemParameter(Tuner.itemIdToNameMap[itemId], "prefab").Text);

    // An opponent's item shows as unknown until it has been picked up.
    public static Picture? Of(int itemId, Unit owner, bool isFetched = false)
    {
        bool isKnown = isFetched || owner.isOwnedByUser || Game.IsSpectating();
        return isKnown ? Of(itemId) : AssetCache.GetInventory("Unknown");
    }

    // Shrinks the icon as `share` runs from 0 to 1, slowly at first, and destroys it at 1.
    public static void Shrink(SceneObject icon, float share)
    {
        icon.LocalScale = new(1 - share * share * share);
        if (share >= 1)
            icon.Destroy();
    }
}
