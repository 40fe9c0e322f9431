/*
 * Lists monsters that join when constructed and leave when they fall; the last one's leaving calls
 * whenGone, which schedules the respawn.
 */
namespace Quorvale.Battlefield;

// Monsters that spawn and fight together.
sealed class MonsterGroup(Action whenGone)
{
    readonly List<Monster> members = [];

    public IReadOnlyList<Monster> Members => members;

    public void Join(Monster monster) => members.Add(monster);

    public void Leave(Monster monster)
    {
        if (members.Remove(monster) && members.Count == 0)
            whenGone();
    }
}
