/*
 * Gives the REST methods typed callbacks: the partial classes here add nested delegate types to
 * the endpoint classes of the same names, so a lambda passed to a call knows the type of its
 * answer. AdminApi.Reset, for example, takes a ResetDelegate for the answer and a
 * ResetFailedDelegate for a status code and a message, and hands both on through Invoke. Nothing
 * here runs or keeps state. The answers are nullable, as ApiClient.Deserialize gives null for an
 * empty body of a record, so a handler checks for null before it reads one.
 */
namespace Quorvale.Api;

// Every API method has two delegate types named after it: one for the answer and one for failure.

public partial class ClientApi
{
    /// <summary>
    /// The ending Delegate keeps the plain name free for the call itself, since a class cannot hold
    /// a method and a nested type of the same name.
    /// </summary>
    public delegate void CheckVersionDelegate(StatusResponse? response);
    /// <summary>
    /// Has the same two parameters as the other failure types and is still a type of its own: a
    /// variable of one cannot be assigned to another, while a single method fits them all.
    /// </summary>
    public delegate void CheckVersionFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The answer is a bare list, not a record around one. ApiClient.LimitLists first cuts it to
    /// 500 items and then drops the nulls, so of 600 items with 2 nulls among the first 500, 498
    /// are left.
    /// </summary>
    public delegate void GetAllVersionsDelegate(List<ClientVersion>? response);
    public delegate void GetAllVersionsFailedDelegate(int statusCode, string message);
    public delegate void GetVersionDelegate(ClientVersion? response);
    public delegate void GetVersionFailedDelegate(int statusCode, string message);
    /// <summary>
    /// UserApi has a type of the same name and signature, so code outside both classes has to write
    /// the class in front.
    /// </summary>
    public delegate void SetVersionDelegate(StatusResponse? response);
    public delegate void SetVersionFailedDelegate(int statusCode, string message);
    /// <summary>
    /// SuccessResponse and StatusResponse are separate records, so a handler written for the answer
    /// of SetVersion does not fit here.
    /// </summary>
    public delegate void DeleteVersionDelegate(SuccessResponse? response);
    public delegate void DeleteVersionFailedDelegate(int statusCode, string message);
}

public partial class StatusApi
{
    /// <summary>
    /// ApiClient.IsOnline passes an empty lambda for this. It wants the traffic and not the
    /// content, as it judges by lastSuccessfullResponseTime.
    /// </summary>
    public delegate void GetDelegate(ServerStatusResponse? response);
    /// <summary>
    /// IsOnline names no failure handler. A silent server shows there only by the age of the last
    /// answer: at 21 seconds the game still counts as online, at 22 no longer.
    /// </summary>
    public delegate void GetFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The same record as for Get under another type, so either call can change its answer without
    /// touching the handlers of the other.
    /// </summary>
    public delegate void GetStatsDelegate(ServerStatusResponse? response);
    public delegate void GetStatsFailedDelegate(int statusCode, string message);
}

public partial class ChatApi
{
    /// <summary>
    /// The modifier behind ApiClient.answers works on nested types too, so a list of records inside
    /// this answer is also cut to its first 500 items and freed of nulls.
    /// </summary>
    public delegate void GetChatHistoryDelegate(ChatMessageHistory? response);
    public delegate void GetChatHistoryFailedDelegate(int statusCode, string message);
    /// <summary>
    /// No ChatMessageHistory comes back, so a handler cannot redraw the conversation from this
    /// answer.
    /// </summary>
    public delegate void SendDelegate(SuccessResponse? response);
    public delegate void SendFailedDelegate(int statusCode, string message);
}

public partial class LeaderboardApi
{
    /// <summary>
    /// ListProfileResponse is the answer of both leaderboards and of UsersOnline and RecentlyOnline
    /// in UserApi, so a change to that record reaches four callbacks.
    /// </summary>
    public delegate void GetEloLeaderboardDelegate(ListProfileResponse? response);
    public delegate void GetEloLeaderboardFailedDelegate(int statusCode, string message);
    public delegate void GetLeaderboardDelegate(ListProfileResponse? response);
    public delegate void GetLeaderboardFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Brings a status and no profiles, so a leaderboard already on screen stays as it was.
    /// </summary>
    public delegate void RatingDecayUpdateDelegate(StatusResponse? response);
    public delegate void RatingDecayUpdateFailedDelegate(int statusCode, string message);
}

