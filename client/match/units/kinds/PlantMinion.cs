// A plant summoned by a legend. Its skin matches its owner's.
public sealed class PlantMinion : Creep
{
    // The plant's skin for each keyword in the name of the owner's skin.
    static readonly (string Word, string Skin)[] looks = [("Pumpkin", "pumpkin"), ("Autumn", "fall"), ("Venation", "veinis")];

    string ownerKey = "";
    bool isSkinSet;

    public override void SetParentUnit(string? key)
    {
        ownerKey = key ?? "";
        if (ownerKey != "")
            return;
        Log.Error("Plant has no owner key. Deleting plant.");
        Owner.Destroy();
    }

    // The owner's profile and the skin list may load after the plant has spawned.
    protected override void Step()
    {
        base.Step();
        if (!isSkinSet)
            SetSkin();
    }

    void SetSkin()
    {
        if (!Game.legendProfiles.TryGetValue(ownerKey, out var owner) || State.skins.t.Skins is not { } skins)
            return;
        isSkinSet = true;
        string worn = skins.Find(skin => skin.Key == owner.CurrentSkin)?.Name ?? "";
        foreach (var (word, skin) in looks)
            if (worn.Contains(word))
                skeletalAnimation?.Skeleton.Skin = skin;
    }
}
