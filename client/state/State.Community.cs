/*
 * Asks the community chat's web service for its presence count and stores it in discordData.
 * Without a configured invite no request is sent, and a failed or unreadable answer leaves the
 * last count in place.
 */
using System.Text.Json;

namespace Quorvale;

// Counts the users in the community chat, which is a separate service.
public static partial class State
{
    static void UpdateDiscordData()
    {
        if (Addresses.CommunityInvite == "")
            return;
        Log.Debug("Attempt to update discord data");
        Http.Send(new(HttpMethod.Get, Addresses.CommunityChat), 30, answer => () => CountCommunity(answer));
    }

    static void CountCommunity(HttpAnswer answer)
    {
        if (answer.Status != 200)
            Log.WarnOnce($"The community chat does not answer: {answer.Status}");
        else if (ReadCount(answer.Text) is { } count)
        {
            Log.Debug($"Discord online users: {count}");
            // The stored object itself is changed, so its other fields keep their values.
            discordData.t.UsersOnline = count;
            discordData.Set(discordData.t);
        }
    }

    /// <summary>
    /// Null if the text is not JSON or has no presence_count.
    /// </summary>
    static int? ReadCount(string text)
    {
        try
        {
            return Json.Parse(text)["presence_count"] is { Exists: true } count ? (int)count.Number : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
