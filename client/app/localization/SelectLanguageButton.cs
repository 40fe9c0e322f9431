// A language to choose, one row of the menu.
public sealed class SelectLanguageButton : Component
{
    public required Image check;
    public required Label languageTitle;
}
