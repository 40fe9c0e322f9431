/// Covers everything while a match is being prepared.
public class LoadingMatchOverlay : Component
{
    public static void Show() { }
}