public partial class UserApi
{
    /// <summary>
    /// LinkUser answers with the same record, so one method that takes a SignupResponse can serve
    /// both calls.
    /// </summary>
    public delegate void SignupDelegate(SignupResponse? response);
    public delegate void SignupFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Eight calls of this class answer with a Profile. A method that stores it as the player's own
    /// must be given only to those that concern the player.
    /// </summary>
    public delegate void ProfileDelegate(Profile? response);
    public delegate void ProfileFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The type does not tell whose profile this is, so the compiler will not notice when it is
    /// stored in the wrong place.
    /// </summary>
    public delegate void GetUsersProfileDelegate(Profile? response);
    public delegate void GetUsersProfileFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Five classes here have an UpdateDelegate, and the answers differ: Profile, News,
    /// StatusResponse, Skin and Emote. Outside the class the name needs its qualifier.
    /// </summary>
    public delegate void UpdateDelegate(Profile? response);
    public delegate void UpdateFailedDelegate(int statusCode, string message);
    /// <summary>
    /// A handler that feeds a StatePoller keeps RequestNumber from the time of sending and calls
    /// Set only while IsLatestRequest holds. If the request was number 4 and NoteEdit has since
    /// raised the count to 5, the answer is late and must be dropped.
    /// </summary>
    public delegate void StateBundleDelegate(UserStateBundle? response);
    public delegate void StateBundleFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Shares UsersOnlineResponse with NumberOfUsersOnline, so one method can take the answers of
    /// both.
    /// </summary>
    public delegate void OnlineHeartBeatDelegate(UsersOnlineResponse? response);
    public delegate void OnlineHeartBeatFailedDelegate(int statusCode, string message);
    public delegate void NumberOfUsersOnlineDelegate(UsersOnlineResponse? response);
    public delegate void NumberOfUsersOnlineFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Profiles, whereas the similarly named NumberOfUsersOnline answers with a
    /// UsersOnlineResponse.
    /// </summary>
    public delegate void UsersOnlineDelegate(ListProfileResponse? response);
    public delegate void UsersOnlineFailedDelegate(int statusCode, string message);
    public delegate void RecentlyOnlineDelegate(ListProfileResponse? response);
    public delegate void RecentlyOnlineFailedDelegate(int statusCode, string message);
    public delegate void CreateLinkCodeDelegate(LinkResponses? response);
    public delegate void CreateLinkCodeFailedDelegate(int statusCode, string message);
    public delegate void LinkUserDelegate(SignupResponse? response);
    public delegate void LinkUserFailedDelegate(int statusCode, string message);
    public delegate void AddDeviceDelegate(StatusResponse? response);
    public delegate void AddDeviceFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The answer is the Profile and not just a status, so the client's copy can be renewed without
    /// a second request.
    /// </summary>
    public delegate void SetZoneDelegate(Profile? response);
    public delegate void SetZoneFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Version.SyncVersionsWithUserProfile passes an empty lambda, as it has already written the
    /// chosen version into the local profile before it sends.
    /// </summary>
    public delegate void SetVersionDelegate(StatusResponse? response);
    public delegate void SetVersionFailedDelegate(int statusCode, string message);
    public delegate void SetLastNewsReadDateDelegate(StatusResponse? response);
    public delegate void SetLastNewsReadDateFailedDelegate(int statusCode, string message);
    public delegate void LeaveFeedbackDelegate(StatusResponse? response);
    public delegate void LeaveFeedbackFailedDelegate(int statusCode, string message);
    /// <summary>
    /// No Profile comes with the status, unlike AwardCoins and AwardGems, so a handler that shows
    /// the player's new state has to fetch it.
    /// </summary>
    public delegate void BuyCurrencyDelegate(StatusResponse? response);
    public delegate void BuyCurrencyFailedDelegate(int statusCode, string message);
    /// <summary>
    /// One LootBoxReward, in the singular. LootboxApi.OpenLootBoxOfType gives LootBoxRewards, which
    /// is another record.
    /// </summary>
    public delegate void RedeemChickenDelegate(LootBoxReward? response);
    public delegate void RedeemChickenFailedDelegate(int statusCode, string message);
    public delegate void AwardCoinsDelegate(Profile? response);
    public delegate void AwardCoinsFailedDelegate(int statusCode, string message);
    public delegate void AwardGemsDelegate(Profile? response);
    public delegate void AwardGemsFailedDelegate(int statusCode, string message);
    public delegate void HammerUserDelegate(Profile? response);
    public delegate void HammerUserFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Carries a Profile just as UpdateDelegate does, so a lambda meant for the one call compiles
    /// for the other as well.
    /// </summary>
    public delegate void UpdateAUserDelegate(Profile? response);
    public delegate void UpdateAUserFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Blocking gives a Block, while UnBlock gives only a status. The handler of UnBlock must
    /// therefore know by itself whom it concerns.
    /// </summary>
    public delegate void BlockUserDelegate(Block? response);
    public delegate void BlockUserFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The capital B follows the spelling of the call. The types are found by that spelling, so a
    /// change here has to be made at the call and at its users too.
    /// </summary>
    public delegate void UnBlockDelegate(StatusResponse? response);
    public delegate void UnBlockFailedDelegate(int statusCode, string message);
    /// <summary>
    /// One record for the whole set, where BlockUser gives a single Block. A handler that keeps the
    /// set adds the Block itself or asks again.
    /// </summary>
    public delegate void GetAllBlockedUsersDelegate(BlockedUsersData? response);
    public delegate void GetAllBlockedUsersFailedDelegate(int statusCode, string message);
    public delegate void GetMembersDelegate(MembersResponse? response);
    public delegate void GetMembersFailedDelegate(int statusCode, string message);
    public delegate void GetAllRecentFeedbackDelegate(FeedbackList? response);
    public delegate void GetAllRecentFeedbackFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Shares LinkResponses with CreateLinkCode but not the type, so a stored delegate of the other
    /// call fits only when passed on through its Invoke.
    /// </summary>
    public delegate void CreateLinkCodeForUserDelegate(LinkResponses? response);
    public delegate void CreateLinkCodeForUserFailedDelegate(int statusCode, string message);
}

public partial class DevApi
{
    /// <summary>
    /// The class has just this pair, so a command that should return more than a status needs a
    /// method and types of its own.
    /// </summary>
    public delegate void DevCommandDelegate(StatusResponse? response);
    public delegate void DevCommandFailedDelegate(int statusCode, string message);
}

public partial class FriendApi
{
    /// <summary>
    /// A FriendsResponse comes from here and from RemoveFriend. The calls that create, accept and
    /// deny requests give a status.
    /// </summary>
    public delegate void GetAllFriendsDelegate(FriendsResponse? response);
    public delegate void GetAllFriendsFailedDelegate(int statusCode, string message);
    public delegate void CreateFriendRequestDelegate(StatusResponse? response);
    public delegate void CreateFriendRequestFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Holds no FriendsResponse, so a list on screen shows the new friend only after another
    /// GetAllFriends.
    /// </summary>
    public delegate void AcceptFriendRequestDelegate(StatusResponse? response);
    public delegate void AcceptFriendRequestFailedDelegate(int statusCode, string message);
    public delegate void DenyFriendRequestDelegate(StatusResponse? response);
    public delegate void DenyFriendRequestFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Unlike the calls for friend requests this one brings a FriendsResponse, from which the list
    /// can be redrawn at once.
    /// </summary>
    public delegate void RemoveFriendDelegate(FriendsResponse? response);
    public delegate void RemoveFriendFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Answers to searches sent in quick succession can arrive out of order, so a handler has to
    /// make sure that the result belongs to the latest query.
    /// </summary>
    public delegate void SearchDelegate(SearchResponse? response);
    public delegate void SearchFailedDelegate(int statusCode, string message);
}

