using System.Numerics;

namespace Quorvale.Battlefield;

// The third lesson: fog, stances, the jungle and the dragon.
sealed class GoblinTutorial3(Battle battle, Broadcaster broadcaster) : Lesson(battle, broadcaster)
{
    // Seconds after which the client's script has settled and can switch on the fog.
    const float FogRises = 3;

    static readonly Vector2 clearing = new(-8.6f, -6.4f);

    protected override int Tasks => 4;

    // A monster of the camp that no tower hides.
    Monster? Prey =>
        Battle
            .Units.OfType<Monster>()
            .Where(monster => monster is { IsAlive: true, IsBoss: false })
            .MinBy(monster => Vector2.Distance(monster.Place, clearing));

    Dragon? Dragon => Battle.Units.OfType<Dragon>().FirstOrDefault(dragon => dragon.IsAlive);

    protected override IEnumerable<Exercise> Teach()
    {
        KeepFoesHome();
        Board.Command("showRightHudPanel");
        Board.Command("enableFog", FogRises);
        Battle.After(FogRises, Battle.Sight.RaiseFog);
        yield return Read("Fog! It covers all that your team can't see. Somewhere in there hangs my washing.");

        yield return ChangeStance();

        yield return new() { Until = () => Prey != null };
        var prey = Prey;
        if (prey != null)
            Board.Visit(prey.Place);
        yield return new("Hunt in the woods")
        {
            Say = "Monsters live between the lanes, and their pockets are full. Click on this one and choose who shall go hunting.",
            PointAt = () => prey = prey is { IsAlive: true } ? prey : Prey,
            Until = () => Own.Legends.Exists(legend => legend.Directives.Objective?.Kind == ObjectiveKind.TargetCamp),
            Patience = 60,
        };

        Battle.Wild.BringDragon();
        Board.Visit(Battle.Map.Find("RiverDragon").Place);
        bool hasCome = false;
        yield return new("Beat the dragon")
        {
            Say = "The River Dragon naps at the lower end of the river. Click on it and send everybody. One alone is called breakfast.",
            PointAt = () => Dragon,
            Until = () => (hasCome |= Dragon != null) && Dragon is not { BeatenBy: null },
            Patience = 150,
        };

        Board.CommandOnce("doneSelectingLane"); // closes the ring of orders, so that the herald can be seen
        Board.Command("endOfTutorial"); // from here on there are tips, which would take the hand away
        SendFoesOut();
        yield return Read(
            "A beaten dragon can be slain, which makes you strong, or captured, and then it works for you. Now finish the goblins!"
        );
        yield return FreePlay("Destroy the core");
    }
}
