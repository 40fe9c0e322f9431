/// <summary>A speech bubble at the top or bottom edge that closes after a time, or waits for its button.</summary>
public sealed class PopUpMessage : SingleMenu<PopUpMessage>
{
    public enum EdgeToStickTo
    {
        TOP,
        BOTTOM,
    }

    public required TalkingText text;
    public required Image image,
        auxillaryImage;
    public required Button okayButton;

    /// <summary>Takes the button's place until it comes, so that the words stay where they are.</summary>
    public required SceneObject okayRoom;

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
        Show(bubble.image, isAnnouncer ? null : imageToShow);
        Show(bubble.auxillaryImage, auxillarySprite);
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

    static void Show(Image image, Picture? picture)
    {
        image.Owner.Active = picture != null;
        image.Picture = picture;
    }

    void StickTo(EdgeToStickTo edge)
    {
        bool isTop = edge == EdgeToStickTo.TOP;
        var place = Owner.Place!;
        place.AnchorMin = place.AnchorMax = new(place.AnchorMin.X, isTop ? 1 : 0);
        place.Pivot = place.AnchorMin;
        place.Offset = place.Offset with { Y = isTop ? topY : bottomY };
    }

    void ShowOkayButton()
    {
        okayRoom.Active = false;
        okayButton.Owner.Active = true;
    }
}
