// What players have to see of the legends in a fight.
public partial class Unit
{
    // A legend with an opponent within this many game units is in a fight: healers and cannons take part from afar.
    const float FightReach = 9;

    // Half of what has to be seen of the health bar's width, in game units.
    const float BarReach = 0.5f;

    // In the world. It stays in place while the figure lunges or dances.
    public Box Face => skeletalAnimation?.Face ?? default;

    // The face and the health bar, wherever that is now.
    public Box FaceAndBar
    {
        get
        {
            var face = Face;
            return healthBar is { Owner.IsActive: true } bar
                ? Box.Around(face, new(bar.Owner.Position.AsVector2() - new Vector2(BarReach, 0), new(2 * BarReach, HealthBars.Height)))
                : face;
        }
    }

    // Remains true while the legend dodges or waits for a spell.
    public bool IsInFight => isChampion && !isDead && !Hidden && (HasBeenAttackingRecently() || IsNearOpponent());

    bool IsNearOpponent()
    {
        foreach (var other in Game.instance!.legends.Values)
            if (other.side != side && other.Exists() && !other.isDead && !other.Hidden)
                if (Vector2.DistanceSquared(other.position, position) < FightReach * FightReach)
                    return true;
        return false;
    }
}
