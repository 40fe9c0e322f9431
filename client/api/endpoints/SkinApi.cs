/*
 * Offers the skin catalogue, its editing, and the actions that tie a skin to a legend. Those
 * actions put the skin's key before the action and the legend's key after it. Answers reach the
 * caller through done, with types that differ: some bring the changed object, others just a
 * StatusResponse.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// Skins of legends.
public partial class SkinApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    /// <summary>
    /// Answers with a StatusResponse, while Equip and Give deliver the Champion, so after buying
    /// the legend's new state is not at hand.
    /// </summary>
    public static void Buy(string? skinKey, string? championKey, BuyDelegate done, BuyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/skin/{skinKey}/buy/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Sends no data: the caller learns the new skin from the answer and can then fill it in with
    /// Update.
    /// </summary>
    public static void Create(CreateDelegate done, CreateFailedDelegate? failed = null) =>
        Call<Skin>(POST, "/skin", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Delete(string? skinKey, DeleteDelegate done, DeleteFailedDelegate? failed = null) =>
        Call<StatusResponse>(GET, $"/skin/{skinKey}/delete", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Equip(string? skinKey, string? championKey, EquipDelegate done, EquipFailedDelegate? failed = null) =>
        Call<Champion>(POST, $"/skin/{skinKey}/equip/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// A skinKey of "includenonlive" would give the path of GetAllSkinsAdmin.
    /// </summary>
    public static void Get(string? skinKey, GetDelegate done, GetFailedDelegate? failed = null) =>
        Call<Skin>(GET, $"/skin/{skinKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAllSkins(GetAllSkinsDelegate done, GetAllSkinsFailedDelegate? failed = null) =>
        Call<GetAllSkinsResponse>(GET, "/skin", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAllSkinsAdmin(GetAllSkinsAdminDelegate done, GetAllSkinsAdminFailedDelegate? failed = null) =>
        Call<GetAllSkinsResponse>(GET, "/skin/includenonlive", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Give(string? skinKey, string? championKey, GiveDelegate done, GiveFailedDelegate? failed = null) =>
        Call<Champion>(POST, $"/skin/{skinKey}/give/{championKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Has the same path as Get, and the verb alone tells them apart. The skin to change is named
    /// by skinKey in the path, whatever data holds.
    /// </summary>
    public static void Update(string? skinKey, Skin? data, UpdateDelegate done, UpdateFailedDelegate? failed = null) =>
        Call<Skin>(POST, $"/skin/{skinKey}", done.Invoke, (failed ?? Ignore).Invoke, data);
}
