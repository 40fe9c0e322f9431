// One row of the language menu.
public sealed class SelectLanguageButton : Component
{
    public required Image check;
    public required Label languageTitle;
}
