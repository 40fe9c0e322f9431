// The game is written in English and translated when it is shown.
public static class Localization
{
    // The translation of a term, or the term itself. Long texts may have one under a short key.
    public static string Localize(string term, string keyOverride = "") =>
        Languages.Translate(keyOverride) ?? Languages.Translate(term) ?? Untranslated(term);

    // For a text that may already be translated, or hold a name.
    public static string LocalizeIfKnown(string text) => Languages.Translate(text) ?? text;

    // Numbers need no translation, and developers read English.
    static string Untranslated(string term)
    {
        bool isForDevelopers = QuorvaleSettings.IsDevModeAccess() || Scenes.Current == DeveloperScenes.Name;
        if (term.Any(char.IsLetter) && !isForDevelopers)
            Log.WarnOnce($"No translation of \"{term}\"");
        return term;
    }
}
