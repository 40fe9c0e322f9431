using System.Text.Json;
using System.Text.Json.Serialization;

public sealed partial class TownUnit
{
    // Where a legend is on its walks, kept from one visit to the next. Times are UTC file times.
    public sealed class TownUnitPosition
    {
        const int SecondsOfAbsence = 1200;

        static readonly JsonSerializerOptions form = new()
        {
            IncludeFields = true,
            NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        };

        public Vector3 currentPosition;

        // None before the first choice, nor after a new start of the town.
        [JsonIgnore]
        public TownMeetingPoint? goal;

        public long timeOfLastDecision,
            timeOfNextDecision,
            timeOfNextMovement;

        // It is to be put down anew.
        public bool forceRefresh;

        static long Now => Time.Utc.ToFileTimeUtc();

        public static TownUnitPosition? Read(string text)
        {
            try
            {
                return JsonSerializer.Deserialize<TownUnitPosition>(text, form);
            }
            catch (JsonException)
            {
                return null;
            }
        }

        public string Write() => JsonSerializer.Serialize(this, form);

        public bool NeedsRepair() => forceRefresh || !float.IsFinite(currentPosition.Length());

        // Who was away for long may be anywhere by now.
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

        // In a while it looks for another spot near its goal.
        public void Moved() => timeOfNextMovement = Now + (long)(Dice.Between(3, 43) * TimeSpan.TicksPerSecond);
    }
}
