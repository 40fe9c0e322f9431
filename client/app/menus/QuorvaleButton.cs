namespace Quorvale.Ui;

/// <summary>A button with sounds.</summary>
public sealed class QuorvaleButton(Action? always = null) : Button(always)
{
    public string clickSound = "ButtonRelease",
        downSound = "ButtonDown";
    public bool playDownSound;
    public float volume = 0.6f;

    /// <summary>For a button whose picture is not on its own element: shows <c>pressedImage</c> there while it is pressed.</summary>
    public bool useCodeSpriteSwap;
    public Image? buttonImage;
    public SceneObject? buttonText;
    public Picture? pressedImage;

    /// <summary>How far the text moves while the button is pressed.</summary>
    public Vector2 pressedTextPosition;

    /// <summary>Called at every press, whether or not it becomes a click.</summary>
    public Action? onFirstTouch;

    Picture? normalImage;
    Vector2 normalTextPosition;

    protected override void Created()
    {
        normalImage = buttonImage?.Picture;
        normalTextPosition = buttonText?.Place!.Offset ?? default;
    }

    public override void Pressed(Press press)
    {
        base.Pressed(press);
        Swap(pressedImage, normalTextPosition + pressedTextPosition);
        onFirstTouch?.Invoke();
        if (playDownSound)
            SoundManager.PlaySoundInterface(downSound, volume: volume);
    }

    public override void Released(Press press)
    {
        base.Released(press);
        Swap(normalImage, normalTextPosition);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        Swap(normalImage, normalTextPosition);
    }

    void Swap(Picture? picture, Vector2 textPosition)
    {
        if (!useCodeSpriteSwap)
            return;
        buttonImage?.Picture = picture;
        buttonText?.Place!.Offset = textPosition;
    }

    public override void Click()
    {
        ButtonSound.Play(clickSound, volume);
        base.Click();
    }
}
