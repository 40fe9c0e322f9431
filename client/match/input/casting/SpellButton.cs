using Spell = Unit.Spell;

// A round button for something that a legend can do: cast a spell, play its emote or recall.
public partial class SpellButton : Component
{
    public enum Type
    {
        TELEPORT,
        SPELL,
        EMOTE,
    }

    public Type type = Type.SPELL;

    // Only a spell button has a spell.
    Spell? spell;

    protected Unit? unit { get; private set; }

    // `isFullInit` is false if the legend is still the same and may be aiming.
    public void Init(Unit unit, Type type, Spell? spell, bool isFullInit)
    {
        if (isFullInit && IsAiming)
            CancelCast();
        this.unit = unit;
        this.type = type;
        this.spell = spell;
        if (spell != null)
            ShowSpell(spell);
        else
            CancelTeleport();
        Step();
    }

    public void OnTap()
    {
        if (!unit.Exists())
            return;
        if (type == Type.EMOTE)
            unit.ControlUnitEmote();
        else if (type == Type.SPELL)
            OnSpellTap();
        else if (unit.IsTeleporting())
            unit.ControlUnitCancelTeleport();
        else
            unit.ControlUnitTeleport();
    }
}
