namespace Quorvale.Battlefield;

// Health and mana are shares of their maximum unless noted. A balance is `Surroundings.Balance`: friendly power divided by enemy power.
sealed partial class Mind
{
    // Each decision takes the skill's reaction time, multiplied by a random factor between these.
    const float FastestReaction = 0.8f;
    const float SlowestReaction = 1.2f;

    // Seconds for which the legend keeps the same error in judging the balance.
    const float JudgesEvery = 4;

    // Seconds.
    const float DanceTime = 4;

    // Seconds after a kill within which a legend may still dance.
    const float Pride = 30;

    // An enemy legend within this distance is a threat and a possible target.
    const float EngageRange = 7.5f;

    // A legend with a longer attack range is ranged, and steps away from a melee foe within the kite distance.
    const float LongestMeleeRange = 2.5f;
    const float KiteDistance = 2.6f;

    // The balance needed to start a fight, by stance.
    const float DefensiveFightBalance = 1.5f;
    const float NeutralFightBalance = 1.15f;
    const float AggressiveFightBalance = 0.9f;

    // At low levels, with few spells, the needed balance is this much higher.
    const int CautiousBelowLevel = 3;
    const float EarlyCaution = 0.3f;

    // Scales the needed balance during a fight, so that a small change doesn't end it.
    const float KeepFightingFactor = 0.75f;

    // Above this balance a foe that is in range anyway is attacked, even without a fight.
    const float FreeHitBalance = 0.8f;

    // Scales the balance against a foe under its tower, unless the foe is down to this many health points.
    const float UnderTowerFactor = 0.5f;
    const float FinishOffHealth = 250;

    // How far beyond the attack range a foe is chased; further if it is wounded.
    const float ChaseDistance = 2.5f;
    const float WoundedChaseDistance = 4;
    const float WoundedHealth = 0.5f;

    // Below this balance the legend flees, whatever its health.
    const float FleeBalance = 0.55f;

    // The health below which it flees: by stance, and while its side outnumbers the foes.
    const float DefensiveRetreatHealth = 0.45f;
    const float NeutralRetreatHealth = 0.34f;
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
}
