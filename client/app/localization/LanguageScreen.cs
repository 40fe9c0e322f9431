/// <summary>
/// Builds the window in which the player picks a language. Create hands Row to the list as the
/// maker of its rows, and LanguageSelectMenu later fills them with name, check mark and click
/// action.
/// </summary>
static class LanguageScreen
{
    public static SceneObject Create()
    {
        var languages = new RowList<SelectLanguageButton>(Lists.Fixed(Place.Fill(), new Column { Spacing = Space.Small }), Row);
        var menu = new SceneObject("Languages", Place.Fill())
        {
            new LanguageSelectMenu { title = "Language", languages = languages },
            languages.Element,
        };
        return Frames.Window("Language", 440, 482, "language", menu);
    }

    static SceneObject Row()
    {
        // An empty term, so no Translated is attached that could overwrite the language's own
        // name.
        var name = Texts.Name("", Place.Fill(20, 0, 60, 4));
        var check = Kit.Icon("check", Place.Right(Space.Large, 1, 34, 34));
        var row = Lists.Choice("Language", 54, null, name, check);
        row.Add(new SelectLanguageButton { check = check.Image, languageTitle = name.Label });
        return row;
    }
}
