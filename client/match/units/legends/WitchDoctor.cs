// Has no behaviour of its own, only skins.
public sealed class WitchDoctor : Unit
{
    public enum SkinType
    {
        Classic,
        Crow,
        Bioluminescent,
    }

    public SkinType skin;
}
