/*
 * Leads through four orders, each an exercise that watches the legends' own state, so it doesn't
 * matter how the player gets there. The foes are kept home until the orders have been practised.
 * Code between the exercises runs when the next one is asked for, which is why the lane and the
 * tower are picked only just before they are needed.
 */
namespace Quorvale.Battlefield;

// The second lesson: to lead several legends by orders, and to read the map.
sealed class GoblinTutorial2(Battle battle, Broadcaster broadcaster) : Lesson(battle, broadcaster)
{
    // Seconds until the loading screen has gone.
    const float Arrival = 2;

    protected override int Tasks => 5;

    protected override IEnumerable<Exercise> Teach()
    {
        var legends = Own.Legends;
        var (first, last) = (legends[0], legends[^1]);
        KeepFoesHome();
        // Runs by the battle's clock while the welcome is already being read.
        Battle.After(Arrival, () => Board.Present(legends));
        yield return Read("There you are again! Today you lead a whole team. They fight by themselves, so relax.");

        yield return new("Steer a legend")
        {
            Say = "One click on a portrait shows you that legend. Another click, and you steer it yourself.",
            PointAt = () => first.Key,
            Until = () => Board.IsSteering,
        };

        Board.ShowControl("Map");
        yield return Read("I have found the map! Blue is us, red is them. Click on it to look somewhere else.");

        // Remembered so that any other lane counts as a change.
        string lane = last.Directives.Lane;
        yield return new("Change a lane")
        {
            Say = "Now click on the last portrait, then on the lane sign below, and send that legend to another lane.",
            PointAt = () => Board.IsShowingSigns ? "Lane" : last.Key,
            Until = () => last.Directives.Lane != lane || legends.Exists(legend => legend.Directives.IsGuarding),
            Meanwhile = () => Board.ShowSigns(last),
        };

        // The healthiest tower that can be harmed now. Without one, tower is null: the view stays
        // where it is, and the next exercise is over at once.
        var tower = Foes.Towers.Where(tower => tower.CanBeHarmed).MaxBy(tower => tower.Health);
        if (tower != null)
            Board.Visit(tower.Place);
        // An order against any unit will do, from any legend, and so will the fall of the tower.
        yield return new("Give a target")
        {
            Say = "You can point at trouble, too. Click on this goblin tower, then on the swords, and choose who shall go.",
            PointAt = () => tower,
            Until = () =>
                tower is not { IsAlive: true } || legends.Exists(legend => legend.Directives.Objective?.Kind == ObjectiveKind.TargetEntity),
        };

        // Either sign is enough: a recall that is running, or the order to return.
        yield return new("Call one home")
        {
            Say = "Scratched or broke? The button with the house sends a legend home. It heals there and fetches what you have bought.",
            PointAt = () => "home",
            Until = () =>
                legends.Exists(legend => legend.Recall.IsRunning || legend.Directives.Objective?.Kind == ObjectiveKind.ReturnToBase),
        };

        SendFoesOut();
        Whenever(() => Foes.HasOpenBase, "Their core is open! Send everybody to that lane, and bring snacks.");
        yield return Read("That is all a general needs. Now chase them out of the garden, and mind the cabbages!");
        yield return FreePlay("Destroy the core");
    }
}
