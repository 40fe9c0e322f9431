namespace Quorvale.Server;

// A request that a correct client never sends. It is answered with this status and text, and its changes to players are rolled back.
sealed class BadCall(int status, string text) : Exception(text)
{
    public int Status => status;

    public static BadCall Missing(string what) => new(StatusCodes.Status404NotFound, $"There is no such {what}");
}
