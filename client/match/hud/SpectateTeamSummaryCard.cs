/// One side's score, for spectators.
public class SpectateTeamSummaryCard : Component
{
    public Label? kills;
    public Label? towerKills;
    public ResourceDisplay? gold;
}
