// Selects a category of the shop. The object's name is the category.
public sealed class CategoryButton : Component
{
    public required Image checkedImage;

    /// <summary>
    /// Switches the object that holds the image, not the image alone. Shop.SelectCategory sets it
    /// on each of its buttons, true where the object's name equals the category.
    /// </summary>
    public bool IsChosen
    {
        set => checkedImage.Owner.Active = value;
    }

    public static SceneObject Create(string category, string icon, float height)
    {
        // Not touchable, so that the highlight lying over the row doesn't take the clicks meant
        // for the button.
        var lit = new SceneObject("Chosen", Place.Fill()) { new Image(Kit.PieceNamed("row-selected")) { IsTouchable = false } };
        return new(category, Place.Center(0, height))
        {
            Kit.Piece("row"),
            new QuorvaleButton(() => Shop.instance?.SelectCategoryButton(category)) { clickSound = "IngameClick", volume = 0.7f },
            new Sizing { Flexible = Vector2.UnitX },
            new CategoryButton { checkedImage = lit.Image },
            lit,
            Kit.Icon(icon, Place.Left(9, 1, 28, 28)),
            Texts.Caption(category, Place.Fill(42, 0, 8, 3), color: Palette.White),
        };
    }
}
