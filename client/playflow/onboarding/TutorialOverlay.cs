// Asks a new player whether to play the tutorial.
public class TutorialOverlay : Menu
{
    public static TutorialOverlay? instance;
}
