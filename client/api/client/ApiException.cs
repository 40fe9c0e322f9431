namespace Quorvale.Api.Client;

// Thrown before anything is sent: 400 for a missing or invalid argument, 500 for a record that cannot be serialised.
public class ApiException(int errorCode, string message) : Exception(message)
{
    public int ErrorCode { get; } = errorCode;
}
