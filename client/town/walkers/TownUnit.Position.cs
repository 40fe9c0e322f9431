using System.Text.Json;
using System.Text.Json.Serialization;

public sealed partial class TownUnit
{
    // A legend's walking state, saved between visits to the town. Times are UTC file times.
    public sealed class TownUnitPosition
    {
        const int SecondsOfAbsence = 1200;

        static readonly JsonSerializerOptions jsonOptions = new()
        {
            IncludeFields = true,
            NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        };

        public Vector3 currentPosition;

        // Null before the first choice and after the town is reloaded.
        [JsonIgnore]
        public TownMeetingPoint? goal;

        public long timeOfLastDecision,
            timeOfNextDecision,
            timeOfNextMovement;

        // Forces a new starting position.
        public bool forceRefresh;

        static long Now => Time.Utc.ToFileTimeUtc();

        public static TownUnitPosition? Read(string text)
        {
            try
            {
                return JsonSerializer.Deserialize<TownUnitPosition>(text, jsonOptions);
            }
            catch (JsonException)
            {
                return null;
            }
        }

        public string Write() => JsonSerializer.Serialize(this, jsonOptions);

        public bool NeedsRepair() => forceRefresh || !float.IsFinite(currentPosition.Length());

        // After a long absence the legend gets a new position.
        public bool ShouldRefresh() =>
            NeedsRepair() || (Now - timeOfLastDecision) / TimeSpan.TicksPerSecond > SecondsOfAbsence + Dice.Between(0, 10);

        public bool ShouldUpdateGoal() => goal == null || Now - timeOfNextDecision >= TimeSpan.TicksPerSecond;

        public bool ShouldMove() => Now - timeOfNextMovement >= TimeSpan.TicksPerSecond;

        public bool HasDecidedWithin(int seconds) => Now - timeOfLastDecision < seconds * TimeSpan.TicksPerSecond;

        public void Decided()
        {
            timeOfLastDecision = Now;
            timeOfNextDecision = Now + (long)(Dice.Between(0.1f, 5.1f) * TimeSpan.TicksPerMinute);
            Moved();
        }

        // Schedules the next small move near the goal.
        public void Moved() => timeOfNextMovement = Now + (long)(Dice.Between(3, 43) * TimeSpan.TicksPerSecond);
    }
}
