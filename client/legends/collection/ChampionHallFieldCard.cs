// One cell of the hall's table.
sealed class ChampionHallFieldCard : Component
{
    // A name begins behind the portrait, a number stands below the middle of its header.
    const float PortraitRoom = 80;

    public required Label fieldText;

    public static SceneObject Create()
    {
        var text = Texts.Written(Place.Fill(), size: 20);
        return new("Cell", Place.Center(0, ChampionsHallCard.Height))
        {
            new ChampionHallFieldCard { fieldText = text.Label },
            text,
        };
    }

    public void Show(ChampionsMenu.ChampionField field)
    {
        var column = HallColumn.Of(field);
        bool isName = field is ChampionsMenu.NameField;
        Owner.Place!.Size = new(column.Width, ChampionsHallCard.Height);
        fieldText.Text = field.ToString();
        fieldText.Owner.Place = Place.Fill(isName ? PortraitRoom : 0, 0, 0, 2);
        fieldText.Align = isName ? TextAlign.Left : TextAlign.Center;
        fieldText.Outline = isName ? 2.6f : 0;
        fieldText.Color = fieldText.Text is "0" or "-" ? Palette.Second : column.Color;
    }
}
