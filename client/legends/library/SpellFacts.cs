// Tells what a spell does, with its figures, in the player's language. Everything comes from the spell's entry in the tuning tables.
sealed partial class SpellFacts(Json spell, Caster caster)
{
    // {0} is the amount, in per cent where the text says so, and {1} the time. Nothing is said of effects that are only shown.
    static readonly Dictionary<string, string> effects = new()
    {
        ["stun"] = "Stuns for {1}",
        ["root"] = "Roots for {1}",
        ["silence"] = "Silences for {1}",
        ["freeze"] = "Freezes for {1}",
        ["slow"] = "Slows by {0}% for {1}",
        ["weak"] = "Weakens by {0}% for {1}",
        ["marked"] = "Marks for {1}: {0}% more damage",
        ["burn"] = "Burns for {1}: {0} damage a second",
        ["poison"] = "Poisons for {1}: {0} damage a second",
        ["shield"] = "Shield against {0} damage for {1}",
        ["ironskin"] = "+{0} armour and magic armour for {1}",
        ["regeneration"] = "+{0} health a second for {1}",
        ["sprint"] = "+{0}% speed for {1}",
        ["haste"] = "+{0}% speed and attack speed for {1}",
        ["rockGiantTotem"] = "+{0}% speed and attack speed for {1}",
        ["ogreMeleeMode"] = "+{0}% attack speed for {1}",
        ["rage"] = "+{0}% damage for {1}",
        ["invisible"] = "Unseen for {1} or until the next blow or spell",
        ["elvenArcherBurnActivated"] = "+{0} damage with each arrow for {1}",
        ["treeEntWisps"] = "",
        ["healerChannel"] = "",
    };

    /// <summary>One line for each thing that the spell does when this legend casts it.</summary>
    public static IEnumerable<string> Of(Json spell, Caster caster) => new SpellFacts(spell, caster).Lines();

    /// <summary>The same at the beginning of a match, for a legend of this class.</summary>
    public static IEnumerable<string> AtStart(Json spell, string legendClass = "")
    {
        // The class picks the record whose "base" values go into the caster, together with level
        // 1.
        var values = Tuner.Section("units")[legendClass]["base"];
        return Of(spell, new(1, values["attackDamage"].Number, values["abilityPower"].Number, values["health"].Number));
    }

    string CastType => spell["castType"].Text ?? "";

    /// <summary>
    /// These casts are aimed at somebody. The answer changes the wording of movement, damage and
    /// help alike, so a new cast type of this kind belongs in this list.
    /// </summary>
    bool HasTarget => CastType is "targeted" or "targetedZone" or "directionalContinuous" or "targetedAutomaticContinuous";

    /// <summary>
    /// At least 1, so that a spell without the field still counts as one hit. A fraction is cut
    /// off: 2.9 gives 2.
    /// </summary>
    int Hits => Math.Max(1, (int)Value("hits"));

    /// <summary>
    /// The order of these steps is the order in which the player reads the lines. It is an
    /// iterator, so the lines are worked out only while a caller goes through them.
    /// </summary>
    IEnumerable<string> Lines()
    {
        if (Movement is { } movement)
            yield return Localization.Localize(movement);
        if (spell.Has("damage"))
            yield return Tell(WhoIsHit, Repeated(Damage));
        if (spell.Has("bounces"))
            yield return Tell("Bounces: {0}", Value("bounces"));
        if (spell.Has("drains"))
            yield return Tell("Heals by {0}% of the damage", 100 * Value("drains"));
        if (spell["knockUp"].IsTrue)
            yield return Localization.Localize("Throws foes into the air");
        if (spell.Has("push"))
            yield return Localization.Localize("Pushes foes aside");
        if (spell.Has("pull"))
            yield return Localization.Localize("Pulls foes closer");
        foreach (string effect in Effects("foes"))
            yield return effect;
        // One hit reads "+20 health", three read "3 × 20 health", where a plus sign would not fit.
        if (spell.Has("heal"))
            yield return ForFriends(Tell(Hits > 1 ? "{0} health" : "+{0} health", Repeated(Heal, OthersShare)));
        foreach (string effect in Effects("friends", OthersShare))
            yield return ForFriends(effect);
        // What the caster gets is told at full strength and without a word about allies.
        foreach (string effect in Effects("self"))
            yield return effect;
        if (spell["cleanses"].IsTrue)
            yield return Localization.Localize("Ends everything harmful");
        // Short spells say nothing of their length: four hits every 0.5 make 2 and are left out,
        // five make 2.5 and are told.
        if (Duration > 2)
            yield return Tell("Lasts {0}", Seconds(Duration));
    }

