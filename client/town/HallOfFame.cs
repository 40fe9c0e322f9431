// The town's building with the list of the best players.
public class HallOfFame : Component
{
    public static HallOfFame? instance;
}
