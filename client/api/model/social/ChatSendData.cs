/*
 * Carries one outgoing chat message; `LongestMessage` is for callers, as the setter checks
 * nothing.
 */
namespace Quorvale.Api.Model;

public class ChatSendData : ApiRecord
{
    public const int LongestMessage = 500;

    public string? Message { get; set; }
}
