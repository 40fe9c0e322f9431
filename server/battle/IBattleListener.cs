using System.Numerics;

namespace Quorvale.Battlefield;

// Receives a battle's momentary events. Lasting state is read from the units instead.
interface IBattleListener
{
    void OnAttack(Unit unit, Unit target, float duration, float damage) { }

    void OnCast(Unit unit, Spell spell, Aim aim) { }

    // A spell fires an additional projectile.
    void OnShot(Unit unit, string projectile, Vector2 place) { }

    // A projectile bounces from one unit to the next.
    void OnBounce(Unit by, string projectile, Unit from, Unit to) { }

    // A visual effect appears at a place for some seconds, such as a zone or a totem.
    void OnAreaEffect(Unit by, string effect, Vector2 place, float radius, float seconds) { }

    // A visual effect plays on a unit, or follows it for some seconds.
    void OnUnitEffect(Unit by, string effect, Unit on, float seconds = 0) { }

    // A visual effect spreads from the unit's weapon towards a place.
    void OnConeEffect(Unit by, string effect, Vector2 to, float length) { }

    void OnAuraStarted(Aura aura) { }

    void OnShieldChanged(Aura aura, float full, float left) { }

    void OnAuraEnded(Aura aura) { }

    // A unit was damaged or healed.
    void OnHealthChanged(Unit unit, float amount, HealthChange kind, Unit? by, bool isCritical = false) { }

    void OnRush(Unit unit, Spell? spell, Vector2 to, float seconds) { }

    void OnKnockUp(Unit unit, float seconds) { }

    void OnTeleport(Unit unit, bool isRecall) { }

    void OnDeath(Unit unit, Unit? by, IReadOnlyList<Legend> helpers) { }

    // A unit leaves the battle without dying.
    void OnRemoved(Unit unit) { }

    void OnGoldEarned(Legend legend, Unit fallen, float gold, bool isLastHit) { }

    void OnGoldDropped(Coin coin) { }

    void OnRespawn(Legend legend) { }

    // Monsters come out at their camp.
    void OnMonstersCame(Vector2 place) { }

    void OnMonsterAngered(Monster monster) { }

    void OnDragonWoken(Dragon dragon) { }

    void OnDragonBeaten(Dragon dragon, Unit by) { }

    // The victors have chosen, or their time is up.
    void OnDragonDecided(Dragon dragon, bool isSlain) { }

    // The dragon was left alone and has gone back to sleep.
    void OnDragonAsleep(Dragon dragon) { }

    void OnItemBought(Legend legend, ItemRules item, Commander by) { }

    // An item that was bought away from the base becomes usable.
    void OnItemDelivered(Legend legend, ItemRules item) { }

    void OnSteeringChanged(Legend legend) { }

    // From now on buildings give way more and more easily.
    void OnCrumbling() { }

    // A lane's last tower has fallen: from now on stronger creeps of this side march there.
    void OnCreepsUpgraded(Side side) { }

    // A message to all players of a side, and one to a single player.
    void OnMessage(int side, string message) { }

    void OnMessage(Commander to, string message) { }
}
