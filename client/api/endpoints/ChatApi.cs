/*
 * Reads the chat history and posts messages on the same path, told apart by the HTTP method.
 */
using Quorvale.Api.Client;

namespace Quorvale.Api;

// The chat of all players.
public partial class ChatApi(ApiClient? apiClient = null) : Endpoint(apiClient)
{
    public static void GetChatHistory(GetChatHistoryDelegate done, GetChatHistoryFailedDelegate? failed = null) =>
        Call<ChatMessageHistory>(GET, "/chat", done.Invoke, (failed ?? Ignore).Invoke);

    /// <summary>
    /// A null chatSendData throws ApiException before sending; failed is not called.
    /// </summary>
    public static void Send(ChatSendData? chatSendData, SendDelegate done, SendFailedDelegate? failed = null) =>
        Call<SuccessResponse>(POST, "/chat", done.Invoke, (failed ?? Ignore).Invoke, chatSendData);
}
