// The game is written in English and translated when it is shown.
public static class Localization
{
    // The translation of a term, or the term itself. Long texts may have one under a short key.
    public static string Localize(string term, string keyOverride = "") =>
        Languages.Translate(keyOverride) ?? Languages.Translate(term) ?? term;
}
