using Quorvale.Api.Client;

namespace Quorvale.Api;

// The best players.
public partial class LeaderboardApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetEloLeaderboard(GetEloLeaderboardDelegate done, GetEloLeaderboardFailedDelegate? failed = null) =>
        Call<ListProfileResponse>(GET, "/leaderboard/elo", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetLeaderboard(GetLeaderboardDelegate done, GetLeaderboardFailedDelegate? failed = null) =>
        Call<ListProfileResponse>(GET, "/leaderboard", done.Invoke, (failed ?? Ignore).Invoke);

    public static void RatingDecayUpdate(RatingDecayUpdateDelegate done, RatingDecayUpdateFailedDelegate? failed = null) =>
        Call<StatusResponse>(GET, "/leaderboard/ratingDecayUpdate", done.Invoke, (failed ?? Ignore).Invoke);
}
