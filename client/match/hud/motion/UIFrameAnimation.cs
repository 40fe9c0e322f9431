// Loops a sequence of pictures in the element's image.
public sealed class UIFrameAnimation : Component
{
    public required Picture[] frames;

    // Frames per second.
    public float frameRate = 30;

    Image image = null!;
    float elapsedTime;
    int currentFrame;

    protected override void FirstStep() => image = Owner.Image;

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= 1 / (frameRate == 0 ? 1 : frameRate))
        {
            elapsedTime = 0;
            currentFrame = (currentFrame + 1) % frames.Length;
        }
        image.Picture = frames[currentFrame];
    }
}
