/*
 * Describes the legends' last spells as lists of effect parts and hands them over under their
 * names. Make runs three groups: Strikes go through Spell, Zones through Lasting, and Ways
 * straight into Effects.Add. The strikes and zones open with Stage, the darkened ground with its
 * rays and edge, and add their own parts to it. Shocks, Debris and Round build the parts that
 * several spells share. Nothing is drawn here, so a sprite's name must match one that exists
 * elsewhere.
 */
using static Effects;
using static SpellEffects;

// Each legend's last spell. It is the biggest thing on the screen, but never bigger than what it strikes: a wide edge shows that, and
// the ground within darkens, so that the light stands out anywhere.
static class GreatSpells
{
    const string Gold = "#FFE27A",
        Amber = "#FFB03A",
        Violet = "#CF8CFF",
        Pink = "#FF9AE2",
        Lime = "#D8F76A",
        Steel = "#E6F4FF";

    /// <summary>
    /// Returns nothing: the result is what the calls below hand over. A second run would hand over
    /// the same names again.
    /// </summary>
    public static void Make()
    {
        Strikes();
        Zones();
        Ways();
    }

    // What happens once, and is over in about a second.
    static void Strikes()
    {
        // The delays i % 3 * .05 are 0, .05 and .1, so the spikes break out in three quick waves
        // instead of at once. The last ones end at .1 + 1.3 = 1.4, before the ground of 1.6 is
        // gone.
        Spell(
            "earthquake",
            "legend's feet",
            "the ground breaks, and rocks stand all round",
            [
                .. Stage(Amber, 1.6f),
                Part("rift", 1.6f, size: [1, 1], hold: .6f, tint: "#FFC24A"),
                .. Shocks("#FFE9C0", 2),
                .. Round(16, .9f, i => Part("rock-spike", 1.3f, delay: i % 3 * .05f, pop: true, hold: .75f, size: [1.25f, 1.1f])),
                Debris(8),
            ]
        );
        // Ten places round the edge send up two puffs each, .05 apart. They double in size from .8
        // to 1.6 while they fade, so the dust seems to thin out as it spreads.
        Spell(
            "groundStomp",
            "legend's feet",
            "a hoof that lifts whole meadows",
            [
                .. Stage(Gold, 1.3f),
                Part("rift", 1.3f, size: [.8f, 1], hold: .6f, tint: "#FFF3C4"),
                .. Shocks("#FFF3C4", 3),
                .. Round(
                    10,
                    .8f,
                    _ =>
                        Part(
                            "hit-stone-2",
                            .8f,
                            2,
                            .05f,
                            spread: 30,
                            drag: 2,
                            hold: .3f,
                            speed: [.2f, .5f],
                            size: [.8f, 1.6f],
                            alpha: [.9f, 0]
                        )
                ),
                Debris(10),
            ]
        );
        // Six rings start .1 apart and live .5 each, so the last is gone at 1.0. The 40 gusts
        // start within 39 * .012, about .47, and end near .92. Both stay inside the Stage's 1.3.
        Spell(
            "warBellow",
            "legend's feet",
            "a shout that bends the grass",
            [
                .. Stage(Amber, 1.3f),
                .. Shocks("#FFD9A0", 6),
                Part("gust", .45f, 40, .012f, drag: 1.5f, y: -.35f, speed: [1.6f, 2.4f], size: [1.8f, 2.6f], along: true, tint: "#FFE9C0"),
                Part("hit-fire-1", .2f, 3, .14f, y: -.4f, size: [1.2f, 3.6f], hold: .6f),
            ]
        );
        // Nine places send three wisps each, .16 apart. With a spread of 0 they keep to one
        // direction and rise as columns, not as a cloud. The mask comes last in the list, after
        // the ring and the wisps.
        Spell(
            "spiritMask",
            "legend's feet",
            "his other face, and whom it calls",
            [
                .. Stage(Violet, 1.6f),
                Part("ring-magic", 1.5f, spin: 90, size: [.3f, .97f], alpha: [1, 0], hold: .7f, tint: "#E7B8FF"),
                .. Round(9, .8f, _ => Part("wisp-violet", 1.3f, 3, .16f, spread: 0, speed: [.35f, .5f], size: [2, .8f], hold: .7f)),
                Part("spirit-mask", 1.5f, pop: true, hold: .7f, y: -.8f, spread: 0, speed: [.05f, .05f], size: [1.05f, 1.3f]),
            ]
        );
        // Cards and confetti are thrown up together but part on the way down: cards have gravity 5
        // and live 1.2, while confetti has gravity 4 with drag and lasts 1.4, as long as the
        // Stage. A string with several names, parted by spaces, offers several sprites for one
        // part.
        Spell(
            "vanishingAct",
            "where he stands now",
            "ta-da!",
            [
                .. Stage(Pink, 1.4f),
                .. Shocks("#FFE0F8", 2),
                Part("hit-magic-1", .2f, size: [1, 4.4f], hold: .7f, y: -.4f),
                .. Round(
                    10,
                    .8f,
                    _ => Part("smoke-1 smoke-3", .9f, 2, .05f, drag: 2, speed: [.05f, .2f], size: [.8f, 1.7f], tint: "#F3C8FF")
                ),
                Part(
                    "card card-heart card-star card-back",
                    1.2f,
                    16,
                    gravity: 5,
                    spin: 500,
                    y: -.5f,
                    spread: 200,
                    speed: [2.2f, 3.6f],
                    size: [1.9f, 1.5f],
                    hold: .8f
                ),
                Part(
                    "confetti-1 confetti-2 confetti-3",
                    1.4f,
                    26,
                    gravity: 4,
                    drag: 1,
                    spin: 300,
                    y: -.5f,
                    spread: 170,
                    speed: [2.2f, 4],
                    turn: [0, 360],
                    size: [1.9f, 1.4f],
                    hold: .8f
                ),
            ]
        );
        // Every second root comes .08 later. With ten roots the pattern closes all round; an odd
        // number would put two roots with the same delay side by side, at the last and first
        // place.
        Spell(
            "barkSkin",
            "legend's feet",
            "roots rise, and leaves shelter friends",
            [
                .. Stage(Lime, 1.6f),
                Part("ring-magic", 1.5f, spin: 60, size: [.4f, .97f], hold: .7f, tint: Lime),
                .. Round(10, .88f, i => Part("root", 1.3f, delay: i % 2 * .08f, pop: true, hold: .75f, size: [.85f, .75f])),
                Part(
                    "leaf hit-leaf-2 hit-leaf-3",
                    1.5f,
                    34,
                    .012f,
                    area: .8f,
                    spread: 40,
                    drag: 1.5f,
                    gravity: .8f,
                    spin: 200,
                    speed: [.5f, 1],
                    turn: [0, 360],
                    size: [1.9f, 1.3f],
                    hold: .7f
                ),
            ]
        );
    }

