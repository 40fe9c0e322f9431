/// <summary>What a keeper says, shown for a moment.</summary>
public sealed class SpeechBubbleInBuilding : Component
{
    const float Seconds = 3,
        Width = 330;

    public required SceneObject speechBubble;

    /// <summary><c>tip</c> is where the bubble points to, from its parent's pivot. It grows upwards from there.</summary>
    public static SceneObject Create(Vector2 tip)
    {
        // The words begin 15 units above the tip and the arrow is 18 high, so the two overlap by 3
        // and show no gap.
        var place = Place.Bottom(0, 15, Width, 0);
        var bubble = new SceneObject("Bubble", Place.Center(0, 0))
        {
            Motions.Pop(),
            new Group { BlocksInput = false },
            new SceneObject("Words", place)
            {
                Kit.Piece("tooltip"),
                new Column { Padding = new(20, 14), Fit = Fit.Height },
                Texts.Paragraph("", TextAlign.Center, Palette.OnCream, size: 18),
            },
            new SceneObject("Tip", Place.Bottom(0, 0, 24, 18)) { Kit.Piece("tooltip-arrow") },
        };
        // Only the bubble is switched off. The component sits on the parent "Speech", which stays
        // active and can run the timer.
        bubble.Active = false;
        return new("Speech", Place.Bottom(tip.X, tip.Y, 0, 0))
        {
            new SpeechBubbleInBuilding { speechBubble = bubble },
            bubble,
        };
    }

    /// <summary>
    /// Otherwise a bubble cut short by leaving the room would still stand there at the next visit.
    /// </summary>
    protected override void Deactivated() => Hide();

    public void Show()
    {
        speechBubble.Active = true;
        speechBubble.Find<Animator>()!.Play("Pop");
        // Drops the timer of an earlier call, so the full time counts from the latest one: shown
        // at 0 s and again at 2 s, the bubble hides at 5 s and not at 3 s.
        Cancel(Hide);
        After(Seconds, Hide);
    }

    public void Hide() => speechBubble.Active = false;
}
