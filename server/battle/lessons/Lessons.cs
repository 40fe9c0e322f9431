/*
 * Turns a level's name into a new lesson, or into null if the name is null or unknown. A side 0
 * without legends gets none either, since a lesson reads Legends[0]. Constructing a lesson already
 * fortifies both cores.
 */
namespace Quorvale.Battlefield;

// The levels that teach.
static class Lessons
{
    public static Lesson? Find(string? level, Battle battle, Broadcaster broadcaster) =>
        battle.Sides[0].Legends.Count == 0
            ? null
            : level switch
            {
                "goblinTutorial1" => new GoblinTutorial1(battle, broadcaster),
                "goblinTutorial2" => new GoblinTutorial2(battle, broadcaster),
                "goblinTutorial3" => new GoblinTutorial3(battle, broadcaster),
                "goblinLevel3" => new GoblinLevel3(battle, broadcaster),
                "goblinLevel4" => new GoblinLevel4(battle, broadcaster),
                "simplifiedTutorial" => new SimplifiedTutorial(battle, broadcaster),
                _ => null,
            };
}