    // What works on for some seconds.
    static void Zones()
    {
        // A ball starts 2.2 above the ground, as y points down, and flies at 7.8 for .28 in
        // direction 90, straight down: 7.8 * .28 = 2.18, so it vanishes as it lands. Change
        // height, speed or life only together, or balls stop in the air or sink below the ground.
        // Its alpha stays at 1, since fading would spoil the blow.
        Lasting(
            "ironRain",
            "cannonballs from the sky",
            [
                .. Stage(Amber),
                Part("hit-fire-1", .2f, 99, .1f, area: .65f, size: [1.6f, 5], hold: .7f),
                Part("fire-puff", .5f, 99, .02f, area: .7f, drag: 3, speed: [.2f, .8f], turn: [0, 360], size: [.9f, 2.4f], hold: .6f),
                Part("smoke-dark", .8f, 99, .07f, area: .7f, dir: -90, spread: 30, speed: [.5f, 1], size: [.8f, 1.8f], alpha: [.6f, 0]),
                Debris(99, .035f),
                Part(
                    "cannonball",
                    .28f,
                    99,
                    .08f,
                    area: .7f,
                    dir: 90,
                    spread: 0,
                    y: -2.2f,
                    speed: [7.8f, 7.8f],
                    size: [1.9f, 1.9f],
                    alpha: [1, 1]
                ),
            ]
        );
        // Each of the 18 places, 20 degrees apart, is a fire of its own with a new flame every .1.
        // A flame lives .5, so about five overlap and the wall has no gaps in time. Radius .93 and
        // area .05 make .98, just within the edge.
        Lasting(
            "ringOfFire",
            "a wall of flames",
            [
                .. Stage("#FF8A3A"),
                .. Round(
                    18,
                    .93f,
                    _ =>
                        Part(
                            "flame-1 flame-2 flame-3",
                            .5f,
                            99,
                            .1f,
                            area: .05f,
                            spread: 16,
                            speed: [.12f, .3f],
                            size: [2.5f, .7f],
                            hold: .7f
                        )
                ),
                Part("hit-fire-4", 1, 99, .02f, area: .85f, spread: 30, speed: [.5f, 1.1f], size: [1.9f, .5f]),
            ]
        );
        // A spin of 1200 over a life of .3 makes 360 degrees, one full turn for each slash. With a
        // new one every .07, about four are seen together, which gives the look of blades without
        // pause.
        Lasting(
            "bladeDance",
            "blow after blow",
            [
                .. Stage(Steel),
                Part("slash-spin", .3f, 99, .07f, spin: 1200, hold: .6f, size: [.45f, .84f], turn: [0, 360]),
                Part("slash-stab", .2f, 99, .045f, area: .45f, y: -.4f, turn: [-70, 70], size: [1.3f, 2.3f], hold: .6f),
                Part(
                    "hit-metal-2 hit-metal-3",
                    .35f,
                    99,
                    .016f,
                    area: .8f,
                    drag: 4,
                    y: -.3f,
                    speed: [1.2f, 2.4f],
                    size: [1.8f, .8f],
                    along: true
                ),
            ]
        );
        // The delays are 0, .2, .4 and .6, so rays opposite each other, i and i + 4, light up
        // together. Each ray returns after .8, which is 4 * .2, so the fourth pair is followed by
        // the first at the same pace. Another number of steps needs another interval.
        Lasting(
            "mendingCircle",
            "friends in it mend",
            [
                .. Stage("#FFC53D"),
                Part("ring-magic", Stays, spin: 40, size: [.95f, .95f], alpha: [.8f, .8f], tint: "#FFC53D"),
                .. Round(
                    8,
                    .78f,
                    i => Part("level-ray", 1.2f, 99, .8f, delay: i % 4 * .2f, size: [.3f, .45f], alpha: [.9f, 0], tint: Gold)
                ),
                Part("heal-cross", 1.2f, 99, .08f, area: .85f, spread: 0, speed: [.25f, .45f], size: [1.6f, 1], hold: .7f),
                Part("spark", .9f, 99, .035f, area: .85f, spread: 0, speed: [.3f, .5f], size: [1.9f, .4f]),
            ]
        );
        // The ten flowers of the edge open one after another, .03 apart, the last at .27, and then
        // remain. Their turn has the same value at both ends, so it is fixed by the place: the
        // fourth flower, i = 3, stands at 69. Those in the middle come and go.
        Lasting(
            "bloom",
            "flowers that mend friends",
            [
                .. Stage(Pink),
                .. Round(10, .84f, i => Part("flower", Stays, delay: i * .03f, turn: [i * 23, i * 23], size: [1.9f, 1.9f], alpha: [1, 1])),
                Part("flower", 1.1f, 99, .07f, area: .7f, turn: [0, 72], size: [.4f, 1.9f], hold: .75f),
                Part("heal-cross", 1.1f, 99, .1f, area: .75f, spread: 0, speed: [.3f, .6f], size: [1.6f, 1], hold: .7f),
                Part(
                    "hit-leaf-4 hit-leaf-3",
                    1,
                    99,
                    .06f,
                    area: .8f,
                    spread: 50,
                    gravity: .5f,
                    spin: 200,
                    speed: [.4f, .8f],
                    size: [1.6f, 1]
                ),
            ]
        );
    }

