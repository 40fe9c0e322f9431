// What players have to see of the legends in a fight.
public partial class Unit
{
    // Game units to the nearest opponent: healers and cannons take part from afar.
    const float FightReach = 9;

    // In the world. It stays in place while the figure lunges or dances.
    public Box Face => skeletalAnimation?.Face ?? default;

    // The face and the health bar, wherever that is now.
    public Box FaceAndBar
    {
        get
        {
            var face = Face;
            return healthBar is { Owner.IsActive: true } bar
                ? Box.Around(face, new(bar.Owner.Position.AsVector2(), new(0, HealthBars.Height)))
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
