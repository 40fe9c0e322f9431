namespace Quorvale.Api.Model;

// What skins and emotes have in common.
public interface ILook
{
    string? Name { get; }
    string? Key { get; }
    string? Unit { get; }
    int? Cost { get; }
    bool? IsLive { get; }
    bool? IsOnlyInSeasons { get; }
    string? Rarity { get; }
}