public partial class PartyApi
{
    /// <summary>
    /// Five calls of this class answer with a Party: this one, CreateParty, AcceptInvite,
    /// DeclineInvite and CreateLobby. One method can keep the client's copy up to date for all
    /// five.
    /// </summary>
    public delegate void GetPartyDelegate(Party? response);
    public delegate void GetPartyFailedDelegate(int statusCode, string message);
    public delegate void CreatePartyDelegate(Party? response);
    public delegate void CreatePartyFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Gives a PartyInviteResponse and no Party, so the method that takes the parties of the other
    /// calls does not fit.
    /// </summary>
    public delegate void InviteDelegate(PartyInviteResponse? response);
    public delegate void InviteFailedDelegate(int statusCode, string message);
    public delegate void AcceptInviteDelegate(Party? response);
    public delegate void AcceptInviteFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Declining brings a Party too, so a handler must not take the arrival of one as a sign that
    /// the player has joined.
    /// </summary>
    public delegate void DeclineInviteDelegate(Party? response);
    public delegate void DeclineInviteFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Without a Party in the answer, it is up to the handler to clear the copy that the client
    /// keeps.
    /// </summary>
    public delegate void LeavePartyDelegate(SuccessResponse? response);
    public delegate void LeavePartyFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Three classes here have a HeartBeatDelegate: the answer is a SuccessResponse in this one, a
    /// Match in MatchApi and a GameServer in GameServerApi.
    /// </summary>
    public delegate void HeartBeatDelegate(SuccessResponse? response);
    public delegate void HeartBeatFailedDelegate(int statusCode, string message);
    /// <summary>
    /// A lobby is given as a Party, so a handler cannot tell the two apart by type.
    /// </summary>
    public delegate void CreateLobbyDelegate(Party? response);
    public delegate void CreateLobbyFailedDelegate(int statusCode, string message);
    public delegate void GetLobbiesDelegate(LobbiesList? response);
    public delegate void GetLobbiesFailedDelegate(int statusCode, string message);
    /// <summary>
    /// In contrast to AcceptInvite no Party is returned, so the lobby just joined has to be fetched
    /// before it can be shown.
    /// </summary>
    public delegate void JoinLobbyDelegate(StatusResponse? response);
    public delegate void JoinLobbyFailedDelegate(int statusCode, string message);
    public delegate void ReadyLobbyDelegate(StatusResponse? response);
    public delegate void ReadyLobbyFailedDelegate(int statusCode, string message);
    public delegate void KickUserFromLobbyDelegate(StatusResponse? response);
    public delegate void KickUserFromLobbyFailedDelegate(int statusCode, string message);
    public delegate void SetUsersTeamInLobbyDelegate(StatusResponse? response);
    public delegate void SetUsersTeamInLobbyFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The Match is not part of the answer. The types that carry one are in MatchApi.
    /// </summary>
    public delegate void StartMatchLobbyDelegate(StatusResponse? response);
    public delegate void StartMatchLobbyFailedDelegate(int statusCode, string message);
}

public partial class NewsApi
{
    /// <summary>
    /// GetAllNews gives the same record, so a handler shared by both cannot see from the type which
    /// of the two sets it holds.
    /// </summary>
    public delegate void GetAllLiveNewsDelegate(AllNewsResponse? response);
    public delegate void GetAllLiveNewsFailedDelegate(int statusCode, string message);
    public delegate void GetAllNewsDelegate(AllNewsResponse? response);
    public delegate void GetAllNewsFailedDelegate(int statusCode, string message);
    /// <summary>
    /// JSON that consists of the literal null leads to a null News just like an empty body, so the
    /// handler cannot tell these cases apart.
    /// </summary>
    public delegate void GetLatestNewsForUserDelegate(News? response);
    public delegate void GetLatestNewsForUserFailedDelegate(int statusCode, string message);
    public delegate void GetSingleNewsStoryDelegate(News? response);
    public delegate void GetSingleNewsStoryFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The new story is not in this answer, whereas the CreateDelegate of SkinApi brings the Skin
    /// and that of EmoteApi the Emote.
    /// </summary>
    public delegate void CreateDelegate(SuccessResponse? response);
    public delegate void CreateFailedDelegate(int statusCode, string message);
    public delegate void UpdateDelegate(News? response);
    public delegate void UpdateFailedDelegate(int statusCode, string message);
    /// <summary>
    /// SuccessResponse here, but StatusResponse in SkinApi, EmoteApi and IapApi. A method that is
    /// to serve all four deletions needs a parameter of a common base type such as object.
    /// </summary>
    public delegate void DeleteDelegate(SuccessResponse? response);
    public delegate void DeleteFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Adding or removing an image returns no News, so a story that is open has to be loaded again
    /// to show the change.
    /// </summary>
    public delegate void AddImageDelegate(SuccessResponse? response);
    public delegate void AddImageFailedDelegate(int statusCode, string message);
    public delegate void RemoveImageDelegate(SuccessResponse? response);
    public delegate void RemoveImageFailedDelegate(int statusCode, string message);
}

public partial class AdminApi
{
    /// <summary>
    /// AdminApi.Reset passes on done.Invoke, which makes a delegate of the type that Call expects.
    /// Handing over done itself would not compile, even with equal parameters.
    /// </summary>
    public delegate void ResetDelegate(StatusResponse? response);
    /// <summary>
    /// Reset puts Ignore in place of null before it takes Invoke, since no delegate can be made
    /// from the Invoke of a null one.
    /// </summary>
    public delegate void ResetFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Three calls of LevelApi answer with a VersionedLevel as well, so a change to the record has
    /// to suit both classes.
    /// </summary>
    public delegate void GetVersionedLevelDelegate(VersionedLevel? response);
    public delegate void GetVersionedLevelFailedDelegate(int statusCode, string message);
}

public partial class AdminLoginApi
{
    /// <summary>
    /// StatusApi, SkinApi, EmoteApi and IapApi have a GetDelegate too. Within AdminLoginApi the
    /// short name means this one, as a class's own nested types are found first.
    /// </summary>
    public delegate void GetDelegate(AdminLoginResponse? response);
    public delegate void GetFailedDelegate(int statusCode, string message);
}

