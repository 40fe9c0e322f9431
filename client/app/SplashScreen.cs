using System.Globalization;

// Shows the game's name as soon as it can be drawn, then everything else, and leads on to the loading scene.
sealed class SplashScreen : Component
{
    public const string Animation = "SplashAnimation";

    // When the program began.
    public static DateTime ProgramStart = Time.Utc;

    // The player sees something: what takes long may begin now.
    public static event Action? FirstPicture;

    public required Logo logo;

    // What lies behind the name.
    public required SceneObject title;

    protected override void FirstStep() => Run(Begin());

    IEnumerable<Wait> Begin()
    {
        while (!logo.IsReady)
            yield return Wait.Frame;
        PlaySplash();
        yield return Wait.EndOfFrame;
        double seconds = (Time.Utc - ProgramStart).TotalSeconds;
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"First picture after {seconds:F2} s"));
        FirstPicture?.Invoke();
        title.Active = true;
    }

    public void PlaySplash()
    {
        Owner.Find<Animator>()!.Play(Animation);
        Jingle.Play();
    }

    protected override void Step()
    {
        if (QuorvaleSettings.IsDevModeAccess() && Input.WasPressed(Keys.A))
            PlaySplash();
    }

    // At the end of the animation.
    public void LoadScene() => Scenes.LoadInBackground(1);
}