    // What runs or flies. A mark of the way that it strikes lies on the ground.
    static void Ways()
    {
        // There is no Stage here, as this runs along with the legend. Negative y lifts the fire,
        // gusts and stars to the height of a body, while the dust has no y of its own.
        Effects.Add(
            "valiantCharge",
            "legend's feet",
            "a knight in full run, with the dawn at his heels",
            Goes,
            Part("hit-stone-2", .6f, 99, .025f, area: .5f, drag: 3, hold: .2f, speed: [.2f, .7f], size: [1, 2.2f], alpha: [.8f, 0]),
            Part("fire-puff", .7f, 99, .01f, area: .4f, y: -.7f, drag: 2, speed: [.1f, .6f], size: [2.6f, .5f], hold: .5f),
            Part("gust", .4f, 99, .008f, area: .5f, y: -.9f, size: [2, 3], hold: .3f, tint: Gold),
            Part("star", .8f, 99, .04f, area: .4f, y: -.9f, gravity: 3, spin: 300, speed: [.6f, 1.6f], size: [1.8f, .8f])
        );
        // Effects.Add is called directly, so the name goes into Effects.Spells in a step of its
        // own. The trail below gets no such entry.
        Effects.Spells.Add("valiantCharge");
        Effects.Add(
            "trail-moon",
            "the shot's tail",
            "the great arrow of the archer",
            Goes,
            Part("wisp-dust", .6f, 99, .008f, area: .15f, size: [6, 1.5f], hold: .3f, tint: "#BDE6FF"),
            Part("spark", .8f, 99, .006f, area: .5f, speed: [.1f, .7f], size: [2.6f, .4f])
        );
    }

