/// <summary>Many players click twice where once is enough. The second click is not meant for what the first one has brought.</summary>
/// <remarks><see cref="LatePresses"/> guards what lies behind a control that has gone, as the battlefield does behind the order wheel.</remarks>
static class DoubleClick
{
    /// <summary>Long enough for a third click too.</summary>
    public const float Seconds = 0.5f;

    // How far the pointer may move meanwhile, in units of the interface.
    const float Reach = 12;

    /// <summary>Takes the second click, if there is one, from all that lies under the pointer. <c>element</c> tells the canvas.</summary>
    public static void TakeSecond(SceneObject element)
    {
        if (Canvas.Of(element) is not { } canvas)
            return;
        var corner = Input.PointerPosition / Interface.Scale - new Vector2(Reach);
        var cover = new SceneObject("Second click", Place.BottomLeft(corner.X, corner.Y, 2 * Reach, 2 * Reach))
        {
            new TouchArea(),
            new Passing(),
        };
        canvas.Owner.Add(cover);
    }

    sealed class Passing : Component
    {
        readonly float end = Time.Real + Seconds;

        protected override void Step()
        {
            if (Time.Real >= end) // also while a match is paused
                Owner.Destroy();
        }
    }
}
