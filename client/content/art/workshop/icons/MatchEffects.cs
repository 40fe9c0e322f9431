/*
 * Describes the battle's effects as data. `Make` runs four groups, and each hands `Add` a name,
 * words for the place and the occasion, a number and the parts that play together. A part gets one
 * or more picture names parted by spaces, its life in seconds, how many pieces it has and the
 * seconds between them. Pairs for size and alpha run from the start to the end of a life, while
 * those for speed and turn are ranges. The groups share only two constants, so one effect can be
 * changed without touching the others.
 */
using static Effects;

/// What the battle adds to the effects: shots of both sides, coins, and what spells do to the ground. Those are made for a
/// radius of 1; stretched to the real one their places, ways and flat pictures grow, while the flying pieces keep their size.
public static class MatchEffects
{
    /// <summary>
    /// `Stays` is the life of rings and ground pictures that must outlast the spell; they give the
    /// same size and alpha twice, so they neither grow nor fade. `Goes` takes the place of 0 in
    /// `Add` for effects that go on as long as something lasts, such as trails, breath and spells
    /// on the ground.
    /// </summary>
    const float Stays = 99,
        Goes = 9;

    public static void Make()
    {
        Shots();
        Units();
        Blows();
        Grounds();
    }

    static void Shots()
    {
        // Two calls for two sides give four names, for instance hit-bolt-own and hit-tower-enemy.
        // The side is also part of the picture names, so a further side needs its own pictures 1
        // to 3.
        foreach (string side in new[] { "own", "enemy" })
        {
            Add(
                $"hit-bolt-{side}",
                "target's chest",
                "shots of creeps",
                0,
                Part($"hit-{side}-2", .22f, 5, drag: 6, speed: [2.4f, 4], size: [.8f, .4f], along: true),
                Part($"hit-{side}-3", .4f, 3, gravity: 8, spin: 300, speed: [1.2f, 2.2f], size: [.7f, .4f]),
                Flash($"hit-{side}-1", .75f)
            );
            // Built like the creeps' hit but stronger: 9 and 7 pieces instead of 5 and 3, and a
            // flash of 1.4 instead of .75. Only these numbers tell the two apart, so keep them
            // well separated.
            Add(
                $"hit-tower-{side}",
                "target's chest",
                "bolts of towers",
                0,
                Part($"hit-{side}-2", .3f, 9, drag: 6, speed: [4, 7], size: [1.4f, .5f], along: true),
                Part($"hit-{side}-3", .55f, 7, gravity: 9, spin: 400, speed: [1.8f, 3.6f], size: [1.1f, .6f]),
                Flash($"hit-{side}-1", 1.4f)
            );
        }
        Add(
            "hit-light",
            "target's chest",
            "the healer's bolts",
            0,
            Part("spark", .45f, 8, drag: 3, spin: 200, speed: [1.4f, 2.8f], size: [1.1f, .3f], alpha: [1, .6f], tint: "#9DF58A"),
            Flash("hit-leaf-1")
        );
        Add(
            "hit-iron",
            "target's chest",
            "cannonballs",
            0,
            Part("smoke-2 smoke-dark", .45f, 4, drag: 4, hold: .2f, speed: [1, 2], size: [.5f, 1], alpha: [.9f, 0]),
            Part("debris-4", .5f, 5, spread: 150, gravity: 11, spin: 500, speed: [2, 3.6f], size: [.7f, .5f], alpha: [1, 1]),
            Part("hit-metal-2", .24f, 6, drag: 6, speed: [3, 5.5f], size: [1.2f, .5f], along: true),
            Flash("hit-fire-1", 1.2f)
        );
        // A piece lives .4 seconds and the next follows after .018, so about 22 are seen at a
        // time. They hardly move by themselves, and shrink from .6 to .1, which makes the old end
        // of the tail thin.
        Add("trail-spirit", "the shot's tail", "violet wisps", Goes, Part("hit-magic-5", .4f, 99, .018f, area: .05f, speed: [0, .3f], size: [.6f, .1f], alpha: [1, .6f]));
        Add("trail-wisp", "the shot's tail", "wisps", Goes, Part("wisp-dust", .4f, 99, .018f, area: .05f, speed: [0, .3f], size: [1.1f, .2f], alpha: [1, .6f]));
    }

