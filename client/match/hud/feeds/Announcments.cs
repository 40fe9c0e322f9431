/*
 * Turns the numbers of a kill into keys for the announcer's voice and texts for the banner.
 * KillFeed.NewKill calls OfKill for every kill, but Bonus and OfSpree only when the victim is a
 * champion. Voice keys that pass through Of get the prefix "Ally" or "Enemy" from the team of the
 * unit given; the others are the same for both sides.
 */
using UnitType = Game.KillFeedUnit.UnitType;

// Chooses the announcer's line for a kill. Most lines have an ally and an enemy version.
static class Announcments
{
    const float JokeChance = 5;

    /// <summary>
    /// The first match wins, so a dragon's death is announced as such even within a multikill.
    /// Towers and plain kills go by the victim's team, multikills by the killer's: our double kill
    /// gives "AllyDoubleKill", our lost tower "AllyTowerDestroyed". Multikill counts outside 2 to 6
    /// fall back to "Killed".
    /// </summary>
    public static string OfKill(in Game.KillFeedUnit killer, in Game.KillFeedUnit victim) =>
        victim.unitType switch
        {
            UnitType.RiverCrab => Of(killer, "AncientCrabCaptured"),
            UnitType.Dragon => Of(killer, "DragonDefeated"),
            UnitType.Tower => Of(victim, "TowerDestroyed"),
            _ when victim.isUsersTeam && Troll.User(JokeChance) => "Ludicrous",
            _ => killer.teamMultikill switch
            {
                2 => Of(killer, "DoubleKill"),
                3 => Of(killer, "TripleKill"),
                4 => Of(killer, "QuadraKill"),
                5 => "Annihilation",
                6 => "Ludicrous",
                _ => Of(victim, "Killed"),
            },
        };

    // The banner's extra line for a team multikill.
    public static string Bonus(int teamMultikill) =>
        teamMultikill switch
        {
            2 => "for a team DOUBLE kill!",
            3 => "for a team TRIPLE kill!",
            4 => "for a team QUADRA kill!",
            5 => "for an ANNIHILATION!",
            _ => "",
        };

    // Only certain lengths of a killing spree get their own banner.
    public static (string Banner, string Voice)? OfSpree(in Game.KillFeedUnit killer) =>
        killer.killSpree switch
        {
            3 => ("Killing Spree", Of(killer, "KillingSpree")),
            5 => ("Unstoppable!", Of(killer, "Unstoppable")),
            7 => ("Indestructible!", Of(killer, "Indestructible")),
            10 => ("IMMORTAL!", Of(killer, "Immortal")),
            15 => ("LEGENDARY!", Of(killer, "Legendary")),
            _ => null,
        };

    static string Of(in Game.KillFeedUnit unit, string line) => KillFeed.ConstructAudioString(unit.isUsersTeam, line);
}
