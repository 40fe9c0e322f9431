/// <summary>Switches the shadow on the ground below a legend's model.</summary>
public sealed class SetPlatformUnitShadow : Component
{
    static readonly Color shade = new(0, 0, 0, 0.328f);

    /// <summary>Whether the model is part of the interface. In the world it always has a shadow.</summary>
    public bool isGraphic = true;
    public bool isShadowActive = true;

    protected override void FirstStep() => SetShadows();

    public void SetShadowActive(bool show)
    {
        isShadowActive = show;
        SetShadows();
    }

    public void SetShadows()
    {
        if (isGraphic)
            foreach (var graphic in Owner.FindAllBelow<FigureImage>(withInactive: true))
                graphic.Skeleton.Shadow = isShadowActive ? shade : Color.Clear;
        else
            Owner.FindBelow<Figure>(withInactive: true)?.Skeleton.Shadow = shade;
    }
}
