namespace Quorvale.Server;

// A call that no honest client sends. It is answered with the status and the text; nothing stays changed.
sealed class BadCall(int status, string text) : Exception(text)
{
    public int Status => status;

    public static BadCall Missing(string what) => new(StatusCodes.Status404NotFound, $"There is no such {what}");
}
