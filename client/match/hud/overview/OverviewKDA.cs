// Kills, deaths and assists.
public sealed class OverviewKDA : Component
{
    // The width of each.
    public const float Column = 34;

    public required Label kills,
        deaths,
        assists;

    (int, int, int) shown;

    public static SceneObject Create(Place place)
    {
        SceneObject[] numbers = [Number(Palette.Gain), Number(Palette.Loss), Number(Palette.Second)];
        var deeds = new OverviewKDA
        {
            kills = numbers[0].Label,
            deaths = numbers[1].Label,
            assists = numbers[2].Label,
        };
        return new("Deeds", place)
        {
            new Row { Align = new(0.5f) },
            deeds,
            numbers,
        };
    }

    static SceneObject Number(Color color)
    {
        var number = Texts.Name("", Place.Center(Column, 20), TextAlign.Center, color);
        (number.Label.Text, number.Label.Size) = ("0", 18);
        return number;
    }

    public void SetKDA(int k, int d, int a)
    {
        if (shown == (k, d, a))
            return;
        shown = (k, d, a);
        (kills.Text, deaths.Text, assists.Text) = ($"{k}", $"{d}", $"{a}");
    }
}
