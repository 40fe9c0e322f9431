/// <summary>Marks a legend's model for menus and names the figure that they animate.</summary>
public sealed class PlatformUnit : Component
{
    public required FigureImage skeletonGraphic;

    /// <summary>Decorations that would clash with a card's own border.</summary>
    public SceneObject[] disableIfHasBorder = [];

    public void DisableBorderComponents()
    {
        foreach (var decoration in disableIfHasBorder)
            decoration.Active = false;
    }
}
