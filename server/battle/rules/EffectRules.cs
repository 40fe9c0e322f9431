using System.Text.Json.Serialization;

namespace Quorvale.Battlefield;

sealed record EffectRules(int Id, string Kind)
{
    [JsonIgnore]
    public string Key { get; set; } = "";

    public bool Harms => Kind == "harms";
}

// An effect that a spell puts on somebody.
sealed record EffectUse(EffectKind Effect, float Time, float Amount);