public partial class IptrackerApi
{
    /// <summary>
    /// Both answers of this class are records that no other callback here uses, so they can change
    /// without an effect on the other endpoints' handlers.
    /// </summary>
    public delegate void GetMostUsedIpsDelegate(MostUsedIpData? response);
    public delegate void GetMostUsedIpsFailedDelegate(int statusCode, string message);
    public delegate void GetAccountsAttachedtoUsersDelegate(UserConnectedResponse? response);
    public delegate void GetAccountsAttachedtoUsersFailedDelegate(int statusCode, string message);
}

public partial class MatchApi
{
    /// <summary>
    /// Of the 31 calls of this class 19 answer with a Match and 11 with a MatchesResponse;
    /// RedeemReward has a record of its own. A method that takes a Match thus fits 19 calls,
    /// whether or not it is meant for them.
    /// </summary>
    public delegate void StartLevelDelegate(Match? response);
    public delegate void StartLevelFailedDelegate(int statusCode, string message);
    public delegate void StartLevelWithDifficultyDelegate(Match? response);
    public delegate void StartLevelWithDifficultyFailedDelegate(int statusCode, string message);
    public delegate void CreateSinglePlayerMatchDelegate(Match? response);
    public delegate void CreateSinglePlayerMatchFailedDelegate(int statusCode, string message);
    /// <summary>
    /// A null Match still arrives as an answer and not as a failure, so a handler that waits for a
    /// match must allow for it.
    /// </summary>
    public delegate void CurrentMatchDelegate(Match? response);
    public delegate void CurrentMatchFailedDelegate(int statusCode, string message);
    public delegate void ReadyToStartMatchDelegate(Match? response);
    public delegate void ReadyToStartMatchFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Resigning returns the Match, so the handler can go on with that record and needs no further
    /// GetMatch.
    /// </summary>
    public delegate void UserSelfResignedMatchDelegate(Match? response);
    public delegate void UserSelfResignedMatchFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Neither a Match nor a Profile comes with the reward, so the client's copies of both stay as
    /// they were until they are fetched again.
    /// </summary>
    public delegate void RedeemRewardDelegate(MatchRedeemRewardData? response);
    public delegate void RedeemRewardFailedDelegate(int statusCode, string message);
    /// <summary>
    /// A list of records in a MatchesResponse passes through LimitLists, so of a history of 700
    /// matches the handler would see the first 500.
    /// </summary>
    public delegate void MatchHistoryDelegate(MatchesResponse? response);
    public delegate void MatchHistoryFailedDelegate(int statusCode, string message);
    public delegate void MatchHistoryForUserDelegate(MatchesResponse? response);
    public delegate void MatchHistoryForUserFailedDelegate(int statusCode, string message);
    public delegate void GetActiveMatchesDelegate(MatchesResponse? response);
    public delegate void GetActiveMatchesFailedDelegate(int statusCode, string message);
    public delegate void GetSpectateMatchesDelegate(MatchesResponse? response);
    public delegate void GetSpectateMatchesFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Not to be confused with GetRecentMatchesTutorialDelegate further down: the names differ by
    /// JustStarted alone and the answers have the same type.
    /// </summary>
    public delegate void GetRecentMatchesTutorialJustStartedDelegate(MatchesResponse? response);
    public delegate void GetRecentMatchesTutorialJustStartedFailedDelegate(int statusCode, string message);
    public delegate void GetMatchDelegate(Match? response);
    public delegate void GetMatchFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The type is the same as for GetMatch, so the compiler does not help code that relies on the
    /// more detailed answer. Such code checks the parts that it reads.
    /// </summary>
    public delegate void GetMatchDetailedDelegate(Match? response);
    public delegate void GetMatchDetailedFailedDelegate(int statusCode, string message);
    public delegate void JoinedMatchUserDelegate(Match? response);
    public delegate void JoinedMatchUserFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Only the suffix User sets this apart from ReadyToStartMatch. Since both carry a Match, a
    /// handler attached to the wrong call still compiles.
    /// </summary>
    public delegate void ReadyToStartMatchUserDelegate(Match? response);
    public delegate void ReadyToStartMatchUserFailedDelegate(int statusCode, string message);
    public delegate void UserResignedMatchDelegate(Match? response);
    public delegate void UserResignedMatchFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Several matches in one record, although the neighbouring calls for the stages of a match
    /// return a single one.
    /// </summary>
    public delegate void WaitingToStartDelegate(MatchesResponse? response);
    public delegate void WaitingToStartFailedDelegate(int statusCode, string message);
    /// <summary>
    /// This call, LoadMatch and StartMatch all return a Match. A handler shared by them learns the
    /// stage from the record or from a captured variable, not from the type.
    /// </summary>
    public delegate void StartedLoadingMatchDelegate(Match? response);
    public delegate void StartedLoadingMatchFailedDelegate(int statusCode, string message);
    public delegate void LoadMatchDelegate(Match? response);
    public delegate void LoadMatchFailedDelegate(int statusCode, string message);
    public delegate void StartMatchDelegate(Match? response);
    public delegate void StartMatchFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The heartbeat returns the Match, so it can also renew the client's copy, which the
    /// SuccessResponse of PartyApi.HeartBeat cannot.
    /// </summary>
    public delegate void HeartBeatDelegate(Match? response);
    public delegate void HeartBeatFailedDelegate(int statusCode, string message);
    public delegate void ReportStatisticsDelegate(Match? response);
    public delegate void ReportStatisticsFailedDelegate(int statusCode, string message);
    public delegate void EndMatchDelegate(Match? response);
    public delegate void EndMatchFailedDelegate(int statusCode, string message);
    public delegate void GetUsersCurrentMatchDelegate(Match? response);
    public delegate void GetUsersCurrentMatchFailedDelegate(int statusCode, string message);
    public delegate void StartTestMatchDelegate(Match? response);
    public delegate void StartTestMatchFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Despite the word events in its name the answer is a MatchesResponse, as for the match
    /// histories.
    /// </summary>
    public delegate void GetMatchmakingEventsDelegate(MatchesResponse? response);
    public delegate void GetMatchmakingEventsFailedDelegate(int statusCode, string message);
    /// <summary>
    /// MatchMakingApi has a GetRecentMatchesDelegate as well, but with a string. The class in front
    /// decides which is meant.
    /// </summary>
    public delegate void GetRecentMatchesDelegate(MatchesResponse? response);
    public delegate void GetRecentMatchesFailedDelegate(int statusCode, string message);
    public delegate void GetRecentMatchesCompletedDelegate(MatchesResponse? response);
    public delegate void GetRecentMatchesCompletedFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Carries an answer, not a failure: the call is named GetRecentMatchesFailedRequest. The
    /// failure type of GetRecentMatches is GetRecentMatchesFailedDelegate.
    /// </summary>
    public delegate void GetRecentMatchesFailedRequestDelegate(MatchesResponse? response);
    /// <summary>
    /// The double Failed comes from a call whose own name contains the word, followed by the usual
    /// ending.
    /// </summary>
    public delegate void GetRecentMatchesFailedRequestFailedDelegate(int statusCode, string message);
    public delegate void GetRecentMatchesTutorialDelegate(MatchesResponse? response);
    public delegate void GetRecentMatchesTutorialFailedDelegate(int statusCode, string message);
}

