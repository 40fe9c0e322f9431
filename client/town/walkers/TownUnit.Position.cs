/*
 * Converts a legend's walking state to JSON text and back, with the same options both ways.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

public sealed partial class TownUnit
{
    // A legend's walking state, saved between visits to the town.
    public sealed class TownUnitPosition : WalkingState
    {
        /// <summary>
        /// The serializer skips public fields such as forceRefresh unless told to include them, and
        /// rejects NaN and infinities without the named literals.
        /// </summary>
        static readonly JsonSerializerOptions jsonOptions = new()
        {
            IncludeFields = true,
            NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        };

        // Forces a new starting position.
        public bool forceRefresh;

        /// <summary>
        /// Malformed text gives null instead of an exception.
        /// </summary>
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

        public override bool NeedsRepair() => forceRefresh || base.NeedsRepair();

        /// <summary>
        /// Compares ticks: 5 seconds are 50,000,000, and exactly that age no longer counts.
        /// </summary>
        public bool HasDecidedWithin(int seconds) => Now - timeOfLastDecision < seconds * TimeSpan.TicksPerSecond;
    }
}
