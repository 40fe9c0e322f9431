/*
 * Keeps a list of monsters and calls whenGone when Leave removes the last; leaving without being
 * listed does nothing.
 */
namespace Quorvale.Battlefield;

// Monsters that live and fight together.
sealed class Company(Action whenGone)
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
