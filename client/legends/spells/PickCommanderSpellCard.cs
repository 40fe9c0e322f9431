// One commander spell slot of `SelectSlots`.
sealed class PickCommanderSpellCard : Component
{
    public required Image image;

    public static SceneObject Create()
    {
        var icon = Kit.Icon("plus", Place.Center(40, 40));
        icon.Add(Motions.Pop());
        return new("Slot", Place.Center(52, 52))
        {
            new PickCommanderSpellCard { image = icon.Image },
            Kit.Piece("spell"),
            new QuorvaleButton { PressedScale = 0.9f },
            icon,
        };
    }

    public void Show(string? spell)
    {
        // An empty slot comes as null; when no picture is found for the key, the plus sign takes
        // its place.
        var picture = AssetCache.GetSpellIcon("commander_" + spell) ?? Kit.IconNamed("plus");
        // SelectSlots.Load shows every slot again, so this keeps the pop to the slots whose
        // picture has changed.
        if (picture == image.Picture)
            return;
        image.Picture = picture;
        image.Owner.Find<Animator>()!.Play("Pop");
    }
}
