// Commander spells cast themselves, so theirs begin with the moment for which they wait.
sealed partial class SpellFacts
{
    // {0} is what happens then.
    static readonly Dictionary<string, string> moments = new()
    {
        ["threeTogether"] = "Three of your legends fight side by side: {0}",
        ["twoHurt"] = "Two of your legends are badly hurt in one place: {0}",
        ["towerAttacked"] = "Two foes attack one of your towers: {0}",
        ["towerWeak"] = "One of your towers is nearly down: {0}",
        ["outnumbered"] = "Two foes close in on a lone legend of yours: {0}",
        ["fallen"] = "One of your legends falls: {0}",
    };

    public static string OfCommander(Json spell)
    {
        // No legend casts these, so the figures are worked out for level 1 with no attack, power
        // or health to add to them.
        var facts = new SpellFacts(spell, new(Level: 1, AttackDamage: 0, AbilityPower: 0, Health: 0));
        string moment = spell["when"].Text ?? "";
        // A new moment needs a line in the table above: its bare key would be used as the text,
        // and without a {0} the facts have no place in it.
        return Tell(moments.GetValueOrDefault(moment, moment), string.Join(" · ", facts.CommandersLines().Concat(facts.Lines())));
    }

    IEnumerable<string> CommandersLines()
    {
        // The share is a fraction: 0.25 with three hits gives "3 × 25% health".
        if (spell.Has("healShare"))
            yield return Tell("{0} health", Repeated($"{100 * Value("healShare"):0}%"));
        if (spell.Has("time"))
            yield return Tell("it takes no harm for {0}", Seconds(Value("time")));
        if (spell.Has("cooldownLess"))
            yield return Tell("the others' spells are ready {0} sooner", Seconds(Value("cooldownLess")));
    }
}
