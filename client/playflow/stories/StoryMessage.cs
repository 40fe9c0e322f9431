// The herald's banner, on which he tells the player in a match what to do next. All times are real seconds.
public sealed partial class StoryMessage : SingleComponent<StoryMessage>
{
    sealed class MessageToShow
    {
        public string? message,
            sound,
            pointAtInterfaceTarget;

        // A longer voice line extends it.
        public float durationToShowMessageBanner;

        // The earliest time at which it shows; once it shows, the time at which it began to.
        public float timeToShowAt;

        // It cuts off the message before it, and drops those that wait ahead of it.
        public bool forceShow;
        public bool hitOkayToDismiss,
            hasCheckBox;
        public Action<bool>? checkBoxAction;
        public Func<bool>? autoCloseIf;

        // What the herald says. The banner stands at least as long, which is known once the line is synthesised.
        public SoundClip? line;
        public required Task synthesis;

        public bool IsDue => Time.Real >= timeToShowAt && synthesis.IsCompleted;
    }

    const string Showing = "isShowing";

    public required SceneObject messageBanner;
    public required TalkingText messageText;
    public required SceneObject checkbox,
        okayButton;

    // Shows and hides the banner.
    public required Animator motions;

    // The other notices below the score, which move down to make room for the banner.
    public required SceneObject news;

    public float PADDING_BETWEEN_MESSAGES = 1;

    readonly Queue<MessageToShow> messageQueue = [];
    MessageToShow? currentMessage;
    float timeUntilAbleToShowNextMessage;

    // `checkBoxAction` gets the check box's new value. The message closes as soon as `autoCloseIf` is true.
    public static void QueueMessage(
        string? message,
        string? sound,
        float duration = 3,
        float delay = 0,
        bool forceShow = true,
        bool hitOkayToDismiss = false,
        bool hasCheckBox = false,
        string? pointAtInterfaceTarget = null,
        Action<bool>? checkBoxAction = null,
        Func<bool>? autoCloseIf = null
    )
    {
        if (instance is not { } herald)
            return;
        Log.Debug($"Queue message: {message}");
        var line = sound == null ? null : HeraldVoice.Find(sound);
        herald.messageQueue.Enqueue(
            new()
            {
                message = message,
                sound = sound,
                line = line,
                synthesis = line?.PrepareSoon() ?? Task.CompletedTask,
                durationToShowMessageBanner = duration,
                timeToShowAt = Time.Real + delay,
                forceShow = forceShow,
                hitOkayToDismiss = hitOkayToDismiss,
                hasCheckBox = hasCheckBox,
                pointAtInterfaceTarget = pointAtInterfaceTarget,
                checkBoxAction = checkBoxAction,
                autoCloseIf = autoCloseIf,
            }
        );
    }

    // The height that the banner takes now, in canvas units.
    public float Room { get; private set; }

    // Drops the waiting messages. The one that is showing stays.
    public static void ClearAll()
    {
        Log.Debug("Clear story messages");
        instance?.messageQueue.Clear();
    }

    protected override void Created()
    {
        Register();
        motions.Set(Showing, false);
    }

    protected override void Step()
    {
        LetForcedMessageIn();
        if (currentMessage is { } message)
        {
            bool isOver = !message.hitOkayToDismiss && Time.Real - message.timeToShowAt > message.durationToShowMessageBanner;
            if (isOver || message.autoCloseIf?.Invoke() == true)
                CloseMessage();
        }
        else if (Time.Real >= timeUntilAbleToShowNextMessage && messageQueue.TryPeek(out var next) && next.IsDue)
            Show(messageQueue.Dequeue());
        MakeRoom();
    }

    void LetForcedMessageIn()
    {
        int ahead = 0;
        foreach (var message in messageQueue)
        {
            if (message.forceShow && message.IsDue)
            {
                StopShowingMessage();
                timeUntilAbleToShowNextMessage = Time.Real;
                for (; ahead > 0; ahead--)
                    messageQueue.Dequeue();
                return;
            }
            ahead++;
        }
    }

    void Show(MessageToShow message)
    {
        Log.Debug($"SHOW MESSAGE: {message.message}");
        if (message.sound != null)
            message.durationToShowMessageBanner = MathF.Max(message.durationToShowMessageBanner, Speak(message.sound, message.line));
        if (!string.IsNullOrEmpty(message.message))
            ShowBanner(message);
        message.timeToShowAt = Time.Real;
        currentMessage = message;
    }

    void ShowBanner(MessageToShow message)
    {
        Log.Debug($"Message has checkbox: {message.hasCheckBox}");
        checkbox.Active = message.hasCheckBox;
        okayButton.Active = message.hitOkayToDismiss;
        checkbox.FindBelow<Toggle>()?.SetQuietly(false);
        if (message.pointAtInterfaceTarget is { } target)
            PointAt(target, isPointing: true);
        motions.Set(Showing, true);
        messageText.SetupSpeech(KeyLetters.In(message.message!));
    }

    static void PointAt(string target, bool isPointing) =>
        UserInterface.instance?.AddInterfaceModification(
            target,
            UserInterface.InterfaceModification.POINT_AT,
            sustain: isPointing,
            delay: 0
        );

    public void OkayButton() => CloseMessage();

    public void CheckBoxValueChanged(bool isTicked) => currentMessage?.checkBoxAction?.Invoke(isTicked);

    void CloseMessage()
    {
        StopShowingMessage();
        timeUntilAbleToShowNextMessage = Time.Real + PADDING_BETWEEN_MESSAGES;
    }

    void StopShowingMessage()
    {
        if (currentMessage?.pointAtInterfaceTarget is { } target)
        {
            PointAt(target, isPointing: false);
            UserInterface.instance?.pointAtInterface?.Disable();
        }
        motions.Set(Showing, false);
        currentMessage = null;
        FallSilent();
    }

    // Moves the other notices below the banner, and hides the banner while the command wheel is open in the same place.
    void MakeRoom()
    {
        bool isShown = currentMessage?.message is { Length: > 0 } && CommandWheel.instance?.IsShowing() != true;
        motions.Set(Showing, isShown);
        Room = isShown ? messageBanner.Size.Y + Space.Small : 0;
        var place = news.Place!;
        if (place.Offset.Y != -Room)
            place.Offset = new(0, -Room);
    }
}
