namespace Quorvale.Api.Model;

// What skins and emotes have in common.
public interface ILook
{
    // The key that takes a skin or an emote off.
    const string Default = "default";

    string? Name { get; }
    string? Key { get; }
    string? Unit { get; }
    int? Cost { get; }
    bool? IsLive { get; }
    bool? IsOnlyInSeasons { get; }
    string? Rarity { get; }
}
