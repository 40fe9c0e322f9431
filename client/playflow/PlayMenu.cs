using Quorvale.Api.Model;

/// Who plays where in the next match, and the button that starts it.
public class PlayMenu : OverlayContentMenu
{
    public static PlayMenu? instance;

    public void Load() { }

    public void SelectLevel(Level? level, bool startsAtOnce, string difficulty) { }
}
