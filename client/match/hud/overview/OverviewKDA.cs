// Kills, deaths and assists.
public sealed class OverviewKDA : Component
{
    // The width of each number.
    public const float Column = 34;

    public required Label kills,
        deaths,
        assists;

    (int, int, int) shown;

    public static SceneObject Create(Place place)
    {
        // The order matters: the labels are picked by index below, and it must match the icons in
        // the header of `OverviewScreen`.
        SceneObject[] numbers = [Number(Palette.Gain), Number(Palette.Loss), Number(Palette.Second)];
        var kda = new OverviewKDA
        {
            kills = numbers[0].Label,
            deaths = numbers[1].Label,
            assists = numbers[2].Label,
        };
        return new("Deeds", place)
        {
            new Row { Align = new(0.5f) },
            kda,
            numbers,
        };
    }

    static SceneObject Number(Color color)
    {
        var number = Texts.Name("", Place.Center(Column, 20), TextAlign.Center, color, size: 18);
        // Matches the initial value of `shown`. A first call with three zeros returns early and
        // leaves this text in place.
        number.Label.Text = "0";
        return number;
    }

    public void SetKDA(int k, int d, int a)
    {
        // The overview calls this on every step, so unchanged scores must not build new strings.
        if (shown == (k, d, a))
            return;
        shown = (k, d, a);
        kills.Text = $"{k}";
        deaths.Text = $"{d}";
        assists.Text = $"{a}";
    }
}
