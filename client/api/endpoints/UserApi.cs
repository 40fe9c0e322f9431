/*
 * Sends the requests about accounts: signing up, reading and changing profiles, presence, linking
 * devices, feedback and blocking. Each method hands Call a verb, a path and an answer type, and
 * the caller's delegates get the outcome. Signup comes first for a new player, since its answer
 * brings the token and most other calls do not switch the token off. Calls on the player's own
 * account have no user key in the path, while those on another account carry one. Several pairs
 * share a path, so changing a verb can turn one call into another.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// The player's account, followed by the administrators' calls for any account.
public partial class UserApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    /// <summary>
    /// Needs withToken: false because a new player has no token yet. SignupResponse leaves the
    /// token out of ToString, but ToJson would write it, so log the answer with the former.
    /// </summary>
    public static void Signup(SignupDelegate done, SignupFailedDelegate? failed = null) =>
        Call<SignupResponse>(POST, "/signup", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void Profile(ProfileDelegate done, ProfileFailedDelegate? failed = null) =>
        Call<Profile>(GET, "/user", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The key stands where other reads have fixed words: "state" would give the path of
    /// StateBundle and "members" that of GetMembers.
    /// </summary>
    public static void GetUsersProfile(string? userKey, GetUsersProfileDelegate done, GetUsersProfileFailedDelegate? failed = null) =>
        Call<Profile>(GET, $"/user/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Changes the caller's own account, so the path has no key. UpdateUserRequest can carry a
    /// username and nothing else; ratings need UpdateAUser.
    /// </summary>
    public static void Update(UpdateUserRequest? updateData, UpdateDelegate done, UpdateFailedDelegate? failed = null) =>
        Call<Profile>(POST, "/user", done.Invoke, (failed ?? Ignore).Invoke, updateData);

    /// <summary>
    /// Brings the matchmaking status, the current match and the party together, which spares
    /// separate requests while the player waits. Each of the three may be null.
    /// </summary>
    public static void StateBundle(StateBundleDelegate done, StateBundleFailedDelegate? failed = null) =>
        Call<UserStateBundle>(GET, "/user/state", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Shares its path and answer type with NumberOfUsersOnline, but uses POST and leaves the token
    /// on, so that the server can tell whose heartbeat it is.
    /// </summary>
    public static void OnlineHeartBeat(OnlineHeartBeatDelegate done, OnlineHeartBeatFailedDelegate? failed = null) =>
        Call<UsersOnlineResponse>(POST, "/online", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Needs no login, so the count can be shown before signing up.
    /// </summary>
    public static void NumberOfUsersOnline(NumberOfUsersOnlineDelegate done, NumberOfUsersOnlineFailedDelegate? failed = null) =>
        Call<UsersOnlineResponse>(GET, "/online", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void UsersOnline(UsersOnlineDelegate done, UsersOnlineFailedDelegate? failed = null) =>
        Call<ListProfileResponse>(GET, "/online/profiles", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void RecentlyOnline(RecentlyOnlineDelegate done, RecentlyOnlineFailedDelegate? failed = null) =>
        Call<ListProfileResponse>(GET, "/recentlyonline/profiles", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void CreateLinkCode(CreateLinkCodeDelegate done, CreateLinkCodeFailedDelegate? failed = null) =>
        Call<LinkResponses>(GET, "/user/link", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Answers with a SignupResponse, as Signup does, so done receives a token here too.
    /// </summary>
    public static void LinkUser(string? code, LinkUserDelegate done, LinkUserFailedDelegate? failed = null) =>
        Call<SignupResponse>(POST, $"/user/link/{code}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void AddDevice(string? deviceId, AddDeviceDelegate done, AddDeviceFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/user/device/{deviceId}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void SetZone(string? zone, SetZoneDelegate done, SetZoneFailedDelegate? failed = null) =>
        Call<Profile>(POST, $"/user/setzone/{zone}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The versions are not part of the path, so Route does not check them and null sets no Fault.
    /// </summary>
    public static void SetVersion(
        ClientServerVersionData? clientServerVersionData,
        SetVersionDelegate done,
        SetVersionFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, "/user/version", done.Invoke, (failed ?? Ignore).Invoke, clientServerVersionData);

    public static void SetLastNewsReadDate(SetLastNewsReadDateDelegate done, SetLastNewsReadDateFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, "/user/readnews", done.Invoke, (failed ?? Ignore).Invoke);

    public static void LeaveFeedback(Feedback? feedbackData, LeaveFeedbackDelegate done, LeaveFeedbackFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, "/user/feedback", done.Invoke, (failed ?? Ignore).Invoke, feedbackData);

    public static void BuyCurrency(string? transactionId, BuyCurrencyDelegate done, BuyCurrencyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/user/buycurrency/{transactionId}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Delivers the reward itself; the player's new totals have to be read with Profile, which also
    /// tells through CanRedeemChicken whether redeeming is possible.
    /// </summary>
    public static void RedeemChicken(RedeemChickenDelegate done, RedeemChickenFailedDelegate? failed = null) =>
        Call<LootBoxReward>(POST, "/user/redeemchicken", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// A null amount is boxed to null and sets the Fault "Missing required parameter 'coins'". Zero
    /// and negative numbers set none, so a range has to be checked by the caller.
    /// </summary>
    public static void AwardCoins(string? userKey, int? coins, AwardCoinsDelegate done, AwardCoinsFailedDelegate? failed = null) =>
        Call<Profile>(POST, $"/user/{userKey}/awardcoins/{coins}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void AwardGems(string? userKey, int? gems, AwardGemsDelegate done, AwardGemsFailedDelegate? failed = null) =>
        Call<Profile>(POST, $"/user/{userKey}/awardgems/{gems}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void HammerUser(string? userKey, HammerUserDelegate done, HammerUserFailedDelegate? failed = null) =>
        Call<Profile>(POST, $"/user/hammer/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Has the path of GetUsersProfile with POST. Its request type adds RankedPoints and Elo to the
    /// username that Update can send.
    /// </summary>
    public static void UpdateAUser(
        string? userKey,
        UpdateUserRequestAdmin? updateData,
        UpdateAUserDelegate done,
        UpdateAUserFailedDelegate? failed = null
    ) => Call<Profile>(POST, $"/user/{userKey}", done.Invoke, (failed ?? Ignore).Invoke, updateData);

    public static void BlockUser(string? userKey, BlockUserDelegate done, BlockUserFailedDelegate? failed = null) =>
        Call<Block>(POST, $"/user/block/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Takes the key of the block, not the userKey that BlockUser was given, and its path starts
    /// with "/block" instead of "/user".
    /// </summary>
    public static void UnBlock(string? blockKey, UnBlockDelegate done, UnBlockFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/block/unblock/{blockKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetAllBlockedUsers(GetAllBlockedUsersDelegate done, GetAllBlockedUsersFailedDelegate? failed = null) =>
        Call<BlockedUsersData>(GET, "/user/block", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetMembers(GetMembersDelegate done, GetMembersFailedDelegate? failed = null) =>
        Call<MembersResponse>(GET, "/user/members", done.Invoke, (failed ?? Ignore).Invoke, withToken: false);

    public static void GetAllRecentFeedback(GetAllRecentFeedbackDelegate done, GetAllRecentFeedbackFailedDelegate? failed = null) =>
        Call<FeedbackList>(GET, "/feedback", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Has the same path pattern as LinkUser, "/user/link/" and one segment, but that segment is a
    /// user's key here and a code there. GET and POST keep them apart.
    /// </summary>
    public static void CreateLinkCodeForUser(
        string? userKey,
        CreateLinkCodeForUserDelegate done,
        CreateLinkCodeForUserFailedDelegate? failed = null
    ) => Call<LinkResponses>(GET, $"/user/link/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);
}
