/*
 * Wraps the server's party and lobby requests in static methods that give Call a verb, a path, the
 * type of the answer and two callbacks. Nothing is returned to the caller: the outcome arrives
 * through done or failed, and Ignore stands in when failed is omitted. Paths with arguments are
 * built by Route, which escapes each one into a segment and records a Fault for null. The class
 * keeps no state of its own, so the current party has to be held by the caller.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// The player's party and the lobbies of custom matches.
public partial class PartyApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetParty(GetPartyDelegate done, GetPartyFailedDelegate? failed = null) =>
        Call<Party>(GET, "/party", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateParty(CreatePartyDelegate done, CreatePartyFailedDelegate? failed = null) =>
        Call<Party>(POST, "/party/create", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// With a null userKey, Route records the Fault "Missing required parameter 'userKey'", which
    /// takes its wording from the parameter's name here; renaming the parameter changes the
    /// message.
    /// </summary>
    public static void Invite(string? userKey, InviteDelegate done, InviteFailedDelegate? failed = null) =>
        Call<PartyInviteResponse>(POST, $"/party/invite/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The path names no invitation, so the caller cannot choose here which one it accepts.
    /// </summary>
    public static void AcceptInvite(AcceptInviteDelegate done, AcceptInviteFailedDelegate? failed = null) =>
        Call<Party>(POST, "/party/accept", done.Invoke, (failed ?? Ignore).Invoke);

    public static void DeclineInvite(DeclineInviteDelegate done, DeclineInviteFailedDelegate? failed = null) =>
        Call<Party>(POST, "/party/decline", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// The answer holds no Party, unlike those of AcceptInvite and DeclineInvite, so the state
    /// after leaving has to come from another call, such as GetParty.
    /// </summary>
    public static void LeaveParty(LeavePartyDelegate done, LeavePartyFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/party/leave", done.Invoke, (failed ?? Ignore).Invoke);

    public static void HeartBeat(HeartBeatDelegate done, HeartBeatFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/party/heartbeat", done.Invoke, (failed ?? Ignore).Invoke);

    public static void CreateLobby(CreateLobbyDelegate done, CreateLobbyFailedDelegate? failed = null) =>
        Call<Party>(POST, "/party/createlobby", done.Invoke, (failed ?? Ignore).Invoke);

    public static void GetLobbies(GetLobbiesDelegate done, GetLobbiesFailedDelegate? failed = null) =>
        Call<LobbiesList>(GET, "/party/lobbies", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Delivers a StatusResponse and not the joined lobby. Its Success is nullable, so compare it
    /// with true.
    /// </summary>
    public static void JoinLobby(string? lobbyKey, JoinLobbyDelegate done, JoinLobbyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/party/lobby/join/{lobbyKey}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void ReadyLobby(ReadyLobbyDelegate done, ReadyLobbyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, "/party/lobby/ready", done.Invoke, (failed ?? Ignore).Invoke);

    public static void KickUserFromLobby(string? userKey, KickUserFromLobbyDelegate done, KickUserFromLobbyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, $"/party/lobby/kick/{userKey}", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// Both arguments are strings and become segments in this order: "u1" and "2" give
    /// "/party/lobby/team/u1/2". Swapping them would still compile.
    /// </summary>
    public static void SetUsersTeamInLobby(
        string? userKey,
        string? team,
        SetUsersTeamInLobbyDelegate done,
        SetUsersTeamInLobbyFailedDelegate? failed = null
    ) => Call<StatusResponse>(POST, $"/party/lobby/team/{userKey}/{team}", done.Invoke, (failed ?? Ignore).Invoke);

    public static void StartMatchLobby(StartMatchLobbyDelegate done, StartMatchLobbyFailedDelegate? failed = null) =>
        Call<StatusResponse>(POST, "/party/lobby/start", done.Invoke, (failed ?? Ignore).Invoke);
}
