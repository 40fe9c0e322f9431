/*
 * Manages emotes and links them to champions through the inherited Call. Methods that take both
 * keys put the emote's first in the path, and since both are strings, the compiler will not notice
 * if they are swapped.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Emotes of legends.
public partial class EmoteApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    /// <summary>
    /// Answers with a StatusResponse, while Equip and Give return the Champion, so done gets no
    /// champion here.
    /// </summary>
    public static void Buy(string? emoteKey, string? championKey, BuyDelegate done, BuyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/emote/{emoteKey}/buy/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Takes no data and sends no body; an emote's contents go up through Update.
    /// </summary>
    public static void Create(CreateDelegate done, CreateFailedDelegate? failed = null) =>
        Call<Emote>(POST, "/emote", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Delete(string? emoteKey, DeleteDelegate done, DeleteFailedDelegate? failed = null) =>
        Call<StatusResponse>(GET, $"/emote/{emoteKey}/delete", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Equip(string? emoteKey, string? championKey, EquipDelegate done, EquipFailedDelegate? failed = null) =>
        Call<Champion>(POST, $"/emote/{emoteKey}/equip/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Get(string? emoteKey, GetDelegate done, GetFailedDelegate? failed = null) =>
        Call<Emote>(GET, $"/emote/{emoteKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAllEmotes(GetAllEmotesDelegate done, GetAllEmotesFailedDelegate? failed = null) =>
        Call<GetAllEmotesResponse>(GET, "/emote", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Shares its answer type with GetAllEmotes, so only the path decides which list comes back.
    /// </summary>
    public static void GetAllEmotesAdmin(GetAllEmotesAdminDelegate done, GetAllEmotesAdminFailedDelegate? failed = null) =>
        Call<GetAllEmotesResponse>(GET, "/emote/includenonlive", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Give(string? emoteKey, string? championKey, GiveDelegate done, GiveFailedDelegate? failed = null) =>
        Call<Champion>(POST, $"/emote/{emoteKey}/give/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// A null record throws ApiException 400 naming 'data' before the request is built, so failed
    /// never hears of it.
    /// </summary>
    public static void Update(string? emoteKey, Emote? data, UpdateDelegate done, UpdateFailedDelegate? failed = null) =>
        Call<Emote>(POST, $"/emote/{emoteKey}", done.Invoke, (failed ?? Ignore).Invoke, data);
}
