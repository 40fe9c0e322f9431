using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// The script of a level that teaches: say, point, wait for, go on. It advances with the battle's steps, and stands still
// while the player's client is away.
abstract partial class Lesson
{
    // Seconds of pause between two exercises.
    const float Breath = 1.2f;

    // Seconds without an order after which the legend fights by itself again.
    const float DozesOff = 20;

    // Seconds for which an open core waits for a player who steers nobody.
    const float LongestWait = 45;

    readonly IEnumerator<Exercise> script;
    readonly List<(Func<bool> When, string Say, bool IsUrgent)> remarks = [];
    Exercise? exercise;
    int number;
    float breath,
        awaited;

    // The legend that the player steers during the exercises, whatever happens, and the seconds since it was lost.
    Legend? led;
    float lost;

    protected Lesson(Battle battle, Broadcaster broadcaster)
    {
        Battle = battle;
        Player = Own.Commanders[0];
        Board = new(broadcaster, Player);
        Doings = new(battle);
        script = Teach().GetEnumerator();
        Own.Core.Fortify(float.PositiveInfinity); // a lesson cannot be lost
        Foes.Core.Fortify(float.PositiveInfinity); // until the player stands before it
    }

    // Tells the player what to do, and the client what to show.
    protected Blackboard Board { get; }
    protected Doings Doings { get; }

    protected Battle Battle { get; }
    protected Commander Player { get; }
    protected Side Own => Battle.Sides[0];
    protected Side Foes => Battle.Sides[1];

    // How many tasks the player sees counted.
    protected abstract int Tasks { get; }

    protected abstract IEnumerable<Exercise> Teach();

    public void Hear(ClientView view, string command, Fields fields)
    {
        if (view.Viewer == Player)
            Doings.Hear(command, fields);
    }

    public void Step()
    {
        if (!Board.FindReader(Own.Legends[0], out bool isNew))
            return;
        if (isNew)
            exercise?.Begin(Board);
        KeepLeading();
        if (breath > 0)
            breath -= Battle.StepTime;
        else if (exercise?.Step(Board) != false)
            GoOn();
        Remark();
    }

    void Remark()
    {
        int due = remarks.FindIndex(remark => (remark.IsUrgent || Board.IsQuiet) && remark.When());
        if (due < 0)
            return;
        var (_, say, isUrgent) = remarks[due];
        if (isUrgent)
            Board.CryOut(say);
        else
            Board.Say(say);
        remarks.RemoveAt(due);
    }

    // Gives the player a legend to steer, and keeps the view on it. It is given again after a death or a visit to the shop.
    protected void Lead(Legend legend)
    {
        led = legend;
        Board.Steer(legend);
        Board.LockTo(legend);
    }

    protected void LetGo()
    {
        led = null;
        Board.LockTo(null);
    }

    void KeepLeading()
    {
        const float patience = 1.5f;
        lost = led == null || Board.IsSteering || Doings.IsShopping ? 0 : lost + Battle.StepTime;
        if (lost > patience && led!.IsAlive)
            Lead(led);
    }

    // The foes' legends wait at their core until the player has learnt enough to meet them.
    protected void KeepFoesHome()
    {
        foreach (var foe in Foes.Legends)
            foe.Directives.GoTo("nex");
    }

    protected void SendFoesOut()
    {
        foreach (var (foe, plan) in Foes.Legends.Zip(Foes.Plan.Legends))
            foe.Directives.GoTo(plan.Lane);
    }

    // Says something as soon as it fits, once.
    protected void Whenever(Func<bool> when, string say) => remarks.Add((when, say, false));

    // Cries out a warning, whatever is being said, once.
    protected void Alarm(Func<bool> when, string say) => remarks.Add((when, say, true));

    // The core falls before the player's eyes, or after a long wait for somebody who only watches.
    void AwaitPlayerAtCore()
    {
        if (Foes.HasOpenBase && !Board.IsSteering)
            awaited += Battle.StepTime;
        if (awaited > LongestWait || Board.IsPlayerAt(Foes.Core))
            Foes.Core.Fortify(0);
    }

    // Gives the player time to read.
    protected static Exercise Read(string words) =>
        new()
        {
            Say = words,
            Until = () => false,
            Patience = Blackboard.ReadingTime(words),
        };

    // The rest of the match. A player who gives no orders for a while lets go of the legend, which then fights by itself.
    protected Exercise FreePlay(string task) =>
        new(task)
        {
            Until = () => Battle.Winner != null,
            Patience = float.PositiveInfinity,
            Meanwhile = () =>
            {
                Board.ReleaseIdle(DozesOff);
                AwaitPlayerAtCore();
            },
        };

    protected T Put<T>(T unit)
        where T : Unit
    {
        Battle.Add(unit);
        return unit;
    }

    protected Dummy PutDummy(float x, float y) => Put(new Dummy(Battle, new Vector2(x, y)));

    void GoOn()
    {
        if (exercise is { IsCounted: true })
            breath = Breath;
        exercise = null;
        if (breath > 0 || !script.MoveNext())
            return;
        exercise = script.Current;
        if (exercise.IsCounted)
            exercise.Number = (++number, Tasks);
        exercise.Begin(Board);
    }
}
