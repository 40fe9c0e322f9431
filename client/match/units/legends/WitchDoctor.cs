// Fights like any unit.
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
