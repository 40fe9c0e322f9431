/// One side's score, for spectators.
public sealed class SpectateTeamSummaryCard : Component
{
    public required Label kills,
        towerKills;

    /// In thousands.
    public required ResourceDisplay gold;

    /// In the place where players see their own score.
    public static SceneObject Create(Place place, string color)
    {
        SceneObject kills = Number("0", Place.Fill(20, 0, 20, 4), 28),
            towers = Number("0", Place.BottomLeft(34, -26, 30, 22), 16),
            gold = Number("1k", Place.BottomLeft(92, -26, 50, 22), 16);
        var purse = new ResourceDisplay { text = gold.Label, displayFormat = "0.#k" };
        return new($"Side {color}", place)
        {
            Kit.Piece($"score-{color}"),
            new SpectateTeamSummaryCard { kills = kills.Label, towerKills = towers.Label, gold = purse },
            purse,
            kills,
            Kit.Icon("tower", Place.BottomLeft(8, -27, 24, 24)),
            towers,
            Kit.Icon("coin", Place.BottomLeft(66, -27, 24, 24)),
            gold,
        };
    }

    static SceneObject Number(string start, Place place, float size)
    {
        var number = Texts.OverWorld("", place, size);
        number.Label.Text = start;
        return number;
    }
}
