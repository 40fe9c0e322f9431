namespace Quorvale.Battlefield;

// The units that the battle itself puts on the field, by their names in the tables. The server's start checks that all are there.
static class FixedUnits
{
    public const string Core = "nexus",
        Tower = "tower",
        Barracks = "barracks",
        BigCreep = "creepBig",
        Crab = "riverMonster",
        Dragon = "riverDragon",
        Goblin = "goblin",
        GoblinTower = "goblinTower",
        GoblinCage = "goblinCage",
        Flag = "flag",
        Dummy = "dummy";

    public static readonly string[] All = [Core, Tower, Barracks, BigCreep, Crab, Dragon, Goblin, GoblinTower, GoblinCage, Flag, Dummy];
}
