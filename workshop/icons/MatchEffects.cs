/*
 * Describes the battle's effects as data and hands them to Add of the Effects class. Make is the
 * entry; it runs Shots, then Units. Each Add call gives a name, the place where the effect sits, a
 * note on its use, a number that is 0 or Goes, and the Parts and Flashes it consists of. Pairs in
 * brackets describe ranges or changes, such as alpha: [.9f, 0] for something that fades out.
 */
using static Effects;

// What the battle adds to the effects: shots of both sides, coins, and what happens to units.
static class MatchEffects
{
    /// <summary>
    /// Goes marks the effects that run on: trails, flare, petals, glints and breath. Every Part in
    /// those has 99 as its third number, while in effects with 0 that number is 40 at most. When an
    /// effect changes from one kind to the other, change both.
    /// </summary>
    const float Goes = 9;

    /// <summary>
    /// The rest of the class is private, so effects added in a new method appear only if Make calls
    /// it.
    /// </summary>
    public static void Make()
    {
        Shots();
        Units();
    }

    /// <summary>
    /// An impact has a "hit-" name, sits on the target's chest and passes 0; a trail has a "trail-"
    /// name, sits on the shot's tail and passes Goes. A new kind of shot needs one of each for both
    /// moments to be seen.
    /// </summary>
    static void Shots()
    {
        // white: the game gives them the colours of their side
        Add(
            "hit-bolt",
            "target's chest",
            "shots of creeps",
            0,
            Part("hit-side-2", .22f, 5, drag: 6, speed: [2.4f, 4], size: [.8f, .4f], along: true),
            Part("hit-side-3", .4f, 3, gravity: 8, spin: 300, speed: [1.2f, 2.2f], size: [.7f, .4f]),
            Flash("hit-side-1", .75f)
        );
        // Built like "hit-bolt" from the same three images, with higher numbers throughout: 9 and
        // 7 against 5 and 3, a flash of 1.4 against .75. This is what makes a tower's bolt look
        // heavier, so raise the two together.
        Add(
            "hit-tower",
            "target's chest",
            "bolts of towers",
            0,
            Part("hit-side-2", .3f, 9, drag: 6, speed: [4, 7], size: [1.4f, .5f], along: true),
            Part("hit-side-3", .55f, 7, gravity: 9, spin: 400, speed: [1.8f, 3.6f], size: [1.1f, .6f]),
            Flash("hit-side-1", 1.4f)
        );
        // Speeds start at 0 and the area is small, so the sparks stay about where the shot passed
        // and draw its path. A higher speed would blur the line.
        Add(
            "trail-bolt",
            "the shot's tail",
            "shots of creeps",
            Goes,
            Part("spark-side", .3f, 99, .05f, area: .05f, speed: [0, .4f], size: [.8f, .2f])
        );
        // Sparks make the line, and rings that grow from .2 to 1.1 while they fade give it width.
        // Neither Part has a tint, since it would mix with the colour of the side.
        Add(
            "trail-tower",
            "the shot's tail",
            "bolts of towers",
            Goes,
            Part("spark-side", .4f, 99, .025f, area: .1f, speed: [0, .8f], size: [1.3f, .3f]),
            Part("ring-air", .3f, 99, .09f, size: [.2f, 1.1f], alpha: [.8f, 0], hold: .1f)
        );
        // Not white like the bolts above: the tint and the leaf image fix the colour here,
        // whichever side shoots.
        Add(
            "hit-light",
            "target's chest",
            "the healer's bolts",
            0,
            Part("spark", .45f, 8, drag: 3, spin: 200, speed: [1.4f, 2.8f], size: [1.1f, .3f], alpha: [1, .6f], tint: "#9DF58A"),
            Flash("hit-leaf-1")
        );
        // The smoke fades to 0, but the debris keeps its alpha at [1, 1] and stays solid to its
        // end, as stone should. Gravity pulls the debris down; the metal sparks have drag instead
        // and stop short.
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
        Add(
            "trail-spirit",
            "the shot's tail",
            "violet wisps",
            Goes,
            Part("hit-magic-5", .4f, 99, .018f, area: .05f, speed: [0, .3f], size: [.6f, .1f], alpha: [1, .6f])
        );
        // The same numbers as "trail-spirit" but for the image and the size, 1.1 to .2 against .6
        // to .1. Tune the two side by side if they should keep the same rhythm.
        Add(
            "trail-wisp",
            "the shot's tail",
            "wisps",
            Goes,
            Part("wisp-dust", .4f, 99, .018f, area: .05f, speed: [0, .3f], size: [1.1f, .2f], alpha: [1, .6f])
        );
    }

