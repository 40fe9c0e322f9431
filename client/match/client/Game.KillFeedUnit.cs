public sealed partial class Game
{
    // Kills in a row at which the announcer calls a spree.
    public enum Spree
    {
        KillSpree = 3,
        Unstoppable = 5,
        Indestructible = 7,
        Immortal = 10,
        Legendary = 15,
    }

    // The killer or the victim of a kill feed entry.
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

        // On the side that the user plays or spectates.
        public bool isUsersTeam;

        public int teamMultikill;
        public int killSpree;

        // Name of the player controlling the legend: empty if nobody is, null for other units.
        public string? userControl;

        public UnitType unitType;

        // Legend keys; only the killer has them.
        public string[]? assists;
    }
}
