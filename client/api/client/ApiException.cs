namespace Quorvale.Api.Client;

// Raised by an endpoint before anything is sent: 400 for an argument that is missing or unfit, 500 for a record that cannot be written.
public class ApiException(int errorCode, string message) : Exception(message)
{
    public int ErrorCode { get; } = errorCode;
}
