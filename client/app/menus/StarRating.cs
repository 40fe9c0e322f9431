/// <summary>A row of stars, filled according to a rating.</summary>
public sealed class StarRating : Component
{
    public required Image bar;
}
