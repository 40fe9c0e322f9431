// Where the player chooses the game's language.
public class LanguageSelectMenu : SingleMenu<LanguageSelectMenu>
{
    // Lets texts that are already on screen update themselves.
    public static event Action? OnLanguageChanged;

    public required RowList<SelectLanguageButton> languages;

    protected override void Activated() => this.Watch(ShowLanguages);

    void ShowLanguages() => languages.Show(Languages.Names, Show);

    static void Show(SelectLanguageButton row, string language)
    {
        row.languageTitle.Text = language;
        row.check.Owner.Active = language == Languages.Current;
        row.Owner.Button.Action = () => Pick(language);
    }

    static void Pick(string language)
    {
        Languages.Current = language;
        OnLanguageChanged?.Invoke();
    }
}
