// Where the player chooses the game's language. There is at least one row to begin with.
public class LanguageSelectMenu : SingleMenu<LanguageSelectMenu>
{
    // For texts that are on the screen already.
    public static event Action? OnLanguageChanged;

    protected override void Activated() => ShowLanguages();

    void ShowLanguages()
    {
        var rows = Owner.FindAllBelow<SelectLanguageButton>(withInactive: true);
        int used = 0;
        foreach (string language in Languages.Names)
        {
            if (used == rows.Count)
                rows.Add(Copy(rows[0]));
            Show(rows[used++], language);
        }
        foreach (var row in rows.Skip(used))
            row.Owner.Active = false;
    }

    static SelectLanguageButton Copy(SelectLanguageButton row)
    {
        var copy = row.Owner.Clone();
        row.Owner.Parent!.Add(copy);
        return copy.Find<SelectLanguageButton>()!;
    }

    void Show(SelectLanguageButton row, string language)
    {
        row.Owner.Active = true;
        row.languageTitle.Text = language;
        row.check.Color = Color.White with { A = language == Languages.Current ? 1 : 0.25f };
        row.Owner.Find<Button>()!.Action = () => Pick(language);
    }

    void Pick(string language)
    {
        Languages.Current = language;
        ShowLanguages();
        OnLanguageChanged?.Invoke();
    }
}
