namespace Quorvale.Api.Model;

public class Emote : ApiRecord, ILook
{
    public string? Name { get; set; }
    public string? Key { get; set; }
    public string? Description { get; set; }

    // The unit type that can play it.
    public string? Unit { get; set; }

    // In gems.
    public int? Cost { get; set; }

    // Played once, before the loop.
    public string? Animation { get; set; }

    public string? AnimationLoop { get; set; }

    // Speed of the animation; 1 if null.
    public double? TimeScale { get; set; }

    public string? Music { get; set; }
    public bool? IsLive { get; set; }
    public bool? IsOnlyInSeasons { get; set; }

    // "rare", "epic", "legendary" or null.
    public string? Rarity { get; set; }

    public static Emote? GetEmote(string name) => State.emotes.t.Emotes?.Find(emote => emote.Name == name);

    public static Emote? GetEmoteByKey(string? key) => State.emotes.t.Emotes?.Find(emote => emote.Key == key);

    // Null means the default emote, which every legend owns.
    public static bool IsOwnedByLegend(Champion legend, Emote? emote) => emote == null || legend.Emotes?.Contains(emote.Key!) == true;

    public static bool IsEquipedByLegend(Champion legend, Emote? emote) =>
        emote == null ? legend.CurrentEmote is null or "" or ILook.Default : legend.CurrentEmote == emote.Key;
}
