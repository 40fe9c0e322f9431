using System.Text.Json.Serialization;

namespace Quorvale.Battlefield;

sealed record EffectRules(int Id, bool Harms)
{
    [JsonIgnore]
    public string Key { get; set; } = "";
}

// An effect that a spell puts on somebody.
sealed record EffectUse(EffectKind Effect, float Time, float Amount = 0);
