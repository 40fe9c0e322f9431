namespace Tests;

// For tests that look at something in each of the game's languages.
public static class EveryLanguage
{
    public static TheoryData<string> Names => [.. Languages.Names];
}
