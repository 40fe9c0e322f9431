using Quorvale;

// Where players write to their side. Return opens it; it goes when it loses the keys, and with an empty line.
public sealed class Chat : Component
{
    // The server keeps no more of a line.
    const int LongestLine = 200;

    public static Chat? instance;

    public required SceneObject chatInput;
    public required TextField textInput;

    // A column that grows upwards, with the line to write in at its foot.
    public static SceneObject Create(Place place, params SceneObject[] above)
    {
        var field = Controls.TextField("Write to your side", Place.Center(place.Size.X, 44));
        var chat = new Chat { chatInput = field, textInput = field.Field };
        (chat.textInput.MaxLength, chat.textInput.Submitted) = (LongestLine, chat.SendChat);
        field.Active = false;
        return new("Chat", place)
        {
            new Column { Spacing = 4, Fit = Fit.Height },
            chat,
            above,
            field,
        };
    }

    protected override void Created() => instance = this;

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    public static bool IsInChat() => instance is { chatInput.IsActive: true };

    public void OpenChatInput()
    {
        chatInput.Active = true;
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
