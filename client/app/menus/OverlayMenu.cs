/// A frame that shows one menu at a time over everything else.
public class OverlayMenu : Menu;
