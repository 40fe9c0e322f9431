/*
 * Counts each message from the session in OnExtensionResponse and passes it to ProcessCommand,
 * which looks up its handler in `commands`. The handler of "ag" calls ProcessCommand again for
 * each command in the bundle, so one message can run many handlers. A failure is wrapped in a
 * CommandException at each level on its way out.
 */
using System.Runtime.InteropServices;

// Dispatches each server command to its handler.
public sealed partial class Game
{
    // How often each command came, for developers.
    public static readonly Dictionary<string, int> cmdMap = [];

    int numMessages;
    /// <summary>
    /// Leaves out the "ag" wrapper itself: a bundle of three commands adds 3 here and 1 to
    /// `numMessages`.
    /// </summary>
    int numMessagesAfterUnWrapping;

    // Game time of the first message.
    float timeStarted;

    // Messages a second.
    float packetRate;

    void OnExtensionResponse(string command, Fields data)
    {
        lastMessageRecieved = Time.Now;
        try
        {
            StatTrack(command, data);
            ProcessCommand(command, data);
        }
        catch (Exception error)
        {
            throw new CommandException(command, error);
        }
    }

    void StatTrack(string command, Fields data)
    {
        CollectionsMarshal.GetValueRefOrAddDefault(cmdMap, command == "u" ? KindOfMove(data) : command, out _)++;
        if (timeStarted == 0)
            timeStarted = Time.Now;
        // An average since the first message, not a recent rate. For that first message the span
        // is 0, and the float division gives infinity instead of throwing.
        packetRate = ++numMessages / (Time.Now - timeStarted);
    }

    string KindOfMove(Fields data) =>
        !units.TryGetValue(data.Int("id"), out var unit) ? "u"
        : unit.isChampion ? "u:champion"
        : unit.IsMinion() ? "u:minion"
        : unit.IsTower() ? "u:tower"
        : "u:unknown";

    // Unknown commands are ignored.
    public void ProcessCommand(string command, Fields data)
    {
        if (command != "ag")
            numMessagesAfterUnWrapping++;
        // Outdated moments are dropped only after they have been counted.
        if (!commands.TryGetValue(command, out var process) || IsLongOver(command, data))
            return;
        try
        {
            process(data);
        }
        catch (Exception error)
        {
            throw new CommandException(command, error);
        }
    }

    // Runs every command of a bundle even if one fails, then throws the first failure.
    void UnWrapAggregatedCommand(Fields data)
    {
        Exception? first = null;
        var bundle = data.List("a");
        for (int i = 0; i < bundle.Count; i++)
            try
            {
                ProcessCommand(bundle.Object(i).Text("c") ?? "", bundle.Object(i).Object("d"));
            }
            catch (Exception error)
            {
                if (first != null)
                    Log.ErrorOnce(error.Message);
                first ??= error;
            }
        if (first != null)
            throw first;
    }
}
