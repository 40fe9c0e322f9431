using System.Numerics;

namespace Quorvale.Battlefield;

// Hears of everything that happens in a moment. What lasts can be seen from the units.
interface IAudience
{
    void Strikes(Unit unit, Unit target, float duration, float damage) { }

    void Casts(Unit unit, Spell spell, Aim aim) { }

    // A further shot of a spell.
    void Shoots(Unit unit, string projectile, Vector2 place) { }

    // Something shows at a place for some seconds: a zone, a totem.
    void Marks(Unit by, string effect, Vector2 place, float radius, float seconds) { }

    // A spell reaches a unit, or goes with it for some seconds.
    void Touches(Unit by, string effect, Unit on, float seconds = 0) { }

    // From the unit's weapon to a place, and further.
    void Sprays(Unit by, string effect, Vector2 to, float length) { }

    void Begins(Aura aura) { }

    // How much of a shield is left.
    void Wears(Aura aura, float full, float left) { }

    void Ends(Aura aura) { }

    // A blow or a healing.
    void Feels(Unit unit, float amount, HealthChange kind, Unit? by, bool isCritical = false) { }

    void Rushes(Unit unit, Spell? spell, Vector2 to, float seconds) { }

    // Into the air, and down again.
    void Throws(Unit unit, float seconds) { }

    // From one place to another in no time.
    void Jumps(Unit unit, bool isRecall) { }

    void Falls(Unit unit, Unit? by, IReadOnlyList<Legend> helpers) { }

    // Gone without a death.
    void Leaves(Unit unit) { }

    void Earns(Legend legend, Unit fallen, float gold, bool isLastHit) { }

    void Rises(Legend legend) { }

    void Wakes(Dragon dragon) { }

    void Beats(Dragon dragon) { }

    // It has been left in peace, and sleeps again.
    void Soothes(Dragon dragon) { }

    void Buys(Legend legend, ItemRules item, Commander by) { }

    // A thing that was bought elsewhere comes into the legend's hands.
    void Takes(Legend legend, ItemRules item) { }

    void Steers(Legend legend) { }

    // A word to all players of a side.
    void Says(int side, string message) { }
}

// The kinds of damage in their order, and healing.
enum HealthChange
{
    Physical,
    Magic,
    Pure,
    Healing,
}