    static void Units()
    {
        // The coins come one after another: the last of 24 starts after 23 × .012, about .28
        // seconds, and gravity pulls them down again.
        Add(
            "gold-burst",
            "fallen unit's chest",
            "the more gold, the more coins",
            0,
            Part("coin", .7f, 24, .012f, spread: 80, gravity: 11, speed: [2.6f, 4.4f], size: [.8f, .65f], alpha: [1, 0], hold: .7f),
            Part("spark", .4f, 5, drag: 3, speed: [1, 2], size: [1, .3f])
        );
        Add(
            "take-control",
            "legend's feet",
            "a player takes it in hand",
            0,
            Part("ring-dust", .45f, size: [.3f, .75f], hold: .3f),
            Part("ring-shock", .45f, size: [.2f, .9f], tint: "#FFD35C"),
            Part("spark", .7f, 10, .02f, area: .5f, spread: 20, drag: 1, speed: [1.2f, 2.2f], size: [1, .3f])
        );
        // Each part has just two pieces, so one play is a short puff: the second cross starts at
        // .12 and is gone at 1.02 seconds.
        Add(
            "fountain",
            "legend's feet",
            "as long as the own base heals it",
            0,
            Part("heal-cross", .9f, 2, .12f, area: .45f, spread: 0, y: -.4f, speed: [.9f, 1.3f], size: [.9f, .6f]),
            Part("spark", .7f, 2, .1f, area: .5f, spread: 0, y: -.3f, speed: [.7f, 1.2f], size: [.8f, .2f], tint: "#D0FFC4")
        );
        // The flash is over after .24 seconds, the last smoke starts at .78 (39 × .02) and is gone
        // at 2.68, and the scorch remains for 8. Parts with a y of -2 to -2.6 start above the
        // foot, in the body of the core; the scorch and the rings have none and lie on the ground.
        Add(
            "core-fall",
            "core's foot",
            "the end of a match",
            0,
            Part("decal-scorch", 8, size: [3.4f, 3.4f], alpha: [.8f, 0], hold: .8f),
            Part("ring-shock", .8f, size: [.5f, 6], tint: "#FFE27A"),
            Part("ring-shock", .9f, delay: .2f, size: [.5f, 5], tint: "#FFFFFF"),
            Part("smoke-dark smoke-1 smoke-2", 1.9f, 40, .02f, area: 1.9f, drag: 2, hold: .4f, y: -2, speed: [1, 2.6f], size: [1.6f, 3.6f], alpha: [.95f, 0]),
            Part("debris-1 debris-2 debris-3", 1.6f, 26, .02f, area: .9f, spread: 150, gravity: 10, spin: 360, y: -2.6f, speed: [4, 9], alpha: [1, 1]),
            Part("flame-1 flame-2 flame-3", .6f, 16, .01f, area: 1.2f, drag: 3, y: -2, speed: [2, 5], size: [2.4f, .6f], alpha: [1, .7f]),
            Part("spark", 1.4f, 30, area: .6f, drag: 1.6f, gravity: 2, y: -2.4f, speed: [4, 9], size: [2, .4f]),
            Part("hit-fire-1", .24f, size: [3, 9], hold: .7f, y: -2.2f)
        );
        // The three parts share dir 0, so one turn of the whole effect aims them together. Reach
        // comes from speed, life and drag: a fire-puff would fly 2.5 to 3.1 units in .5 seconds,
        // and drag shortens that. Change these three together. Negative gravity lifts the smoke.
        Add(
            "dragon-breath",
            "the dragon's mouth",
            "turn it to the target; speeds are for 2.2 units",
            Goes,
            Part("smoke-dark", .7f, 99, .04f, dir: 0, spread: 20, drag: 1.4f, gravity: -1.5f, hold: .3f, speed: [4.4f, 5.4f], size: [.5f, 2.2f], alpha: [.6f, 0]),
            Part("fire-puff", .5f, 99, .012f, dir: 0, spread: 14, drag: 1.2f, hold: .7f, speed: [5, 6.2f], turn: [0, 360], size: [.6f, 2.4f]),
            Part("hit-fire-4", .5f, 99, .02f, dir: 0, spread: 24, drag: 2, gravity: -2, speed: [4.6f, 7], size: [2, .8f])
        );
    }