public partial class MatchMakingApi
{
    /// <summary>
    /// The five ways to join and LeaveMatchMakingQueue all give a SuccessResponse, so a shared
    /// handler must be told by its caller whether the player has just entered or left.
    /// </summary>
    public delegate void JoinMatchMakingQueueDelegate(SuccessResponse? response);
    public delegate void JoinMatchMakingQueueFailedDelegate(int statusCode, string message);
    public delegate void JoinMatchMakingQueueSoloDelegate(SuccessResponse? response);
    public delegate void JoinMatchMakingQueueSoloFailedDelegate(int statusCode, string message);
    public delegate void JoinMatchMakingQueueDuoDelegate(SuccessResponse? response);
    public delegate void JoinMatchMakingQueueDuoFailedDelegate(int statusCode, string message);
    public delegate void JoinMatchMakingQueueCoopDelegate(SuccessResponse? response);
    public delegate void JoinMatchMakingQueueCoopFailedDelegate(int statusCode, string message);
    public delegate void JoinMatchMakingQueueCasualDelegate(SuccessResponse? response);
    public delegate void JoinMatchMakingQueueCasualFailedDelegate(int statusCode, string message);
    public delegate void LeaveMatchMakingQueueDelegate(SuccessResponse? response);
    public delegate void LeaveMatchMakingQueueFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The only answer of this class with a MatchMakingStatus. It can arrive after the player has
    /// left the queue, so a handler first checks that the player is still waiting.
    /// </summary>
    public delegate void CheckStatusDelegate(MatchMakingStatus? response);
    public delegate void CheckStatusFailedDelegate(int statusCode, string message);
    /// <summary>
    /// ApiClient.Deserialize returns a string as it was received, so JSON keeps its quotes and
    /// braces. An empty body gives an empty string here and not null.
    /// </summary>
    public delegate void GetMatchMakingQueueDelegate(string? response);
    public delegate void GetMatchMakingQueueFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Test this text with string.IsNullOrEmpty, since a check for null alone lets an empty body
    /// through.
    /// </summary>
    public delegate void GetRecentMatchesDelegate(string? response);
    public delegate void GetRecentMatchesFailedDelegate(int statusCode, string message);
    public delegate void UpdateMatchmakingDelegate(SuccessResponse? response);
    public delegate void UpdateMatchmakingFailedDelegate(int statusCode, string message);
}

public partial class LevelApi
{
    /// <summary>
    /// Levels are looked up by key here and not by position. LimitLists acts on lists and leaves
    /// dictionaries as they are, so a value can be null.
    /// </summary>
    public delegate void GetAllProductionLevelsDelegate(Dictionary<string, Level>? response);
    public delegate void GetAllProductionLevelsFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The list itself is null for an empty body, while its entries are not null once LimitLists
    /// has run.
    /// </summary>
    public delegate void GetAllVersionedLevelsDelegate(List<VersionedLevel>? response);
    public delegate void GetAllVersionedLevelsFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Level and VersionedLevel are separate records. GetLevel, UpdateLevel, CreateLevel and
    /// ChangeLevelId give the first.
    /// </summary>
    public delegate void GetLevelDelegate(Level? response);
    public delegate void GetLevelFailedDelegate(int statusCode, string message);
    public delegate void UpdateLevelDelegate(Level? response);
    public delegate void UpdateLevelFailedDelegate(int statusCode, string message);
    public delegate void CreateVersionedLevelDelegate(VersionedLevel? response);
    public delegate void CreateVersionedLevelFailedDelegate(int statusCode, string message);
    public delegate void CreateLevelDelegate(Level? response);
    public delegate void CreateLevelFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Like CreateVersionedLevel and SetTestingLevel this gives one VersionedLevel, so a handler
    /// replaces one entry of its list and not the whole list.
    /// </summary>
    public delegate void SetProductionLevelDelegate(VersionedLevel? response);
    public delegate void SetProductionLevelFailedDelegate(int statusCode, string message);
    public delegate void SetTestingLevelDelegate(VersionedLevel? response);
    public delegate void SetTestingLevelFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The answer is one Level, so a handler that keeps levels by id has to remember the old id
    /// itself to remove that entry.
    /// </summary>
    public delegate void ChangeLevelIdDelegate(Level? response);
    public delegate void ChangeLevelIdFailedDelegate(int statusCode, string message);
}

