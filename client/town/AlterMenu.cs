/// Where the player chooses what kind of match to play.
public class AlterMenu : OverlayContentMenu
{
    public static AlterMenu? instance;
}
