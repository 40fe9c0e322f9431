namespace Quorvale.Battlefield;

// Health and mana are shares of their maximum unless noted. A balance is `Surroundings.Balance`: friendly power divided by enemy power.
sealed partial class Mind
{
    // Each decision takes the skill's reaction time, multiplied by a random factor between these.
    const float FastestReaction = 0.8f;
    const float SlowestReaction = 1.2f;

    // Seconds for which the legend keeps the same error in judging the balance.
    const float JudgesEvery = 4;

    // Seconds for which it goes on to where it has set out, unless there is something to fight or to fear.
    const float Perseverance = 3;

    // Seconds.
    const float DanceTime = 4;

    // Seconds after a kill within which a legend may still dance.
    const float Pride = 30;

    // An enemy legend within this distance is a threat and a possible target.
    const float EngageRange = 7.5f;

    // A legend with a longer attack range is ranged, and steps away from a melee foe within the kite distance.
    const float LongestMeleeRange = 2.5f;
    const float KiteDistance = 2.6f;

    // It stays with a foe unless another would fall so many blows or steps earlier.
    const float Loyalty = 3;

    // The balance needed to start a fight, by stance.
    const float DefensiveFightBalance = 1.5f;
    const float NeutralFightBalance = 0.95f;
    const float AggressiveFightBalance = 0.75f;

    // At low levels, with few spells, the needed balance is this much higher.
    const int CautiousBelowLevel = 3;
    const float EarlyCaution = 0.15f;

    // Scales the needed balance during a fight, so that a small change doesn't end it.
    const float KeepFightingFactor = 0.75f;

    // Above this balance a foe that is in range anyway is attacked, even without a fight.
    const float FreeHitBalance = 0.8f;

    // Scales the balance against a foe under its tower, unless the foe is down to this many health points.
    const float UnderTowerFactor = 0.5f;
    const float FinishOffHealth = 250;

    // How far beyond the attack range a foe is chased; further if it is wounded.
    const float ChaseDistance = 4;
    const float WoundedChaseDistance = 6;
    const float WoundedHealth = 0.5f;

    // Seconds for which it keeps out of burning ground that it has left.
    const float FlameTime = 1.5f;

    // Seconds for which it stays after a fight while foes are near.
    const float Watchfulness = 2;

    // Below this balance the legend flees, whatever its health.
    const float FleeBalance = 0.45f;

    // Seconds for which it flees at least, and for which it leaves a tower alone that has shot at it.
    const float FlightTime = 4;
    const float ShunTime = 5;

    // The health below which it flees: by stance, and while its side outnumbers the foes.
    const float DefensiveRetreatHealth = 0.45f;
    const float NeutralRetreatHealth = 0.28f;
    const float AggressiveRetreatHealth = 0.22f;
    const float OutnumberingRetreatHealth = 0.2f;

    // What it takes to stay in an enemy tower's fire. The group includes the legend itself.
    const float DiveBalance = 1.6f;
    const int DiveGroup = 3;
    const float DiveHealth = 0.5f;

    // With no foe near, it already goes home this far above its retreat health, or when low on both mana and health.
    const float RecallHealthMargin = 0.08f;
    const float LowMana = 0.1f;
    const float LowManaRecallHealth = 0.6f;

    // With an enemy creep closer than this it walks home, since a hit would interrupt the recall.
    const float SafeRecallDistance = 5;

    // It leaves the base once it has this much of both.
    const float RestedHealth = 0.92f;
    const float RestedMana = 0.85f;

    // Within this distance of the captain's rally point it has arrived.
    const float RallyRadius = 5;

    // So near to its own spot it stays where it stands.
    const float NearEnough = 3;

    // How far from its place it clears camps while it waits for others, or for the next wave.
    const float RallyErrand = 12;
    const float FarmErrand = 16;
}
