/*
 * Sorts each fallen unit by its type into one of three kill counts and keeps a spree that a death
 * sets back to zero; assists, damage and gold are left for callers to set.
 */
namespace Quorvale.Battlefield;

// A legend's kills, deaths, damage and gold in this battle.
sealed class Tally
{
    public int Kills { get; private set; }
    public int Deaths { get; private set; }
    public int Assists { get; set; }
    public int CreepKills { get; private set; }
    public int TowerKills { get; private set; }
    public float DamageDealt { get; set; }
    public float DamageTaken { get; set; }
    public float GoldEarned { get; set; }
    public float GoldSpent { get; set; }

    // Kills since the legend last died.
    public int Spree { get; private set; }

    /// <summary>
    /// Whatever is neither a legend nor a tower, even a Dummy, counts as a creep kill.
    /// </summary>
    public void Count(Unit fallen)
    {
        if (fallen is Legend)
        {
            Kills++;
            Spree++;
        }
        else if (fallen is Tower)
            TowerKills++;
        else
            CreepKills++;
    }

    public void Die()
    {
        Deaths++;
        Spree = 0;
    }
}
