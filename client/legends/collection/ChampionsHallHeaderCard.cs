// The head of one of the hall's columns. The one that is sorted by is lit and shows the direction.
sealed class ChampionsHallHeaderCard : Component
{
    public const float Height = 64;

    public required Button button;
    public required Label title;
    public required Image icon;
    public required SceneObject lit,
        arrow;

    public static SceneObject Create()
    {
        var lit = new SceneObject("Lit", Place.Fill()) { Kit.Piece("tab-selected") };
        var icon = Kit.Icon("legends", Place.Top(0, 6, 30, 30));
        var arrow = Kit.Icon("sort", Place.Center(28, 11, 18, 18));
        var title = Texts.Name("", Place.Fill(3, 36, 3, 10), TextAlign.Center, size: 14);
        var button = new QuorvaleButton();
        // The width starts at 0 because the column is not known here. Show sets it from HallColumn
        // once it has a field.
        return new("Column", Place.Center(0, Height))
        {
            Kit.Piece("tab"),
            button,
            new ChampionsHallHeaderCard
            {
                button = button,
                title = title.Label,
                icon = icon.Image,
                lit = lit,
                arrow = arrow,
            },
            lit,
            icon,
            arrow,
            title,
        };
    }

    /// <summary>
    /// ChampionsMenu.Setup calls this for each cell of the first row, and again after a change of
    /// sort. The light, the arrow and the title's colour are therefore written for both states;
    /// setting them only for the sorted column could leave the previous one lit.
    /// </summary>
    public void Show(ChampionsMenu.ChampionField field, bool isSortedBy, bool isDescending)
    {
        var column = HallColumn.Of(field);
        Owner.Place!.Size = new(column.Width, Height);
        icon.Picture = Kit.IconNamed(column.Icon);
        title.Text = Localization.Localize(field.Title());
        title.Color = isSortedBy ? Palette.White : Palette.Second;
        lit.Active = isSortedBy;
        arrow.Active = isSortedBy;
        // The icon stands as drawn for a descending order and is turned by half for an ascending
        // one.
        arrow.LocalAngle = isDescending ? 0 : 180;
    }
}