    // The ground below it: dark, with rays in the spell's own colour and an edge in that of the side.
    static EffectPart[] Stage(string glow, float life = Stays)
    {
        // Ground that stays keeps full strength to its end; otherwise it fades to nothing over its
        // life. The comparison is exact, so lasting ground needs the constant Stays itself, which
        // is the default.
        float[] alpha = life == Stays ? [1, 1] : [1, 0];
        // The rays take .8 of the common strength at both ends: [.8, .8] for ground that stays,
        // [.8, 0] for ground that fades. Their size of .94 keeps them within the edge ring of size
        // 1.
        return
        [
            Part("dusk", life, size: [1, 1], alpha: alpha, hold: .7f),
            Part("rays", life, spin: 24, size: [.94f, .94f], alpha: [.8f * alpha[0], .8f * alpha[1]], hold: .6f, tint: glow),
            Part("ring-great", life, size: [1, 1], alpha: alpha, hold: .8f, tint: "side"),
        ];
    }

    /// <summary>
    /// Rings start .1 apart and live .5, so the last ends at .5 + .1 * (count - 1): .6 for two, 1.0
    /// for six. They grow to .97 and so stop short of the edge that marks the reach.
    /// </summary>
    static EffectPart[] Shocks(string tint, int count) => [Part("ring-shock", .5f, count, .1f, size: [.1f, .97f], hold: .6f, tint: tint)];

    /// <summary>
    /// Strikes leave out the interval and get 0 for it; ironRain passes .035, so that stones keep
    /// flying while the spell lasts.
    /// </summary>
    static EffectPart Debris(int count, float every = 0) =>
        Part(
            "debris-1 debris-2 debris-3",
            .9f,
            count,
            every,
            area: .7f,
            spread: 70,
            gravity: 12,
            spin: 400,
            speed: [1.6f, 2.8f],
            size: [.7f, .6f],
            hold: .8f
        );

    // Stands all round, and so shows how far the spell reaches.
    static IEnumerable<EffectPart> Round(int count, float radius, Func<int, EffectPart> make)
    {
        // Parts are made only as the list is read; the spread in the callers' lists does that at
        // once. A count of 0 gives none.
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            // The function must return a new part on each call, because the place is written into
            // it. Handing out one part again would leave them all at the last place.
            var part = make(i);
            // Replaces whatever place the part had. The height is pressed to .668, so the circle
            // lies on the ground as an ellipse: with 16 parts and radius .9, the first is at (.9,
            // 0) and the fifth at (0, .6), which is nearest the viewer as y points down.
            part.At = [cos * radius, sin * radius * .668f];
            part.Stands = true;
            yield return part;
        }
    }
}
