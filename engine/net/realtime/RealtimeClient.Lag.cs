namespace Engine;

/// <summary>How long the server takes to answer.</summary>
public sealed partial class RealtimeClient
{
    // Milliseconds that an answer may be late before the player is told. Less is a hiccup.
    const int Patience = 500;

    // In a longer frame, as after the machine's sleep, this program stood still and not the server.
    const float LongestFrame = 0.25f;

    // In seconds; 0 measures nothing.
    float lagInterval;

    // The last ping: its number, when it was sent, the real seconds since then, and whether its answer is still to come.
    int ping;
    long pingTicks;
    float pingAge = float.PositiveInfinity;
    bool isUnanswered;

    // In milliseconds: what was raised last, and how long the last answer took.
    int lag,
        lastTrip = int.MaxValue;

    /// <summary>Raised with the round-trip time in milliseconds. While no answer comes, it grows.</summary>
    public event Action<int>? Lag;

    /// <summary>Measures the lag at the given interval in seconds.</summary>
    public void WatchLag(float interval) => lagInterval = interval;

    // Asks again at once after an answer that was longer on its way than the interval.
    void MeasureLag()
    {
        pingAge += Math.Min(Time.RealStep, LongestFrame);
        if (isUnanswered)
        {
            int age = (int)(pingAge * 1000);
            if (age >= lag + Patience)
                Lag?.Invoke(lag = age);
        }
        else if (pingAge >= lagInterval)
        {
            isUnanswered = true;
            pingAge = 0;
            pingTicks = Time.Ticks;
            SendFrame(".ping", new Fields(1).Put("id", ++ping));
        }
    }

    // A better time counts at once, a worse one only when the answer before was slow too: a single one is a hiccup.
    void TakePong(int id, long ticks)
    {
        if (!isUnanswered || id != ping)
            return;
        isUnanswered = false;
        int trip = (int)((ticks - pingTicks) / TimeSpan.TicksPerMillisecond);
        lag = trip < lag ? trip : Math.Max(lag, Math.Min(trip, lastTrip));
        lastTrip = trip;
        Lag?.Invoke(lag);
    }
}