    /// <summary>
    /// These effects sit on the ground, a unit, an item's slot or the scenery. Where the place is
    /// at the foot of something, a negative y lifts a Part up from it.
    /// </summary>
    static void Units()
    {
        // Three layers, one above the other: the flame at -.15, sparks at -.2 and smoke at -.4.
        // The smoke grows from .4 to 1.5 while its alpha falls from .7 to 0, so it thins out
        // instead of stopping at once.
        Add(
            "flare-lands",
            "the ground",
            "a signal flare burns out",
            Goes,
            Part("flare", .16f, 99, .08f, y: -.15f, size: [.9f, 1.2f], turn: [0, 360], alpha: [1, .6f]),
            Part("spark", .6f, 99, .02f, spread: 60, drag: 1, gravity: 7, y: -.2f, speed: [2.4f, 4.4f], size: [1.1f, .3f], tint: "#FFB03A"),
            Part(
                "smoke-2 smoke-3",
                1.6f,
                99,
                .12f,
                area: .1f,
                spread: 16,
                hold: .3f,
                y: -.4f,
                speed: [1, 1.6f],
                size: [.4f, 1.5f],
                alpha: [.7f, 0],
                tint: "#FFB9A0"
            )
        );
        Add(
            "landing-glow",
            "below the cannon",
            "the ground is lit by a jet",
            0,
            Part("ring-light", .8f, size: [.7f, 1.7f], hold: .3f, tint: "#FFB03A")
        );
        // Slow speeds and a high second number, 6, let the petals drift. With hold at .8 they stay
        // visible for most of the way and fade near the end.
        Add(
            "petals",
            "a blossoming tree",
            "all the time",
            Goes,
            Part(
                "hit-leaf-4",
                6,
                99,
                .9f,
                area: 1.1f,
                dir: 40,
                spread: 50,
                speed: [.4f, .7f],
                size: [.8f, .7f],
                spin: 70,
                turn: [0, 360],
                hold: .8f,
                alpha: [.95f, 0]
            )
        );
        Add(
            "glints",
            "the river",
            "all the time",
            Goes,
            Part("spark", .9f, 99, .3f, area: 1, size: [.3f, .9f], alpha: [.9f, 0], hold: .4f, tint: "#E3F9FF")
        );
        // The coins fly up in a fan and gravity brings them back. Hold keeps them clear until
        // late, although their alpha ends at 0.
        Add(
            "gold-burst",
            "fallen unit's chest",
            "the more gold, the more coins",
            0,
            Part("coin", .7f, 24, .012f, spread: 80, gravity: 11, speed: [2.6f, 4.4f], size: [.8f, .65f], alpha: [1, 0], hold: .7f),
            Part("spark", .4f, 5, drag: 3, speed: [1, 2], size: [1, .3f])
        );
        Add(
            "item-lands",
            "item's slot",
            "a bought item is in its place",
            0,
            Part("ring-light", .35f, size: [.15f, .5f], alpha: [.9f, 0], tint: "#FFE27A"),
            Part("spark", .5f, 12, spread: 180, drag: 3, speed: [.8f, 1.8f], size: [.8f, .2f])
        );
        // Both rings have .45 and so end together, the golden one further out at .9 against .75.
        // The sparks rise within a narrow spread of 20.
        Add(
            "take-control",
            "legend's feet",
            "a player takes it in hand",
            0,
            Part("ring-dust", .45f, size: [.3f, .75f], hold: .3f),
            Part("ring-shock", .45f, size: [.2f, .9f], tint: "#FFD35C"),
            Part("spark", .7f, 10, .02f, area: .5f, spread: 20, drag: 1, speed: [1.2f, 2.2f], size: [1, .3f])
        );
        // Passes 0 and not Goes, with just 2 for each Part, so that it is a light puff around the
        // legend. A spread of 0 sends crosses and sparks the same way.
        Add(
            "fountain",
            "legend's feet",
            "as long as the own base heals it",
            0,
            Part("heal-cross", .9f, 2, .12f, area: .45f, spread: 0, y: -.4f, speed: [.9f, 1.3f], size: [.9f, .6f]),
            Part("spark", .7f, 2, .1f, area: .5f, spread: 0, y: -.3f, speed: [.7f, 1.2f], size: [.8f, .2f], tint: "#D0FFC4")
        );
        // The place is the core's foot, so scorch and rings lie on the ground while smoke, debris,
        // flames, sparks and flash are lifted by 2 to 2.6. The second ring waits .2 and ends at
        // 1.1, after the first at .8. The scorch has 8 where the others have 1.9 at most, so the
        // mark outstays the blast.
        Add(
            "core-fall",
            "core's foot",
            "the end of a match",
            0,
            Part("decal-scorch", 8, size: [3.4f, 3.4f], alpha: [.8f, 0], hold: .8f),
            Part("ring-shock", .8f, size: [.5f, 6], tint: "#FFE27A"),
            Part("ring-shock", .9f, delay: .2f, size: [.5f, 5], tint: "#FFFFFF"),
            Part(
                "smoke-dark smoke-1 smoke-2",
                1.9f,
                40,
                .02f,
                area: 1.9f,
                drag: 2,
                hold: .4f,
                y: -2,
                speed: [1, 2.6f],
                size: [1.6f, 3.6f],
                alpha: [.95f, 0]
            ),
            Part(
                "debris-1 debris-2 debris-3",
                1.6f,
                26,
                .02f,
                area: .9f,
                spread: 150,
                gravity: 10,
                spin: 360,
                y: -2.6f,
                speed: [4, 9],
                alpha: [1, 1]
            ),
            Part("flame-1 flame-2 flame-3", .6f, 16, .01f, area: 1.2f, drag: 3, y: -2, speed: [2, 5], size: [2.4f, .6f], alpha: [1, .7f]),
            Part("spark", 1.4f, 30, area: .6f, drag: 1.6f, gravity: 2, y: -2.4f, speed: [4, 9], size: [2, .4f]),
            Part("hit-fire-1", .24f, size: [3, 9], hold: .7f, y: -2.2f)
        );
        // All three Parts have dir: 0 and a narrow spread, so turning the whole effect aims them
        // together; a Part with another dir would miss the target. At a distance of 6 the factor
        // is 3, and the fire's 5 to 6.2 becomes 15 to 18.6. The negative gravity of smoke and
        // flames lets them rise, against the debris elsewhere, which falls.
        Add(
            "dragon-breath",
            "the dragon's mouth",
            "turn it to the target; the game multiplies the speeds by half the distance",
            Goes,
            Part(
                "smoke-dark",
                .7f,
                99,
                .04f,
                dir: 0,
                spread: 20,
                drag: 1.4f,
                gravity: -1.5f,
                hold: .3f,
                speed: [4.4f, 5.4f],
                size: [.5f, 2.2f],
                alpha: [.6f, 0]
            ),
            Part(
                "fire-puff",
                .5f,
                99,
                .012f,
                dir: 0,
                spread: 14,
                drag: 1.2f,
                hold: .7f,
                speed: [5, 6.2f],
                turn: [0, 360],
                size: [.6f, 2.4f]
            ),
            Part("hit-fire-4", .5f, 99, .02f, dir: 0, spread: 24, drag: 2, gravity: -2, speed: [4.6f, 7], size: [2, .8f])
        );
    }
}
