/// The one connection to a game server.
public class SFSManager : Component
{
    public static SFSManager? instance;

    public bool IsConnected => false;

    public static bool IsTryingToConnect() => false;

    public static void Disconnect() { }

    public static void Send(string command, Fields data) { }
}
