using Quorvale.Api.Model;

namespace Quorvale.Server;

enum LookKind
{
    Skin,
    Emote,
}

// A skin or an emote. Both are bought, won and owned in the same way.
sealed record Look(LookKind Kind, string Key, string Unit, int Cost, string Rarity, bool IsLive, bool IsOnlyInSeasons)
{
    // The key of the usual skin, and of having no emote. It stands in no table, and every legend owns it.
    public const string Default = ILook.Default;

    public static Look Of(Skin skin) =>
        new(LookKind.Skin, skin.Key!, skin.Unit!, skin.Cost!.Value, skin.Rarity!, skin.IsLive!.Value, skin.IsOnlyInSeasons!.Value);

    public static Look Of(Emote emote) =>
        new(LookKind.Emote, emote.Key!, emote.Unit!, emote.Cost!.Value, emote.Rarity!, emote.IsLive!.Value, emote.IsOnlyInSeasons!.Value);

    public bool IsForSale => IsLive && !IsOnlyInSeasons;

    public bool Fits(Champion legend) => legend.ChampionClass == Unit;

    public bool IsOwnedBy(Champion legend) => Owned(legend).Contains(Key);

    public void GiveTo(Champion legend) => Owned(legend).Add(Key);

    public LootBoxReward AsReward(Champion? legend) =>
        new()
        {
            RewardType = Kind == LookKind.Skin ? "skin" : "emote",
            SkinKey = Kind == LookKind.Skin ? Key : null,
            EmoteKey = Kind == LookKind.Emote ? Key : null,
            ChampionKey = legend?.Key,
        };

    List<string> Owned(Champion legend) => Kind == LookKind.Skin ? legend.Skins! : legend.Emotes!;
}
