/// Shows that a match is being looked for, and for how long.
public class FindingMatchPanel : Component
{
    public static FindingMatchPanel? instance;
}
