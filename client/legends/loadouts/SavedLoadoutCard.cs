// The tab of one saved loadout.
sealed class SavedLoadoutCard : Component
{
    public required Label name;
    public required Button button;
    public required SceneObject selected;

    /// <summary>
    /// Set by `SavedLoadoutsPanel.UpdateLoadoutList`, and null while the tab has no loadout to
    /// show.
    /// </summary>
    public Loadout? loadout;

    public static SceneObject Create()
    {
        var name = Texts.Written(Place.Fill(Space.Small, 0, Space.Small, Space.Tiny), TextAlign.Center);
        var card = new SavedLoadoutCard
        {
            name = name.Label,
            button = new QuorvaleButton(),
            selected = new("Selected", Place.Fill()) { Kit.Piece("tab-selected") },
        };
        return new("Loadout", Place.Center(112, 44)) { card, Kit.Piece("tab"), card.button, card.selected, name };
    }

    /// <summary>
    /// Compares keys and not records, because the current loadout is replaced by other records of
    /// the same loadout. The tab in use cannot be pressed, and its disabled button in turn decides
    /// the mark and the colour of the name.
    /// </summary>
    public void MarkIfCurrent(Loadout current)
    {
        button.IsInteractable = loadout != null && loadout.Key != current.Key;
        selected.Active = !button.IsInteractable;
        name.Color = selected.Active ? Palette.White : Palette.Second;
    }
}
