/*
 * Holds the chat's messages in one list, oldest first, which Recent returns and Add extends. Both
 * players' messages from Say and the lines that SmallTalk delivers through its callback go through
 * Add, which keeps the list within its limit.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// The social hall's chat: one channel for all players. Only the latest messages are kept, in memory.
sealed class Chat
{
    const int Remembered = 100;

    readonly World world;
    readonly List<ChatMessage> messages = [];
    readonly SmallTalk smallTalk;

    public Chat(World world)
    {
        this.world = world;
        smallTalk = new(world, (line, time) => Add(world.Players.Find(line.Who)!, line.Says, time));
    }

    public ChatMessageHistory Recent(Call call) => new() { Chat = messages };

    public SuccessResponse Say(Call call)
    {
        string message = call.Read<ChatSendData>().Message?.Trim() ?? "";
        if (message.Length is 0 or > ChatSendData.LongestMessage)
            throw new BadCall(StatusCodes.Status400BadRequest, $"A message has 1 to {ChatSendData.LongestMessage} letters");
        // The message is added before SmallTalk hears of it, so that an answer can't end up above
        // it.
        Add(call.Me, message, world.Now);
        smallTalk.Answer(message);
        return Answers.Okay;
    }

    void Add(Player player, string message, DateTimeOffset time)
    {
        messages.Add(
            new()
            {
                User = player.Key,
                Username = player.Profile.Username,
                Message = message,
                Date = time.ToText(),
            }
        );
        // One removal is enough, because each call adds one message: 101 become 100.
        if (messages.Count > Remembered)
            messages.RemoveAt(0);
    }
}
