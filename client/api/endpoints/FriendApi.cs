using Quorvale.Api.Client;

namespace Quorvale.Api;

// Friends and friend requests.
public partial class FriendApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetAllFriends(GetAllFriendsDelegate done, GetAllFriendsFailedDelegate? failed = null) =>
        Call<FriendsResponse>(GET, "/friend", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateFriendRequest(
        string? userKey,
        CreateFriendRequestDelegate done,
        CreateFriendRequestFailedDelegate? failed = null
    ) => Call<StatusResponse>(GET, $"/friend/request/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void AcceptFriendRequest(
        string? requestKey,
        AcceptFriendRequestDelegate done,
        AcceptFriendRequestFailedDelegate? failed = null
    ) => Call<StatusResponse>(GET, $"/friend/accept/{requestKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void DenyFriendRequest(
        string? requestKey,
        DenyFriendRequestDelegate done,
        DenyFriendRequestFailedDelegate? failed = null
    ) => Call<StatusResponse>(GET, $"/friend/deny/{requestKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void RemoveFriend(string? userKey, RemoveFriendDelegate done, RemoveFriendFailedDelegate? failed = null) =>
        Call<FriendsResponse>(GET, $"/friend/remove/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void Search(SearchParameters? searchParameters, SearchDelegate done, SearchFailedDelegate? failed = null) =>
        Call<SearchResponse>(POST, "/user/search", done.Invoke, (failed ?? Ignore).Invoke, searchParameters, withToken: false);
}
