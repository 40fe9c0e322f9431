/// A menu within an overlay's frame.
public class OverlayContentMenu : Menu;