    /// <summary>
    /// The narrower cases stand before the general ones of the same move, as the first match wins.
    /// Null means that Lines leaves the movement out.
    /// </summary>
    string? Movement =>
        spell["move"].Text switch
        {
            "dash" when spell["stopsAtFirst"].IsTrue => "Charges at the first foe ahead",
            "dash" => "Charges ahead",
            "leap" => "Leaps there",
            "blink" when HasTarget => "Appears behind a foe",
            "blink" => "Appears there at once",
            _ => null,
        };

    /// <summary>
    /// The order matters: oneTarget beats every cast type, and "targeted" is tested before
    /// HasTarget, which also covers it. An unknown cast type gets the last text, about all foes
    /// there.
    /// </summary>
    string WhoIsHit =>
        spell["oneTarget"].IsTrue ? "{0} damage to the nearest foe"
        : CastType == "targeted" ? "{0} damage to an enemy legend"
        : HasTarget ? "{0} damage to a foe"
        : CastType switch
        {
            "automatic" => "{0} damage to all foes around",
            "directional" => "{0} damage to all foes on the way",
            "cone" => "{0} damage to all foes in a cone",
            _ => "{0} damage to all foes there",
        };

    float Duration => Hits * Value("hitEvery");

    /// <summary>
    /// With neither a target nor a radius, the help reaches nobody but the caster.
    /// </summary>
    bool HelpsOnlyCaster => !HasTarget && !spell.Has("affectRadius");

    /// <summary>
    /// The part of the help that others get: a heal of 80 with an othersRatio of 0.5 is shown as
    /// 40. It is 1 when the caster alone is helped or no ratio is given.
    /// </summary>
    float OthersShare => HelpsOnlyCaster || !spell.Has("othersRatio") ? 1 : Value("othersRatio");

    /// <summary>
    /// Spells with a "when" are told by OfCommander inside the text of their moment, so they go
    /// without naming allies again.
    /// </summary>
    string ForFriends(string help) =>
        HelpsOnlyCaster || spell.Has("when") ? help
        : HasTarget ? Tell("An ally: {0}", help)
        : Tell("Allies: {0}", help);

    /// <summary>
    /// The share scales only the shield; other amounts are told as they stand in the table.
    /// </summary>
    IEnumerable<string> Effects(string list, float share = 1)
    {
        foreach (var use in spell[list].Items)
        {
            // An effect without a text here is shown by its own key, while an empty text hides it.
            // So an effect that is only for show needs an entry with "".
            string kind = use["effect"].Text ?? "",
                term = effects.GetValueOrDefault(kind, kind);
            // Whether this is a fraction depends on the text: with a per cent sign 0.3 is told as
            // 30, without one 20 stays 20.
            float amount = use["amount"].Number;
            if (term != "")
                yield return Tell(
                    term,
                    kind switch
                    {
                        "shield" => Figure(Shield, share),
                        "elvenArcherBurnActivated" => Figure(SpellStrength.OfBurningArrow(amount)),
                        _ => MathF.Round(term.Contains('%') ? 100 * amount : amount),
                    },
                    Seconds(use["time"].Number)
                );
        }
    }

    /// <summary>
    /// Damage can grow with level, attack, power and health; healing and shields below grow with
    /// level and power only.
    /// </summary>
    SpellStrength Damage => new(Value("damage"), Value("damagePerLevel"), Value("attackRatio"), Value("powerRatio"), Value("healthRatio"));

    SpellStrength Heal => new(Value("heal"), Value("healPerLevel"), PowerRatio: Value("healPowerRatio"));

    SpellStrength Shield => new(Value("shield"), Value("shieldPerLevel"), PowerRatio: Value("shieldPowerRatio"));

    float Value(string key) => spell[key].Number;

    string Repeated(SpellStrength strength, float share = 1) => Repeated(Figure(strength, share));

    /// <summary>
    /// Three hits of 40 are told as "3 × 40", not as their sum.
    /// </summary>
    string Repeated(string figure) => Hits > 1 ? $"{Hits} × {figure}" : figure;

    /// <summary>
    /// The share is applied before rounding to a whole number, so 25 at 0.5 is rounded once, from
    /// 12.5.
    /// </summary>
    string Figure(SpellStrength strength, float share = 1) => $"{strength.Of(caster) * share:0}";

    // The number and its unit stay on one line.
    static string Seconds(float time) => time.ToString("0.#", Languages.Numbers) + "\u00A0s";

    /// <summary>
    /// The text is translated with its places still open and filled afterwards, so one translation
    /// serves all figures and may put them in another order.
    /// </summary>
    static string Tell(string term, params object[] figures) => string.Format(Languages.Numbers, Localization.Localize(term), figures);
}
