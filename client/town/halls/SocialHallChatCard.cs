/*
 * Builds a chat row and fills it with a message. Create makes the objects with empty texts and a
 * bubble without width; Init then sets texts, colours and side, and finally the width, which
 * depends on the finished texts. The height is left to the columns, which fit their content. The
 * cards measure with one shared ruler, so WidthOf must set all it depends on before reading and
 * must not run on two threads at once.
 */
using System.Globalization;

// One message, in a bubble that is as large as its text.
sealed class SocialHallChatCard : Component
{
    const float WidestText = 450,
        TailSide = 28,
        OtherSide = 18,
        Gap = 24,
        NameSize = 14,
        MessageSize = 16;

    static readonly Color myUsernameColor = "#FFE9A3",
        defaultUsernameColor = "#6A46C2";

    // Measures what a bubble has to hold.
    static readonly TextBlock ruler = new();

    public required SceneObject bubble;
    public required Column margins;
    public required Image backing;
    public required Label usernameText,
        messageText,
        dateText;

    public static SceneObject Create()
    {
        var username = Texts.Written(Place.Center(0, 20), size: NameSize).Wide();
        var date = Texts.Caption("", Place.Center(0, 20));
        date.Label.Fit = Fit.Width;
        var message = Texts.Paragraph("", size: MessageSize);
        var backing = Kit.Piece("bubble");
        backing.CornerScale = 1;
        var margins = new Column { Spacing = Space.Tiny, Fit = Fit.Height };
        var bubble = new SceneObject("Bubble", Place.Center(0, 0))
        {
            backing,
            margins,
            Stacks.Row("Head", Place.Center(0, 20), Gap, username, date).Wide(),
            message,
        };
        return new SceneObject("Message", Place.Center(0, 0))
        {
            new SocialHallChatCard
            {
                bubble = bubble,
                margins = margins,
                backing = backing,
                usernameText = username.Label,
                messageText = message.Label,
                dateText = date.Label,
            },
            new Column { Fit = Fit.Height },
            bubble,
        }.Wide();
    }

    /// <summary>
    /// Sets each text, colour and side on every call, so a card can take another message without
    /// keeping traces of the last one.
    /// </summary>
    public void Init(ChatMessage message, bool isOwn, bool isEven)
    {
        usernameText.Text = message.Username?.ToUpperInvariant() ?? "";
        messageText.Text = message.Message ?? "";
        // A date that cannot be read leaves the label empty. The invariant culture keeps the same
        // form on every device: 15:07 local time gives "03:07 PM".
        dateText.Text = TimeHelpers.Read(message.Date)?.ToLocalTime().ToString("hh:mm tt", CultureInfo.InvariantCulture) ?? "";

        backing.Picture = Kit.PieceNamed(
            isOwn ? "bubble-own"
            : isEven ? "bubble"
            : "bubble-second"
        );
        usernameText.Color = isOwn ? myUsernameColor : defaultUsernameColor;
        messageText.Color = isOwn ? Palette.White : Palette.OnCream;
        dateText.Color = isOwn ? Palette.White : Palette.SecondOnCream;

        // The wider margin lies on the tail's side, right for own messages and left for others.
        // The sum is 46 either way, so the width below needs no case.
        margins.Padding = new(isOwn ? OtherSide : TailSide, 10, isOwn ? TailSide : OtherSide, 12);
        Owner.Find<Column>()!.Align = new(isOwn ? 1 : 0, 1);
        // The wider of head and message counts, up to the limit. A name of 80 and a date of 60
        // make a head of 80 + 24 + 60 = 164; with a message of 120 the bubble becomes 164 + 46 =
        // 210. A message of 700 is held to 450, the bubble to 496.
        float head = WidthOf(usernameText) + Gap + WidthOf(dateText),
            text = MathF.Min(MathF.Max(head, WidthOf(messageText)), WidestText);
        bubble.Place!.Size = new(text + TailSide + OtherSide, bubble.Place.Size.Y);
    }

    static float WidthOf(Label label)
    {
        ruler.Text = label.Text;
        ruler.Size = label.Size;
        ruler.Weight = label.Weight;
        // Rounds up and adds one unit of slack, so 87.2 becomes 89 and rounding cannot make the
        // text too wide for its bubble.
        return MathF.Ceiling(ruler.Measured.X) + 1;
    }
}
