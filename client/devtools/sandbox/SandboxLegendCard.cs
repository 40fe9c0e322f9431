// A legend of the composed fight.
public sealed class SandboxLegendCard : Component
{
    public const float Size = 76;

    public required Image profileImage,
        selectedImage;
    /// <summary>
    /// Null until Show is called. Select passes it on as it is, and null there means that no legend
    /// is selected.
    /// </summary>
    public SandboxManager.Legend? legend;

    public static SceneObject Create(Color ground)
    {
        // The card is made before the scene object because its two images are also placed in the
        // tree below. Show changes these same images later.
        var card = new SandboxLegendCard
        {
            profileImage = new(),
            selectedImage = new(Kit.PieceNamed("card-glow")) { CornerScale = 0.8f, IsTouchable = false },
        };
        return new("Legend", Place.Center(Size, Size))
        {
            card,
            new QuorvaleButton(card.Select),
            new SceneObject("Selected", Place.Fill()) { card.selectedImage },
            FramedFace.Create(Place.Center(Size, Size), card.profileImage, Kit.Piece("portrait"), new Image { Color = ground }),
        };
    }

    public void Show(SandboxManager.Legend legend, bool isSelected)
    {
        this.legend = legend;
        profileImage.Picture = AssetCache.GetProfile(legend.type);
        // The image's owner is the "Selected" object alone, so this hides the glow and leaves the
        // portrait visible.
        selectedImage.Owner.Active = isSelected;
    }

    /// <summary>
    /// The card does not mark itself. The manager stores the choice and shows all cards again,
    /// which also takes the glow from the card selected before.
    /// </summary>
    public void Select() => SandboxManager.instance?.SelectLegend(legend);
}
