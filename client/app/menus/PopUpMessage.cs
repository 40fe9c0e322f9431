/// <summary>A speech bubble at an edge that closes after a time, or waits for its button.</summary>
public sealed class PopUpMessage : SingleMenu<PopUpMessage>
{
    public enum EdgeToStickTo
    {
        TOP,
        BOTTOM,

        // In a corner it is narrower, and leaves no room for the button.
        BOTTOM_LEFT,
        BOTTOM_RIGHT,
    }

    const float Width = 760,
        CornerWidth = 620,
        CornerX = 20;

    // From the middle: at the bottom it stands beside the play button, at the top beside the title.
    const float TopX = 20,
        BottomX = -50;

    public required TalkingText text;
    public required Image image,
        auxillaryImage;
    public required Button okayButton;

    /// <summary>Takes the button's place until it comes, so that the words stay where they are.</summary>
    public required SceneObject okayRoom;

    /// <summary>The frame with the image.</summary>
    public required SceneObject picture;

    /// <summary>The announcer's figure, shown in place of the picture.</summary>
    public required SceneObject announcer;

    public float bottomY = 40,
        topY = -50;

    public static void ShowMessage(
        string message,
        Picture? imageToShow = null,
        bool isAnnouncer = false,
        float timeToShow = 4,
        Action? buttonAction = null,
        float okayButtonShowDelay = 0,
        EdgeToStickTo edge = EdgeToStickTo.BOTTOM,
        Picture? auxillarySprite = null
    )
    {
        if (instance is not { } bubble)
            return;
        bubble.text.SetupSpeech(message);
        Show(bubble.picture, bubble.image, isAnnouncer ? null : imageToShow);
        Show(bubble.auxillaryImage.Owner, bubble.auxillaryImage, auxillarySprite);
        bubble.announcer.Active = isAnnouncer;
        bubble.ShowMenu();
        bubble.StickTo(edge);
        bubble.CancelAll(); // the previous message's timers
        bubble.okayButton.Owner.Active = false;
        bubble.okayRoom.Active = buttonAction != null;
        bubble.okayButton.Action = bubble.CloseMenu + buttonAction;
        if (buttonAction != null)
            bubble.After(okayButtonShowDelay, bubble.ShowOkayButton);
        else
            bubble.After(timeToShow, bubble.CloseMenu);
    }

    static void Show(SceneObject holder, Image image, Picture? picture)
    {
        holder.Active = picture != null;
        image.Picture = picture;
    }

    void StickTo(EdgeToStickTo edge)
    {
        var (side, x, width) = edge switch
        {
            EdgeToStickTo.BOTTOM_LEFT => (0, CornerX, CornerWidth),
            EdgeToStickTo.BOTTOM_RIGHT => (1, -CornerX, CornerWidth),
            EdgeToStickTo.TOP => (0.5f, TopX, Width),
            _ => (0.5f, BottomX, Width),
        };
        bool isTop = edge == EdgeToStickTo.TOP;
        var place = Owner.Place!;
        place.AnchorMin = place.AnchorMax = place.Pivot = new(side, isTop ? 1 : 0);
        float top = announcer.Active ? topY : -bottomY;
        place.Offset = new(x, isTop ? top : bottomY);
        place.Size = place.Size with { X = width };
    }

    void ShowOkayButton()
    {
        okayRoom.Active = false;
        okayButton.Owner.Active = true;
    }
}
