/// <summary>A row of stars that is filled as far as something is good.</summary>
public sealed class StarRating : Component
{
    public required Image bar;
}