    /// At once and over.
    static void Blows()
    {
        // The ring ends at size 1, the radius of the blow, and so shows how far it reaches. The
        // crack is wider and stays for 4 seconds, long after the rest has gone.
        Add(
            "quake",
            "the ground",
            "stomps, fists, boulders",
            0,
            Part("decal-crack", 4, size: [1.45f, 1.45f], hold: .8f),
            Part("ring-dust", .5f, size: [.35f, 1.05f], hold: .3f),
            Part("ring-shock", .35f, size: [.2f, 1], tint: "#FFF1D0"),
            Part("hit-stone-2", .7f, 9, area: .7f, drag: 3, hold: .3f, speed: [.1f, .5f], size: [.7f, 1.5f], alpha: [.9f, 0]),
            Part("debris-3 debris-4", .7f, 12, area: .7f, spread: 60, gravity: 12, spin: 400, speed: [1.2f, 2.2f], size: [.7f, .6f], alpha: [1, 0], hold: .8f)
        );
        // The slash turns 1100 × .36 = 396 degrees, a little more than once round, so it passes
        // every side. A shorter life needs a faster spin.
        Add(
            "whirl",
            "legend's feet",
            "blades all round",
            0,
            Part("slash-spin", .36f, spin: 1100, hold: .6f, size: [.75f, 1]),
            Part("hit-metal-2 hit-metal-3", .3f, 10, area: .5f, drag: 4, y: -.2f, speed: [1, 2], along: true)
        );
        // Three rings start at 0, .13 and .26 seconds and follow each other like waves; the last
        // is gone at .81.
        Add(
            "bellow",
            "legend's feet",
            "a shout that all hear",
            0,
            Part("ring-shock", .55f, 3, .13f, size: [.12f, 1], tint: "#FFB86A"),
            Part("ring-dust", .6f, size: [.3f, .9f], alpha: [.7f, 0], hold: .2f)
        );
        Add(
            "curse",
            "legend's feet",
            "spirits come out of a mask",
            0,
            Part("ring-magic", .9f, spin: 90, size: [.3f, 1], alpha: [.95f, 0], tint: "#B98CFF"),
            Part("smoke-1 smoke-2 smoke-3", .9f, 9, area: .7f, drag: 2, hold: .3f, speed: [.05f, .25f], size: [.6f, 1.4f], alpha: [.7f, 0], tint: "#C9A8FF"),
            Part("wisp-violet", .9f, 7, .04f, area: .7f, spread: 0, speed: [.35f, .6f], size: [.9f, .3f], alpha: [1, .4f])
        );
        Add(
            "bark",
            "legend's feet",
            "bark and leaves shelter friends",
            0,
            Part("ring-magic", .9f, spin: 60, size: [.4f, 1], alpha: [.9f, 0], tint: "#B6DC4F"),
            Part("leaf hit-leaf-2 hit-leaf-3", 1.1f, 16, .015f, area: .8f, spread: 40, drag: 1.5f, gravity: .8f, spin: 200, speed: [.4f, .8f], turn: [0, 360], size: [1, .7f])
        );
        // The ring runs inwards, from 1.15 to .3, to look like a closing loop. Dust and leaves
        // wait .12 and .1 seconds, so that they rise while it is being drawn in.
        Add(
            "snare",
            "the ground",
            "a loop in the grass closes",
            0,
            Part("ring-shock", .4f, size: [1.15f, .3f], hold: .8f, tint: "#E8B878"),
            Part("ring-dust", .5f, delay: .12f, size: [.5f, .7f], hold: .3f),
            Part("leaf hit-leaf-5 hit-leaf-3", .8f, 12, delay: .1f, area: .4f, spread: 90, drag: 2, gravity: 3, spin: 260, speed: [1, 2], turn: [0, 360], size: [1, .7f])
        );
        // The thorns go farthest, at most 3.6 × .35 = 1.26 before drag, so they end near the rim
        // of the radius.
        Add(
            "seed-burst",
            "where the seed lands",
            "a bomb of leaves and thorns",
            0,
            Part("ring-dust", .45f, size: [.4f, 1], hold: .3f),
            Part("ring-shock", .3f, size: [.2f, 1], tint: "#D6F58A"),
            Part("hit-leaf-1", .14f, size: [1, 3], hold: .7f),
            Part("leaf hit-leaf-2 hit-leaf-3 hit-leaf-4", .9f, 18, area: .25f, drag: 3, gravity: 2.4f, spin: 260, speed: [1.4f, 2.8f], turn: [0, 360], size: [1.2f, .8f]),
            Part("thorn", .35f, 7, drag: 3, speed: [2.4f, 3.6f], size: [.8f, .6f], along: true)
        );
    }

