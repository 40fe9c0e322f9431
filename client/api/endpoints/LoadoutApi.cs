using Quorvale.Api.Client;

namespace Quorvale.Api;

// Which legend plays in which lane.
public partial class LoadoutApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void AddNewSavedLoadout(AddNewSavedLoadoutDelegate done, AddNewSavedLoadoutFailedDelegate? failed = null) =>
        Call<LoadoutsResponse>(POST, "/user/loadouts/add", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateLoadout(Loadout? loadoutRequestData, CreateLoadoutDelegate done, CreateLoadoutFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/loadout", done.Invoke, (failed ?? Ignore).Invoke, loadoutRequestData);

    public static void CreateLoadoutForUser(
        string? userKey,
        Loadout? loadoutRequestData,
        CreateLoadoutForUserDelegate done,
        CreateLoadoutForUserFailedDelegate? failed = null
    ) => Call<SuccessResponse>(POST, $"/user/{userKey}/loadout", done.Invoke, (failed ?? Ignore).Invoke, loadoutRequestData);

    public static void EditLoadout(
        string? loadoutKey,
        Loadout? loadoutRequestData,
        EditLoadoutDelegate done,
        EditLoadoutFailedDelegate? failed = null
    ) => Call<Loadout>(POST, $"/loadout/{loadoutKey}", done.Invoke, (failed ?? Ignore).Invoke, loadoutRequestData);

    public static void GetCurrentLoadout(GetCurrentLoadoutDelegate done, GetCurrentLoadoutFailedDelegate? failed = null) =>
        Call<Loadout>(GET, "/loadout/current", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetLoadout(string? loadoutKey, GetLoadoutDelegate done, GetLoadoutFailedDelegate? failed = null) =>
        Call<Loadout>(GET, $"/loadout/{loadoutKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetLoadouts(GetLoadoutsDelegate done, GetLoadoutsFailedDelegate? failed = null) =>
        Call<LoadoutsResponse>(GET, "/loadout", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetUsersCurrentLoadout(
        string? userKey,
        GetUsersCurrentLoadoutDelegate done,
        GetUsersCurrentLoadoutFailedDelegate? failed = null
    ) => Call<Loadout>(GET, $"/user/{userKey}/loadout", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetUsersSavedLoadouts(GetUsersSavedLoadoutsDelegate done, GetUsersSavedLoadoutsFailedDelegate? failed = null) =>
        Call<LoadoutsResponse>(GET, "/user/loadouts", done.Invoke, (failed ?? Ignore).Invoke);

    public static void RemoveSavedLoadout(
        string? loadoutKey,
        RemoveSavedLoadoutDelegate done,
        RemoveSavedLoadoutFailedDelegate? failed = null
    ) => Call<LoadoutsResponse>(POST, $"/user/loadouts/remove/{loadoutKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void UseLoadout(string? loadoutKey, UseLoadoutDelegate done, UseLoadoutFailedDelegate? failed = null) =>
        Call<Loadout>(POST, $"/user/loadouts/use/{loadoutKey}", done.Invoke, (failed ?? Ignore).Invoke);
}
