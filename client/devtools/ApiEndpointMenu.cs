// Lets developers choose another server.
public class ApiEndpointMenu
{
    public static bool GetIsInCustomMode() => false;
}