public partial class CampaignApi
{
    /// <summary>
    /// CampaignData, the CampaignList of GetCampaigns and the Campaign of GetCampaign are three
    /// records with similar names, and a handler for one does not fit the others.
    /// </summary>
    public delegate void GetCampaignDataDelegate(CampaignData? response);
    public delegate void GetCampaignDataFailedDelegate(int statusCode, string message);
    public delegate void GetCampaignProgressDelegate(CampaignProgress? response);
    public delegate void GetCampaignProgressFailedDelegate(int statusCode, string message);
    /// <summary>
    /// With no progress in the answer, the handler has to remember which level it asked to delete.
    /// </summary>
    public delegate void DeleteUserProgressInALevelDelegate(SuccessResponse? response);
    public delegate void DeleteUserProgressInALevelFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Gives the LevelProgress of one level and not the CampaignProgress, so a handler puts it into
    /// its copy instead of replacing the whole.
    /// </summary>
    public delegate void UpdateUserProgressInALevelDelegate(LevelProgress? response);
    public delegate void UpdateUserProgressInALevelFailedDelegate(int statusCode, string message);
    public delegate void GetCampaignsDelegate(CampaignList? response);
    public delegate void GetCampaignsFailedDelegate(int statusCode, string message);
    public delegate void GetCampaignDelegate(Campaign? response);
    public delegate void GetCampaignFailedDelegate(int statusCode, string message);
    public delegate void CreateCampaignDelegate(Campaign? response);
    public delegate void CreateCampaignFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Adding, removing and moving a level all return the Campaign, so a handler can take it over
    /// instead of repeating the edit. With several edits under way, the last to arrive need not be
    /// the newest.
    /// </summary>
    public delegate void AddLevelToCampaignDelegate(Campaign? response);
    public delegate void AddLevelToCampaignFailedDelegate(int statusCode, string message);
    public delegate void RemoveLevelFromCampaignDelegate(Campaign? response);
    public delegate void RemoveLevelFromCampaignFailedDelegate(int statusCode, string message);
    public delegate void MoveOrderOfLevelInCampaignDelegate(Campaign? response);
    public delegate void MoveOrderOfLevelInCampaignFailedDelegate(int statusCode, string message);
}

public partial class TunerApi
{
    /// <summary>
    /// Version takes its default game server version from TunerResponse.Production, so a change to
    /// this record can reach more than the callbacks.
    /// </summary>
    public delegate void GetTunerDelegate(TunerResponse? response);
    public delegate void GetTunerFailedDelegate(int statusCode, string message);
    public delegate void CreateTunerDelegate(TunerResponse? response);
    public delegate void CreateTunerFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The data arrive as unparsed text. Whoever handles them parses them and deals with malformed
    /// content.
    /// </summary>
    public delegate void GetTunerDataDelegate(string? response);
    public delegate void GetTunerDataFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The plural record TunersResponse, so a handler for GetTuner or CreateTuner does not fit.
    /// </summary>
    public delegate void GetTunersDelegate(TunersResponse? response);
    public delegate void GetTunersFailedDelegate(int statusCode, string message);
    public delegate void TagTunerDelegate(SuccessResponse? response);
    public delegate void TagTunerFailedDelegate(int statusCode, string message);
}

public partial class GameServerApi
{
    public delegate void GetGameServerAdminInfoDelegate(GameServerAdminInfo? response);
    public delegate void GetGameServerAdminInfoFailedDelegate(int statusCode, string message);
    public delegate void HeartBeatDelegate(GameServer? response);
    public delegate void HeartBeatFailedDelegate(int statusCode, string message);
    /// <summary>
    /// ListGameServers gives the same GameServersResponse, so a shared handler must be told which
    /// of the two lists it receives.
    /// </summary>
    public delegate void ListAliveGameServersDelegate(GameServersResponse? response);
    public delegate void ListAliveGameServersFailedDelegate(int statusCode, string message);
    public delegate void ListGameServersDelegate(GameServersResponse? response);
    public delegate void ListGameServersFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Returns the GameServer, as HeartBeat does, so one method can renew the entry of a server
    /// after either call.
    /// </summary>
    public delegate void MarkForShutdownDelegate(GameServer? response);
    public delegate void MarkForShutdownFailedDelegate(int statusCode, string message);
    /// <summary>
    /// A SuccessResponse, while Update in this class gives a StatusResponse. Neither brings the
    /// GameServer back.
    /// </summary>
    public delegate void ReportDelegate(SuccessResponse? response);
    public delegate void ReportFailedDelegate(int statusCode, string message);
    public delegate void UpdateDelegate(StatusResponse? response);
    public delegate void UpdateFailedDelegate(int statusCode, string message);
}

public partial class ChampionApi
{
    /// <summary>
    /// Equip and Give in SkinApi and EmoteApi return a Champion too, so a method that renews the
    /// client's copy can serve those calls as well.
    /// </summary>
    public delegate void GetChampionDelegate(Champion? response);
    public delegate void GetChampionFailedDelegate(int statusCode, string message);
    public delegate void GetChampionDetailedDelegate(Champion? response);
    public delegate void GetChampionDetailedFailedDelegate(int statusCode, string message);
    /// <summary>
    /// GetUsersChampions has the same answer, so the type does not show whether the champions
    /// belong to a user.
    /// </summary>
    public delegate void GetChampionsDelegate(ChampionsResponse? response);
    public delegate void GetChampionsFailedDelegate(int statusCode, string message);
    public delegate void GetUsersChampionsDelegate(ChampionsResponse? response);
    public delegate void GetUsersChampionsFailedDelegate(int statusCode, string message);
    public delegate void UpdateChampionDelegate(Champion? response);
    public delegate void UpdateChampionFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The Champion comes back and not the spell alone, so a handler can replace its copy of the
    /// champion.
    /// </summary>
    public delegate void UpdateChampionsLegendSpellDelegate(Champion? response);
    public delegate void UpdateChampionsLegendSpellFailedDelegate(int statusCode, string message);
}

public partial class LoadoutApi
{
    /// <summary>
    /// Adding and removing a saved loadout both return a LoadoutsResponse, so a list on screen can
    /// be drawn again from the answer.
    /// </summary>
    public delegate void AddNewSavedLoadoutDelegate(LoadoutsResponse? response);
    public delegate void AddNewSavedLoadoutFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Only a SuccessResponse, whereas EditLoadout and UseLoadout return the Loadout. A handler
    /// that needs the new one fetches it.
    /// </summary>
    public delegate void CreateLoadoutDelegate(SuccessResponse? response);
    public delegate void CreateLoadoutFailedDelegate(int statusCode, string message);
    public delegate void CreateLoadoutForUserDelegate(SuccessResponse? response);
    public delegate void CreateLoadoutForUserFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The player may have edited further while this was under way. If the handler feeds a
    /// StatePoller on which NoteEdit was called, IsLatestRequest is false for the older number and
    /// the answer is left out.
    /// </summary>
    public delegate void EditLoadoutDelegate(Loadout? response);
    public delegate void EditLoadoutFailedDelegate(int statusCode, string message);
    public delegate void GetCurrentLoadoutDelegate(Loadout? response);
    public delegate void GetCurrentLoadoutFailedDelegate(int statusCode, string message);
    public delegate void GetLoadoutDelegate(Loadout? response);
    public delegate void GetLoadoutFailedDelegate(int statusCode, string message);
    public delegate void GetLoadoutsDelegate(LoadoutsResponse? response);
    public delegate void GetLoadoutsFailedDelegate(int statusCode, string message);
    public delegate void GetUsersCurrentLoadoutDelegate(Loadout? response);
    public delegate void GetUsersCurrentLoadoutFailedDelegate(int statusCode, string message);
    public delegate void GetUsersSavedLoadoutsDelegate(LoadoutsResponse? response);
    public delegate void GetUsersSavedLoadoutsFailedDelegate(int statusCode, string message);
    public delegate void RemoveSavedLoadoutDelegate(LoadoutsResponse? response);
    public delegate void RemoveSavedLoadoutFailedDelegate(int statusCode, string message);
    public delegate void UseLoadoutDelegate(Loadout? response);
    public delegate void UseLoadoutFailedDelegate(int statusCode, string message);
}

