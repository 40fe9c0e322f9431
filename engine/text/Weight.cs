namespace Engine;

/// <summary>How bold letters are.</summary>
public enum Weight
{
    Regular,
    Medium,
    SemiBold,
    Bold,
}
