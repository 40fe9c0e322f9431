public sealed partial class Game
{
    // How many legends one must beat in a row for the announcer to say so.
    public enum Spree
    {
        KillSpree = 3,
        Unstoppable = 5,
        Indestructible = 7,
        Immortal = 10,
        Legendary = 15,
    }

    // One side of a kill: who it was and how to show them.
    public record struct KillFeedUnit
    {
        public enum UnitType
        {
            Champion,
            Tower,
            Nexus,
            Creep,
            NeutralMonster,
            Dragon,
            RiverCrab,
        }

        public string? unitName;
        public Picture? portrait;

        // Of the side that the player plays on or watches.
        public bool isUsersTeam;

        public int teamMultikill;
        public int killSpree;

        // The player who steers the legend: empty for nobody, absent for other units.
        public string? userControl;

        public UnitType unitType;

        // Legend keys; only the killer has them.
        public string[]? assists;
    }
}