    /// As long as the spell works.
    static void Grounds()
    {
        // About 16 flames burn at once (.5 / .032). A longer life or a smaller gap makes the fire
        // denser, but adds pieces to draw. The area of .8 lets them start inside the ring at 1.
        Add(
            "burning-ground",
            "the ground",
            "flares, rings of fire, the dragon",
            Goes,
            Part("decal-scorch", Stays, size: [1.35f, 1.35f], alpha: [.8f, .8f]),
            Part("ring-shock", Stays, size: [1, 1], alpha: [.55f, .55f], tint: "#FF8A2B"),
            Part("smoke-dark", 1, 99, .12f, area: .7f, spread: 30, hold: .3f, y: -.2f, speed: [.3f, .5f], size: [.5f, 1.3f], alpha: [.45f, 0]),
            Part("flame-1 flame-2 flame-3", .5f, 99, .032f, area: .8f, spread: 16, y: -.1f, speed: [.15f, .45f], size: [1.05f, .35f], alpha: [1, .6f]),
            Part("hit-fire-4", .9f, 99, .06f, area: .8f, spread: 40, speed: [.4f, .9f], size: [1.2f, .4f])
        );
        Add(
            "healing-ground",
            "the ground",
            "friends in it mend",
            Goes,
            Part("ring-magic", Stays, spin: 40, size: [1, 1], alpha: [.8f, .8f], tint: "#8DF07A"),
            Part("heal-cross", .9f, 99, .1f, area: .75f, spread: 0, speed: [.25f, .45f], size: [1, .6f]),
            Part("spark", .8f, 99, .06f, area: .8f, spread: 0, speed: [.2f, .5f], size: [1, .2f], tint: "#D0FFC4")
        );
        // Flowers grow from .2 to full size, and about 12 are there at once (1.2 / .1).
        Add(
            "blooming-ground",
            "the ground",
            "flowers that mend friends and hold foes",
            Goes,
            Part("ring-light", Stays, size: [1, 1], alpha: [.6f, .6f], tint: "#B6F07A"),
            Part("ring-shock", Stays, size: [1, 1], alpha: [.4f, .4f], tint: "#FFB5E0"),
            Part("flower", 1.2f, 99, .1f, area: .75f, turn: [0, 72], size: [.2f, 1], hold: .75f),
            Part("hit-leaf-4 hit-leaf-3", 1, 99, .1f, area: .8f, spread: 50, gravity: .5f, spin: 200, speed: [.3f, .6f], turn: [0, 360])
        );
        Add(
            "swamp-ground",
            "the ground",
            "a brew that eats through boots",
            Goes,
            Part("decal-slime", Stays, size: [1.85f, 1.85f], alpha: [.95f, .95f]),
            Part("smoke-1 smoke-3", 1.1f, 99, .2f, area: .6f, spread: 30, speed: [.2f, .4f], size: [.5f, 1.2f], alpha: [.4f, 0], tint: "#B8E86A"),
            Part("slime-bubble", .6f, 99, .09f, area: .7f, size: [.2f, 1.2f], hold: .85f)
        );
        Add(
            "totem-ground",
            "the ground",
            "friends near the totem are faster",
            Goes,
            Part("ring-light", Stays, size: [1, 1], alpha: [.45f, .45f], tint: "#FFD35C"),
            Part("ring-magic", Stays, spin: 30, size: [1, 1], alpha: [.6f, .6f], tint: "#FFD35C"),
            Part("spark", .9f, 99, .07f, area: .8f, spread: 0, speed: [.3f, .6f], size: [1, .3f])
        );
        Add("thistle-ground", "the ground", "how far the plant shoots", Goes, Part("mark-range", Stays, size: [1, 1], alpha: [.5f, .5f], tint: "#C9F08A"));
        Add(
            "wisp-ground",
            "legend's feet",
            "wisps swarm out",
            Goes,
            Part("ring-light", Stays, size: [1, 1], alpha: [.4f, .4f], tint: "#3CE6C0"),
            Part("wisp", .8f, 99, .07f, area: .75f, spread: 80, drag: 1, speed: [.2f, .5f], size: [.9f, .3f], alpha: [1, .5f]),
            Part("wisp-dust", .7f, 99, .03f, area: .8f, spread: 60, speed: [.1f, .3f], size: [1.2f, .2f])
        );
        // Each slash turns 1200 × .3 = 360 degrees, once round. The next comes after .16 seconds,
        // before the last is gone, so the blades never pause.
        Add("blade-dance", "legend's feet", "blow after blow", Goes, Part("slash-spin", .3f, 99, .16f, spin: 1200, hold: .5f, size: [.7f, 1], turn: [0, 360]));
        // An arrow starts 2.5 above the ground and flies 8 × .3 = 2.4, so it vanishes just before
        // landing; dir 98 slants it a little from straight down, 90. Change height, speed and life
        // together. The stuck arrows are a part of their own, about ten at a time, and do not mark
        // where the flying ones came down.
        Add(
            "arrow-rain",
            "the ground",
            "arrows from the sky",
            Goes,
            Part("ring-shock", Stays, size: [1, 1], alpha: [.45f, .45f], tint: "#FFB5E0"),
            Part("hit-stone-2", .4f, 99, .06f, area: .75f, size: [.25f, .7f], alpha: [.7f, 0]),
            Part("arrow-stuck", 1.3f, 99, .13f, area: .75f, size: [.8f, .8f], hold: .8f),
            Part("arrow", .3f, 99, .045f, area: .75f, dir: 98, spread: 0, y: -2.5f, speed: [8, 8], alpha: [1, 1], along: true)
        );
        // A ball falls 7.8 × .28 = 2.18 from a height of 2.2, so it is gone as it reaches the
        // ground. The flashes have the same gap and area as the balls, which gives one for each
        // ball, though not at the same spot.
        Add(
            "iron-rain",
            "the ground",
            "cannonballs from the sky",
            Goes,
            Part("decal-scorch", Stays, size: [1.3f, 1.3f], alpha: [.85f, .85f]),
            Part("smoke-dark smoke-2", .8f, 99, .045f, area: .7f, drag: 3, hold: .3f, speed: [.2f, .7f], size: [.6f, 1.5f], alpha: [.9f, 0]),
            Part("debris-4", .6f, 99, .05f, area: .6f, spread: 90, gravity: 12, spin: 400, speed: [1.4f, 2.6f], size: [.7f, .5f], alpha: [1, 0], hold: .8f),
            Part("hit-fire-1", .14f, 99, .1f, area: .7f, size: [.6f, 2], hold: .7f),
            Part("cannonball", .28f, 99, .1f, area: .7f, dir: 90, spread: 0, y: -2.2f, speed: [7.8f, 7.8f], size: [.8f, .8f], alpha: [1, 1])
        );
    }
}
