/// <summary>The steps of spacing and padding, in canvas units.</summary>
static class Space
{
    public const float Tiny = 4,
        Small = 8,
        Medium = 12,
        Large = 16,
        Wide = 24,
        Section = 32,
        Huge = 48;
}