public partial class ProgressionApi
{
    /// <summary>
    /// The one answer of this class with data. The other two calls give a status, so the
    /// Progression has to be fetched again after them.
    /// </summary>
    public delegate void GetProgressionForUserDelegate(Progression? response);
    public delegate void GetProgressionForUserFailedDelegate(int statusCode, string message);
    public delegate void ReportTutorialStepFinishedDelegate(StatusResponse? response);
    public delegate void ReportTutorialStepFinishedFailedDelegate(int statusCode, string message);
    public delegate void UnlockBuildingDelegate(StatusResponse? response);
    public delegate void UnlockBuildingFailedDelegate(int statusCode, string message);
}

public partial class SkinApi
{
    /// <summary>
    /// EmoteApi and StoreApi have a BuyDelegate with the same StatusResponse. They are three types
    /// all the same, so a stored handler of one cannot be passed to another as it is.
    /// </summary>
    public delegate void BuyDelegate(StatusResponse? response);
    public delegate void BuyFailedDelegate(int statusCode, string message);
    public delegate void CreateDelegate(Skin? response);
    public delegate void CreateFailedDelegate(int statusCode, string message);
    public delegate void DeleteDelegate(StatusResponse? response);
    public delegate void DeleteFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Equip and Give return the Champion and not the Skin, so it is the copy of the champion that
    /// a handler replaces.
    /// </summary>
    public delegate void EquipDelegate(Champion? response);
    public delegate void EquipFailedDelegate(int statusCode, string message);
    public delegate void GetDelegate(Skin? response);
    public delegate void GetFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The call for administrators shares this record, so a view that takes both cannot tell them
    /// apart by type.
    /// </summary>
    public delegate void GetAllSkinsDelegate(GetAllSkinsResponse? response);
    public delegate void GetAllSkinsFailedDelegate(int statusCode, string message);
    public delegate void GetAllSkinsAdminDelegate(GetAllSkinsResponse? response);
    public delegate void GetAllSkinsAdminFailedDelegate(int statusCode, string message);
    public delegate void GiveDelegate(Champion? response);
    public delegate void GiveFailedDelegate(int statusCode, string message);
    public delegate void UpdateDelegate(Skin? response);
    public delegate void UpdateFailedDelegate(int statusCode, string message);
}

public partial class EmoteApi
{
    /// <summary>
    /// The calls of this class match those of SkinApi one for one, with Emote in place of Skin, so
    /// a handler pattern that works there can be carried over.
    /// </summary>
    public delegate void BuyDelegate(StatusResponse? response);
    public delegate void BuyFailedDelegate(int statusCode, string message);
    public delegate void CreateDelegate(Emote? response);
    public delegate void CreateFailedDelegate(int statusCode, string message);
    public delegate void DeleteDelegate(StatusResponse? response);
    public delegate void DeleteFailedDelegate(int statusCode, string message);
    public delegate void EquipDelegate(Champion? response);
    public delegate void EquipFailedDelegate(int statusCode, string message);
    public delegate void GetDelegate(Emote? response);
    public delegate void GetFailedDelegate(int statusCode, string message);
    public delegate void GetAllEmotesDelegate(GetAllEmotesResponse? response);
    public delegate void GetAllEmotesFailedDelegate(int statusCode, string message);
    public delegate void GetAllEmotesAdminDelegate(GetAllEmotesResponse? response);
    public delegate void GetAllEmotesAdminFailedDelegate(int statusCode, string message);
    public delegate void GiveDelegate(Champion? response);
    public delegate void GiveFailedDelegate(int statusCode, string message);
    public delegate void UpdateDelegate(Emote? response);
    public delegate void UpdateFailedDelegate(int statusCode, string message);
}

public partial class TrainingApi
{
    /// <summary>
    /// The status names no Training by its type, so the handler has to capture which one was
    /// cancelled.
    /// </summary>
    public delegate void CancelTrainingDelegate(StatusResponse? response);
    public delegate void CancelTrainingFailedDelegate(int statusCode, string message);
    public delegate void FinalizeTrainingDelegate(StatusResponse? response);
    public delegate void FinalizeTrainingFailedDelegate(int statusCode, string message);
    /// <summary>
    /// AllTraining is a single record and not a list of Training, so it can be null as a whole.
    /// </summary>
    public delegate void GetAllTrainingForUserDelegate(AllTraining? response);
    public delegate void GetAllTrainingForUserFailedDelegate(int statusCode, string message);
    public delegate void SendNotificationsDelegate(StatusResponse? response);
    public delegate void SendNotificationsFailedDelegate(int statusCode, string message);
    public delegate void SkipTrainingDelegate(StatusResponse? response);
    public delegate void SkipTrainingFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Starting returns the Training. Finalizing, skipping and cancelling do not, so after those a
    /// handler changes its copy by itself or calls GetAllTrainingForUser.
    /// </summary>
    public delegate void StartTrainingDelegate(Training? response);
    public delegate void StartTrainingFailedDelegate(int statusCode, string message);
    public delegate void StartTrainingWhenFullyTrainedDelegate(Training? response);
    public delegate void StartTrainingWhenFullyTrainedFailedDelegate(int statusCode, string message);
}

