// One cell of the hall's table.
sealed class ChampionHallFieldCard : Component
{
    // A name begins behind the portrait; numbers of usual length stand below the middle of their header.
    const float PortraitRoom = 80,
        NumberMargin = 30,
        PercentMargin = 12;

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
        float margin = fieldText.Text.EndsWith('%') ? PercentMargin : NumberMargin;
        fieldText.Owner.Place = isName ? Place.Fill(PortraitRoom, 0, 0, 2) : Place.Fill(0, 0, margin, 2);
        fieldText.Align = isName ? TextAlign.Left : TextAlign.Right;
        fieldText.Outline = isName ? 2.6f : 0;
        fieldText.Color = fieldText.Text is "0" or "-" ? Palette.Hint : column.Color;
    }
}
