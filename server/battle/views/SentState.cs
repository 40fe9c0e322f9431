using System.Numerics;

namespace Quorvale.Battlefield;

// What was last sent to one client about one unit.
sealed class SentState
{
    // The walk that the client is showing: its two ends, and the times at which it starts and stops.
    public Vector2 From { get; set; }
    public Vector2 Goal { get; set; }
    public float Since { get; set; }
    public float Until { get; set; }
    public bool IsWalking { get; set; }

    // A dash or a leap whose end the client has yet to hear of.
    public bool IsRushing { get; set; }

    public float Health { get; set; }
    public float Regeneration { get; set; }
    public float HealthAt { get; set; }

    public bool IsInSight { get; set; }

    public int Level { get; set; }
    public int Stats { get; set; }
    public float StatsAt { get; set; }
    public int Effects { get; set; }
    public int Items { get; set; }
    public Objective? Objective { get; set; }
    public bool CanWalk { get; set; }
    public int Corrections { get; set; }
    public float StunnedUntil { get; set; }
    public Unit? Target { get; set; }

    // The number of fields that `Reports.State` put into the last "u" command.
    public int Flags { get; set; }

    public Vector2 PlaceAt(float time) => time >= Until ? Goal : Vector2.Lerp(From, Goal, (time - Since) / (Until - Since));

    public float HealthNow(float time) => Health + Regeneration * (time - HealthAt);
}
