/// <summary>How cards and menus present a legend's model.</summary>
public sealed class PlatformUnitData : Component
{
    /// <summary>Empty for the figure's usual one.</summary>
    public string customStandAnimation = "Stand";

    public bool isLegendary;

    /// <summary>The model's scale where its purchase is confirmed.</summary>
    public float scalingFactorForBuyingLegends = 1;

    /// <summary>Drawn behind the model; a card may give it its own drawing order.</summary>
    public SceneObject? backgroundShadow;
}
