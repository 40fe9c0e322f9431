namespace Quorvale.Api.Model;

// The server's refusals that the client recognises by their words, to offer a way out.
public static class KnownRefusals
{
    public const string NotEnoughCoins = "Not enough coins",
        NotEnoughGems = "Not enough gems";

    const string Maximum = "maximum";

    public static string TooManyLegends(int most) => $"You have the {Maximum} of {most} legends";

    public static bool IsTooManyLegends(string? message) => message?.Contains(Maximum, StringComparison.OrdinalIgnoreCase) == true;
}
