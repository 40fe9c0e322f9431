namespace Engine;

/// How bold letters are.
public enum Weight
{
    Regular,
    Medium,
    SemiBold,
    Bold,
}
