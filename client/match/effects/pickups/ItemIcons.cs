// What players see of others' items.
static class ItemIcons
{
    public static Picture? Of(int itemId) => AssetCache.GetInventory(Tuner.GetItemParameter(Tuner.itemIdToNameMap[itemId], "prefab").Text);

    // Those of opponents stay hidden until they have been fetched.
    public static Picture? Of(int itemId, Unit owner, bool isFetched = false)
    {
        bool isKnown = isFetched || owner.isOwnedByUser || Game.IsSpectating();
        return isKnown ? Of(itemId) : AssetCache.GetInventory("Unknown");
    }

    // Shrinks away, slowly at first. The share runs from 0 to 1.
    public static void Shrink(SceneObject icon, float share)
    {
        icon.LocalScale = new(1 - share * share * share);
        if (share >= 1)
            icon.Destroy();
    }
}
