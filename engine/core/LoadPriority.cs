namespace Engine;

/// <summary>How much of each frame may be spent on taking over assets loaded in the background.</summary>
public enum LoadPriority
{
    Low,
    High,
}