public partial class OfferApi
{
    /// <summary>
    /// Seven of the nine calls of this class give a status; only the two that fetch offers bring
    /// Offers. After a purchase the offers on screen are therefore as old as before.
    /// </summary>
    public delegate void BuyChampionDelegate(StatusResponse? response);
    public delegate void BuyChampionFailedDelegate(int statusCode, string message);
    public delegate void GetInititalOnboardingOfferForUserDelegate(Offers? response);
    public delegate void GetInititalOnboardingOfferForUserFailedDelegate(int statusCode, string message);
    public delegate void GetOfferForUserDelegate(Offers? response);
    public delegate void GetOfferForUserFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The variants with coins, gems and legend tokens have the same answer, so one method can
    /// handle all four ways to hire.
    /// </summary>
    public delegate void HireChampionDelegate(StatusResponse? response);
    public delegate void HireChampionFailedDelegate(int statusCode, string message);
    public delegate void HireChampionWithCoinsDelegate(StatusResponse? response);
    public delegate void HireChampionWithCoinsFailedDelegate(int statusCode, string message);
    public delegate void HireChampionWithGemsDelegate(StatusResponse? response);
    public delegate void HireChampionWithGemsFailedDelegate(int statusCode, string message);
    public delegate void HireChampionWithLegendTokensDelegate(StatusResponse? response);
    public delegate void HireChampionWithLegendTokensFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The refreshed offers are not in the answer, so the handler asks for them, for instance with
    /// GetOfferForUser.
    /// </summary>
    public delegate void RefreshOfferForUserDelegate(StatusResponse? response);
    public delegate void RefreshOfferForUserFailedDelegate(int statusCode, string message);
    public delegate void SellChampionDelegate(StatusResponse? response);
    public delegate void SellChampionFailedDelegate(int statusCode, string message);
}

public partial class LootboxApi
{
    /// <summary>
    /// The record is spelled Lootboxes, with a small b, while the calls write LootBoxes. C# tells
    /// the two spellings apart.
    /// </summary>
    public delegate void GetLootBoxesForUserDelegate(Lootboxes? response);
    public delegate void GetLootBoxesForUserFailedDelegate(int statusCode, string message);
    public delegate void GetLootBoxesForUserWithKeyDelegate(Lootboxes? response);
    public delegate void GetLootBoxesForUserWithKeyFailedDelegate(int statusCode, string message);
    public delegate void GiveLootBoxOfTypeDelegate(StatusResponse? response);
    public delegate void GiveLootBoxOfTypeFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Among the answers of this class only this one carries rewards, so a handler that shows them
    /// later has to keep the record.
    /// </summary>
    public delegate void OpenLootBoxOfTypeDelegate(LootBoxRewards? response);
    public delegate void OpenLootBoxOfTypeFailedDelegate(int statusCode, string message);
}

public partial class SeasonApi
{
    public delegate void AddRewardToALevelDelegate(SeasonReward? response);
    public delegate void AddRewardToALevelFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Claiming one reward gives the same ClaimedSeasonRewards, so both calls can share the code
    /// that shows them.
    /// </summary>
    public delegate void ClaimAllRewardsDelegate(ClaimedSeasonRewards? response);
    public delegate void ClaimAllRewardsFailedDelegate(int statusCode, string message);
    public delegate void ClaimSingleRewardDelegate(ClaimedSeasonRewards? response);
    public delegate void ClaimSingleRewardFailedDelegate(int statusCode, string message);
    public delegate void GetAllSeasonsDelegate(GetAllSeasonsResponse? response);
    public delegate void GetAllSeasonsFailedDelegate(int statusCode, string message);
    public delegate void GetCurrentSeasonDelegate(Season? response);
    public delegate void GetCurrentSeasonFailedDelegate(int statusCode, string message);
    public delegate void GetSeasonDelegate(Season? response);
    public delegate void GetSeasonFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Progress is kept apart from the Season, and claiming returns neither, so a view of the
    /// progress is fetched again after a claim.
    /// </summary>
    public delegate void GetSeasonProgressDelegate(SeasonProgress? response);
    public delegate void GetSeasonProgressFailedDelegate(int statusCode, string message);
    public delegate void RegenerateSeasonDelegate(Season? response);
    public delegate void RegenerateSeasonFailedDelegate(int statusCode, string message);
    /// <summary>
    /// Returns the SeasonReward, as AddRewardToALevel does, so the handler can replace the entry it
    /// holds.
    /// </summary>
    public delegate void RemoveRewardFromASeasonRewardDelegate(SeasonReward? response);
    public delegate void RemoveRewardFromASeasonRewardFailedDelegate(int statusCode, string message);
    /// <summary>
    /// A LootBoxReward and not the SeasonReward that adding and removing return, so a handler
    /// renews one reward inside its entry.
    /// </summary>
    public delegate void UpdateRewardDelegate(LootBoxReward? response);
    public delegate void UpdateRewardFailedDelegate(int statusCode, string message);
}

public partial class IapApi
{
    /// <summary>
    /// One call covers two cases, and the type of the answer does not tell whether the Iap is new.
    /// A handler that keeps a list looks for an existing entry before it adds one.
    /// </summary>
    public delegate void CreateOrUpdateDelegate(Iap? response);
    public delegate void CreateOrUpdateFailedDelegate(int statusCode, string message);
    public delegate void DeleteDelegate(StatusResponse? response);
    public delegate void DeleteFailedDelegate(int statusCode, string message);
    public delegate void GetDelegate(Iap? response);
    public delegate void GetFailedDelegate(int statusCode, string message);
    public delegate void GetAllIapsDelegate(GetAllIapsResponse? response);
    public delegate void GetAllIapsFailedDelegate(int statusCode, string message);
}

public partial class StoreApi
{
    /// <summary>
    /// The products come in one record, so a null answer means that there is nothing to read, not
    /// that the store has an empty list.
    /// </summary>
    public delegate void GetProductsDelegate(StoreProducts? response);
    public delegate void GetProductsFailedDelegate(int statusCode, string message);
    /// <summary>
    /// The status does not carry StoreProducts, so the handler remembers which product it asked
    /// for.
    /// </summary>
    public delegate void BuyDelegate(StatusResponse? response);
    public delegate void BuyFailedDelegate(int statusCode, string message);
}
