// One kind of box in the list, with the number owned. The whole card is its button.
sealed class LootBoxOpenerCard : Component
{
    public required FigureImage lootBoxImage;
    public required Label countText;

    /// <summary>
    /// The count is empty and the button has no action until LootBoxMenu.FillCard sets both for the
    /// kind of box that the card stands for.
    /// </summary>
    public static SceneObject Create()
    {
        var box = Vault.Box();
        box.Skeleton.Set(0, "still", loops: true);
        var count = Texts.OverWorld("", Place.Fill(8, 0, 8, 2), 28);
        // Made before the tree because OPEN passes its press on to this button's Click. The one
        // Action that FillCard sets thus serves both the card and OPEN.
        var button = new QuorvaleButton();
        return new("Loot box", Place.Center(320, 460))
        {
            new LootBoxOpenerCard { lootBoxImage = box.Find<FigureImage>()!, countText = count.Label },
            button,
            new SceneObject("Foot", Place.Center(0, -110, 0, 0)) { LootEffects.Halo(Place.Center(0, 140, 0, 0)), box },
            new SceneObject("Reach", Place.Fill(0, 50, 0, 0)) { new TouchArea() },
            new SceneObject("Count", Place.Center(112, 140, 76, 52)) { Kit.Piece("badge"), count },
            Buttons.Main("OPEN", Place.Bottom(0, 0, 260, 72), button.Click, letters: 28),
        };
    }
}
