namespace Quorvale.Ui;

/// <summary>A button that can be heard.</summary>
public sealed class QuorvaleButton(Action? always = null) : Button(always)
{
    public string clickSound = "ButtonRelease",
        downSound = "ButtonDown";
    public bool playDownSound;
    public float volume = 0.6f;

    /// <summary>At every press, before it is known whether it becomes a click.</summary>
    public Action? onFirstTouch;

    public override void Pressed(Press press)
    {
        base.Pressed(press);
        onFirstTouch?.Invoke();
        if (playDownSound)
            SoundManager.PlaySoundInterface(downSound, 128, SoundManager.MIXER_GROUP.DEFAULT, volume, false);
    }

    public override void Clicked(Press press)
    {
        SoundManager.PlaySoundInterface(clickSound, 100, SoundManager.MIXER_GROUP.UI, volume, false);
        base.Clicked(press);
    }
}
