namespace Quorvale.Ui;

/// <summary>A button with sounds.</summary>
public sealed class QuorvaleButton(Action? always = null) : Button(always)
{
    public string clickSound = "ButtonRelease",
        downSound = "ButtonDown";
    public bool playDownSound;
    public float volume = 0.6f;

    /// <summary>Called at every press, whether or not it becomes a click.</summary>
    public Action? onFirstTouch;

    public override void Pressed(Press press)
    {
        base.Pressed(press);
        onFirstTouch?.Invoke();
        if (playDownSound)
            SoundManager.PlaySoundInterface(downSound, volume: volume);
    }

    public override void Clicked(Press press)
    {
        SoundManager.PlaySoundInterface(clickSound, 100, SoundManager.MIXER_GROUP.UI, volume);
        base.Clicked(press);
    }
}
