namespace Quorvale.Battlefield;

// The status effects of the tables, by the same names.
enum EffectKind
{
    Slow,
    Stun,
    Root,
    Silence,
    Burn,
    Poison,
    Freeze,
    Marked,
    Weak,
    Shield,
    Ironskin,
    Regeneration,
    Haste,
    Rage,
    Invisible,
    Sprint,
    RockGiantTotem,
    TreeEntWisps,
    OgreMeleeMode,
    HealerChannel,
    ElvenArcherBurnActivated,
    HomeBaseRegeneration,
}
