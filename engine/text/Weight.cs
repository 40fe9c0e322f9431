namespace Engine;

/// <summary>How bold letters are.</summary>
public enum Weight
{
    Medium,
    SemiBold,
    Bold,
}
