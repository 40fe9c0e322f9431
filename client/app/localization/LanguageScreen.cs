static class LanguageScreen
{
    public static SceneObject Create()
    {
        var check = Kit.Icon("check", Place.Right(16, 1, 34, 34));
        var name = Texts.Name("", Place.Fill(20, 0, 60, 4));
        var row = Lists.Choice("Language", 54, null, name, check);
        row.Add(new SelectLanguageButton { check = check.Image, languageTitle = name.Label });
        var menu = new SceneObject("Languages", Place.Fill())
        {
            new LanguageSelectMenu { title = "Language" },
            new SceneObject("List", Place.Fill())
            {
                new Column { Spacing = 8 },
                row,
            },
        };
        return Frames.Window("Language", 440, 482, "language", menu);
    }
}
