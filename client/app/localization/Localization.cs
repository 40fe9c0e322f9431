// The game is written in English and translated when it is shown.
public static class Localization
{
    // The translation of a term, or the term itself. Long texts are looked up by `keyOverride`.
    public static string Localize(string term, string keyOverride = "") =>
        Languages.Translate(keyOverride == "" ? term : keyOverride) ?? term;
}
