using System.Globalization;

// Shows the game's name as soon as it can be drawn, then everything else, and leads on to the loading scene.
sealed class SplashScreen : Component
{
    public const string Animation = "SplashAnimation";

    // When the program began.
    public static DateTime ProgramStart = Time.Utc;

    // Raised when the first picture is on the screen: slow work can start now.
    public static event Action? FirstPicture;

    public required Logo logo;

    // The title picture and the lights, shown after the logo.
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
        Host.Current.KeepScreenOn();
    }

    protected override void Step()
    {
        if (QuorvaleSettings.IsDevModeAccess() && Input.WasPressed(Keys.A))
            PlaySplash();
    }

    // Called at the end of the animation.
    public void LoadScene() => Scenes.LoadInBackground(1);
}
