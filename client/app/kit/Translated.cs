/// <summary>Writes a term in the player's language, and again when that changes.</summary>
sealed class Translated(string term, Action<string> write) : Component
{
    public string Term => term;

    protected override void Activated()
    {
        Write();
        LanguageSelectMenu.OnLanguageChanged += Write;
    }

    protected override void Deactivated() => LanguageSelectMenu.OnLanguageChanged -= Write;

    void Write() => write(Localization.Localize(term));
}
