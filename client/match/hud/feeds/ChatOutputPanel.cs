// Shows chat messages, one at a time.
public sealed class ChatOutputPanel : Component
{
    // Real seconds per message.
    const float ShowTime = 2.5f;

    // More are old before their turn comes, so the oldest is left out: another player can write without end.
    const int MostWaiting = 10;

    static readonly Color myMessageColor = "#7FC4FF",
        opponentMessageColor = Palette.Loss;

    public required Label nameText,
        messageText;

    readonly Queue<(string Message, string Username)> messages = [];

    public static SceneObject Create(float width)
    {
        SceneObject name = Texts.Written(Place.Center(width - 28, 20), size: 15),
            words = Texts.Paragraph("", size: 15);
        words.Label.MaxLines = 8;
        var output = new SceneObject("Said", Place.Center(width, 0))
        {
            Kit.Piece("panel-hud"),
            new Group { BlocksInput = false },
            new ChatOutputPanel { nameText = name.Label, messageText = words.Label },
            new Column { Fit = Fit.Height, Padding = new(14, 8, 14, 10) },
            name,
            words,
        };
        output.Active = false;
        return output;
    }

    // The message appears at once if no other is showing.
    public void QueueMessage(string message, string username)
    {
        messages.Enqueue((message, username));
        if (messages.Count > MostWaiting)
            messages.Dequeue();
        if (!Owner.IsActive)
            ShowMessage();
    }

    void ShowMessage()
    {
        Owner.Active = messages.TryDequeue(out var next);
        if (!Owner.Active)
            return;
        bool isAlly = IsAlly(next.Username);
        nameText.Text = $"{next.Username} {Localization.Localize(isAlly ? "(Ally)" : "(Enemy)")}";
        nameText.Color = isAlly ? myMessageColor : opponentMessageColor;
        messageText.Text = next.Message;
        Run(ShowNextLater());
    }

    IEnumerable<Wait> ShowNextLater()
    {
        yield return Wait.RealSeconds(ShowTime);
        ShowMessage();
    }

    // An unknown player counts as an enemy. Only other spectators write to a spectator.
    static bool IsAlly(string username)
    {
        var side = Game.instance is { side: 1 } ? Game.teamBLoadout : Game.teamALoadout;
        return Game.IsSpectating()
            || username == State.profile.t?.Username
            || side?.Users?.Exists(key => Game.userProfiles.GetValueOrDefault(key)?.Username == username) == true;
    }
}
