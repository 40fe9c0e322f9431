/// <summary>A row of tabs, each of which shows one page.</summary>
static class Tabs
{
    /// <summary>
    /// The pages are not added to the row: the caller places them, and the toggles switch their
    /// Active. The tabs take their height from place.Size.Y, so the place must carry it there. With
    /// no pages the row stays empty.
    /// </summary>
    public static SceneObject Create(Place place, params (string Term, SceneObject Page)[] pages)
    {
        var tabs = new SceneObject("Tabs", place)
        {
            new ToggleGroup(),
            new Row { Spacing = 6 },
        };
        foreach (var (term, page) in pages)
        {
            bool isFirst = page == pages[0].Page;
            page.Active = isFirst;
            tabs.Add(Tab(term, place.Size.Y, new Toggle(isOn => page.Active = isOn) { IsOn = isFirst }));
        }
        return tabs;
    }

    /// <summary>Puts an icon before the word of each tab.</summary>
    public static SceneObject WithIcons(this SceneObject tabs, params string[] icons)
    {
        // Zip ends with the shorter list, so tabs beyond the last icon keep their word alone.
        foreach (var (tab, icon) in tabs.Children.Zip(icons))
        {
            // Relies on Tab adding the word before any other child. Afterwards the face stands in
            // its place, so call this once per row.
            var word = tab.Children[0];
            var face = new SceneObject("Face", Place.Fill(10, 0, 10, 4));
            IconAndWord.Put(face, icon, word);
            face.Add(word);
            tab.Add(face);
        }
        return tabs;
    }

    /// <summary>
    /// The width of 0 is a start: the flexible Sizing lets the tabs share the row's width.
    /// </summary>
    static SceneObject Tab(string term, float height, Toggle toggle)
    {
        var word = Texts.Name(term, Place.Fill(10, 0, 10, 4), TextAlign.Center, Palette.Second);
        toggle.StateChanged = state => word.Label.Color = state == WidgetState.Selected ? Palette.White : Palette.Second;
        return new(term, Place.Center(0, height))
        {
            Kit.Piece("tab"),
            toggle,
            new ButtonSound(),
            new Sizing { Flexible = Vector2.UnitX },
            word,
        };
    }
}
