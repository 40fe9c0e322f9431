// One side's score, for spectators.
public sealed class SpectateTeamSummaryCard : Component
{
    public required Label kills,
        towerKills;

    // In thousands.
    public required ResourceDisplay gold;

    // Replaces a side of the players' scoreboard. `way` is -1 for the left of the clock, 1 for the right.
    public static SceneObject Create(int way)
    {
        SceneObject card = ScoreBoard.Side(way, "tower"),
            towers = Number("0", Place.Center(20 * way, 1, 24, 24), 18),
            gold = Number("1k", Place.Fill(32, 0, 10, 0), 16);
        var purse = new ResourceDisplay { text = gold.Label, displayFormat = "0.#k" };
        card.Add(
            new SpectateTeamSummaryCard
            {
                kills = card.Label,
                towerKills = towers.Label,
                gold = purse,
            }
        );
        card.Add(towers);
        card.Add(
            new SceneObject("Gold", Place.Center(117 * way, 1, 86, 34))
            {
                Kit.Piece("strip-hud"),
                purse,
                Kit.Icon("coin", Place.Left(6, 0, 26, 26)),
                gold,
            }
        );
        return card;
    }

    // The gold follows with the next update.
    public void Swap(SpectateTeamSummaryCard other)
    {
        (kills.Text, other.kills.Text) = (other.kills.Text, kills.Text);
        (towerKills.Text, other.towerKills.Text) = (other.towerKills.Text, towerKills.Text);
    }

    static SceneObject Number(string start, Place place, float size)
    {
        var number = Texts.OverWorld("", place, size);
        number.Label.Text = start;
        return number;
    }
}
