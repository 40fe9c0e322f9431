using System.Numerics;
using Quorvale.Battlefield;

namespace Quorvale.Desktop;

// How often in a match a legend seems not to know what to do: it stands about, or turns to and fro.
sealed record Hesitation(double Idling, double Dithering)
{
    const int Matches = 20;

    // A legend that does nothing for so many seconds within this distance stands about. At its base it may rest.
    const float LongestStop = 5,
        Spot = 0.5f;

    // So many turns within these seconds are dithering. A turn leads back from where a legend came.
    const int Turns = 4;
    const float TurnsWithin = 6;

    // From one look to the next a walking legend goes at least this far.
    const float Stride = 0.75f;

    sealed class Notes
    {
        public readonly Dictionary<Legend, Track> Tracks = [];
        public int Idling,
            Dithering;
    }

    sealed class Track
    {
        public readonly Queue<float> Turns = [];
        public Vector2 Place,
            Way,
            Stop;
        public float StoppedAt;
        public bool IsIdle;
    }

    public static Hesitation Measure()
    {
        var matches = SeededMatches.Play<Notes>(Matches, Look);
        return new(matches.Average(notes => notes.Idling), matches.Average(notes => notes.Dithering));
    }

    static void Look(Battle battle, Notes notes)
    {
        foreach (var legend in battle.Sides.SelectMany(side => side.Legends))
        {
            if (!notes.Tracks.TryGetValue(legend, out var track))
                notes.Tracks[legend] = track = new() { Place = legend.Place };
            notes.Idling += BeginsToIdle(legend, track) ? 1 : 0;
            notes.Dithering += Dithers(legend, track) ? 1 : 0;
            track.Place = legend.Place;
        }
    }

    static bool BeginsToIdle(Legend legend, Track track)
    {
        if (IsOccupied(legend) || Vector2.Distance(legend.Place, track.Stop) > Spot)
        {
            track.Stop = legend.Place;
            track.StoppedAt = legend.Battle.Time;
            track.IsIdle = false;
        }
        bool wasIdle = track.IsIdle;
        track.IsIdle = legend.Battle.Time - track.StoppedAt > LongestStop;
        return track.IsIdle && !wasIdle;
    }

    static bool IsOccupied(Legend legend) =>
        !legend.IsAlive
        || legend.IsAtHome
        || legend.IsBusy
        || legend.IsHelpless
        || legend.IsEmoting
        || legend.Recall.IsRunning
        || !legend.Weapon.IsReady
        || legend.Spells.Any(spell => spell.IsHeld);

    static bool Dithers(Legend legend, Track track)
    {
        var way = legend.Place - track.Place;
        if (!legend.IsAlive || legend.IsAtHome)
            track.Turns.Clear();
        else if (way.Length() > Stride)
        {
            if (Vector2.Dot(way, track.Way) < 0)
                track.Turns.Enqueue(legend.Battle.Time);
            track.Way = way;
        }
        while (track.Turns.TryPeek(out float turned) && turned < legend.Battle.Time - TurnsWithin)
            track.Turns.Dequeue();
        if (track.Turns.Count < Turns)
            return false;
        track.Turns.Clear();
        return true;
    }
}
