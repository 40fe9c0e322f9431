// The chat of a side, or of the spectators. Return opens it; it closes when it loses the focus or an empty line is sent.
public sealed class Chat : SingleComponent<Chat>
{
    public required SceneObject chatInput;
    public required TextField textInput;

    // A column that grows upwards, with the input field at the bottom.
    public static SceneObject Create(Place place, params SceneObject[] above)
    {
        var field = Controls.TextField("Write to your side", Place.Center(place.Size.X, 44));
        var chat = new Chat { chatInput = field, textInput = field.Field };
        chat.textInput.MaxLength = Match.LongestChatLine;
        chat.textInput.Submitted = chat.SendChat;
        field.Active = false;
        return new("Chat", place)
        {
            new Column { Spacing = 4, Fit = Fit.Height },
            chat,
            above,
            field,
        };
    }

    public static bool IsInChat() => instance is { chatInput.IsActive: true };

    public void ToggleChat()
    {
        if (IsInChat())
            CloseChat();
        else if (!AnswerKeys.AreAwaited)
            OpenChatInput();
    }

    public void OpenChatInput()
    {
        chatInput.Active = true;
        if (Game.IsSpectating())
            textInput.Hint = Localization.Localize("Write to spectators");
        textInput.Focus();
    }

    public void CloseChat() => chatInput.Active = false;

    protected override void Step()
    {
        if (IsInChat() && !textInput.HasFocus)
            CloseChat();
    }

    void SendChat(string line)
    {
        if (line == "")
        {
            CloseChat();
            return;
        }
        SFSManager.Send("chat", new Fields(2).Put("u", State.profile.t?.Username).Put("m", line));
        textInput.Text = "";
    }
}
