public partial class Unit
{
    // One of the unit's spells. Its aiming comes from the tuning tables, its cooldown and cost from the server.
    public class Spell
    {
        // The tuning tables use these names.
        public enum CastType
        {
            passive,
            automatic,
            targeted,
            directed,
            directional,
            cone,
            targetedZone,
            directionalContinuous,
            targetedAutomaticContinuous,
            zone,
        }

        public enum TargetType
        {
            ally,
            enemy,
            all,
        }

        static readonly string[] castTypes = Enum.GetNames<CastType>(),
            targetTypes = Enum.GetNames<TargetType>();

        readonly string title;
        readonly Json tuning;

        // Its index among the unit's spells, or the id of a summoner spell.
        public readonly int id;

        public readonly Unit unit;

        public readonly CastType castType;
        public readonly TargetType targetType;
        public readonly string indicator;
        public readonly float range;
        public readonly float zoneRadius;

        // Affects an area, not a single unit.
        public readonly bool isZone;
        public readonly float coneAngle;

        // Counted from 1, as displayed.
        public readonly int unlockLevel;

        // Seconds.
        public float cooldown;
        public float timeLeftOnCooldown;

        public float mana;
        public bool isEnabled = true;

        public Spell(Unit unit, int id)
            : this(unit, id, Tuner.GetUnitSpellNameFromId(unit.TunedClass, id)) { }

        Spell(Unit unit, int id, string name)
            : this(unit, id, name, Tuner.GetUnitParameter(unit.TunedClass, name))
        {
            if (id == 0)
                unlockLevel = 1; // the first spell is always unlocked
        }

        protected Spell(Unit unit, int id, string title, Json tuning)
        {
            this.unit = unit;
            this.id = id;
            this.title = title;
            this.tuning = tuning;
            castType = GetCastType();
            targetType = GetTargetType();
            indicator = GetIndicatorType();
            range = tuning["range"].Number;
            isZone = tuning.Has("affectRadius");
            zoneRadius = isZone ? tuning["affectRadius"].Number : 1.4f;
            coneAngle = tuning["coneAngle"].Number;
            unlockLevel = tuning.Has("unlockLevel") ? (int)tuning["unlockLevel"].Number : 3;
        }

        public virtual bool IsSummonerSpell() => false;

        public string GetTitle() => title;

        // For a tooltip: its name, what it does, how long it takes to come back and how to aim it.
        public string Describe() =>
            CustomTooltip.Headed(
                tuning.Words("name"),
                [
                    .. SpellFacts.Of(tuning, new Caster(unit.lvl + 1, unit.attackDamage, unit.abilityPower, unit.maxHealth)),
                    cooldown > 0 ? string.Format(Localization.Localize("({0} second cooldown)"), MathF.Round(cooldown)) : "",
                    IsAimed ? Localization.Localize("Drag to aim") : "",
                    CustomTooltip.Small(tuning.Words("description")),
                ]
            );

        // The others find their targets by themselves.
        bool IsAimed =>
            castType is not (CastType.passive or CastType.automatic or CastType.targeted or CastType.targetedAutomaticContinuous);

        CastType GetCastType()
        {
            int known = Array.IndexOf(castTypes, tuning["castType"].Text);
            return known < 0 ? CastType.automatic : (CastType)known;
        }

        TargetType GetTargetType()
        {
            int known = Array.IndexOf(targetTypes, tuning["targetType"].Text);
            return known < 0 ? TargetType.enemy : (TargetType)known;
        }

        string GetIndicatorType() => tuning["indicator"].Text is { Length: > 0 } named ? named : "default";

        public override string ToString() => $"{title}: {targetType} {castType} {timeLeftOnCooldown}";

        public bool IsUnlocked() => unit.lvl + 1 >= unlockLevel;

        // Does not check mana.
        public bool CanCast() => timeLeftOnCooldown <= 0 && IsUnlocked();

        // 1 right after the cast, 0 when ready, −1 for spells without a cooldown.
        public float GetCooldownRatio() => cooldown == 0 ? -1 : timeLeftOnCooldown / cooldown;

        // Applies a server update.
        public void Read(Fields data)
        {
            cooldown = data.Float("c");
            timeLeftOnCooldown = data.Float("t");
            mana = data.Float("m");
            isEnabled = data.Bool("e");
        }

        public void Update()
        {
            if (timeLeftOnCooldown > 0)
                timeLeftOnCooldown -= Time.Step;
        }

        public bool IsInRange(Unit target) => IsInRange(target.position, target.bodyRadius);

        public bool IsInRange(Vector2 pos, float spellCastingErrorAllowed) =>
            GroundDistance(unit.position, pos) < range + spellCastingErrorAllowed;
    }

    // A spell that the player chose for the legend, on top of its own.
    public sealed class SummonerSpell(Unit unit, int id)
        : Spell(
            unit,
            id,
            Tuner.GetLegendSpellParameterFromId(id, "name").Text ?? "",
            Tuner.Section("legendSpells")[Tuner.legendSpellIdToNameMap.GetValueOrDefault(id, "")]
        )
    {
        public override bool IsSummonerSpell() => true;
    }
}
