using Quorvale.Api.Client;

namespace Quorvale.Api;

// Definitions of levels, in versions.
public partial class LevelApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetAllProductionLevels(
        LevelsRequestData? levelsRequestData,
        GetAllProductionLevelsDelegate done,
        GetAllProductionLevelsFailedDelegate? failed = null
    ) => Call<Dictionary<string, Level>>(POST, "/level/production", done.Invoke, (failed ?? Ignore).Invoke, levelsRequestData);

    public static void GetAllVersionedLevels(GetAllVersionedLevelsDelegate done, GetAllVersionedLevelsFailedDelegate? failed = null) =>
        Call<List<VersionedLevel>>(GET, "/level", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetLevel(string? versionedLevelId, string? levelKey, GetLevelDelegate done, GetLevelFailedDelegate? failed = null) =>
        Call<Level>(GET, $"/level/{versionedLevelId}/{levelKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void UpdateLevel(
        string? versionedLevelId,
        string? levelKey,
        LevelData? levelData,
        UpdateLevelDelegate done,
        UpdateLevelFailedDelegate? failed = null
    ) => Call<Level>(POST, $"/level/{versionedLevelId}/{levelKey}", done.Invoke, (failed ?? Ignore).Invoke, levelData);

    public static void CreateVersionedLevel(
        string? versionedLevelId,
        CreateVersionedLevelDelegate done,
        CreateVersionedLevelFailedDelegate? failed = null
    ) => Call<VersionedLevel>(POST, $"/level/{versionedLevelId}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateLevel(string? versionedLevelId, CreateLevelDelegate done, CreateLevelFailedDelegate? failed = null) =>
        Call<Level>(POST, $"/level/{versionedLevelId}/create", done.Invoke, (failed ?? Ignore).Invoke);

    public static void SetProductionLevel(
        string? versionedLevelId,
        string? levelKey,
        SetProductionLevelDelegate done,
        SetProductionLevelFailedDelegate? failed = null
    ) => Call<VersionedLevel>(POST, $"/level/{versionedLevelId}/production/{levelKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void SetTestingLevel(
        string? versionedLevelId,
        string? levelKey,
        SetTestingLevelDelegate done,
        SetTestingLevelFailedDelegate? failed = null
    ) => Call<VersionedLevel>(POST, $"/level/{versionedLevelId}/testing/{levelKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void ChangeLevelId(
        string? oldVersionedLevelId,
        string? newVersionedLevelId,
        ChangeLevelIdDelegate done,
        ChangeLevelIdFailedDelegate? failed = null
    ) => Call<Level>(POST, $"/level/{oldVersionedLevelId}/changeid/{newVersionedLevelId}", done.Invoke, (failed ?? Ignore).Invoke);
}
