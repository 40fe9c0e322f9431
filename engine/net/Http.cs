using System.Diagnostics;

namespace Engine;

/// <summary>Sends HTTP requests, without caching or retries.</summary>
public static class Http
{
    // Enough for all but pictures; an endless answer would take up all memory.
    const int MostBytes = 2 << 20;

    static readonly SocketsHttpHandler handler = new()
    {
        ConnectTimeout = TimeSpan.FromSeconds(4),
        UseCookies = false,
        Proxy = new OutsideProxy(),
        SslOptions = { RemoteCertificateValidationCallback = Certificates.Check },
    };
    static readonly HttpClient client = new(handler) { Timeout = Timeout.InfiniteTimeSpan };
    static int underWay;

    // Requests whose answer has not come yet.
    internal static int UnderWay => Volatile.Read(ref underWay);

    /// <summary>Sends a request without blocking. The time-out is in real seconds.</summary>
    /// <remarks>
    /// <c>read</c> gets the result on a background thread; the action that it returns runs on the main thread. An answer with a
    /// longer body than <c>mostBytes</c> counts as an error.
    /// </remarks>
    public static async void Send(
        HttpRequestMessage request,
        float longestSeconds,
        Func<HttpAnswer, Action> read,
        int mostBytes = MostBytes
    )
    {
        Interlocked.Increment(ref underWay);
        var answer = await Answer(request, longestSeconds, mostBytes).ConfigureAwait(false);
        MainThread.Post(read(answer));
        Interlocked.Decrement(ref underWay);
    }

    // Blocks until no request is pending, or until the time-out.
    internal static void AwaitAnswers(float longestSeconds = 10)
    {
        long start = Stopwatch.GetTimestamp();
        for (var wait = new SpinWait(); UnderWay > 0; wait.SpinOnce(sleep1Threshold: -1))
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > longestSeconds)
                return;
    }

    static async Task<HttpAnswer> Answer(HttpRequestMessage request, float longestSeconds, int mostBytes)
    {
        using var clock = new CancellationTokenSource(TimeSpan.FromSeconds(longestSeconds));
        try
        {
            using var response = await client
                .SendAsync(request, HttpCompletionOption.ResponseHeadersRead, clock.Token)
                .ConfigureAwait(false);
            await response.Content.LoadIntoBufferAsync(mostBytes, clock.Token).ConfigureAwait(false);
            byte[] body = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
            return new(HttpEnd.Finished, (int)response.StatusCode, body);
        }
        catch (OperationCanceledException) when (clock.IsCancellationRequested)
        {
            return new(HttpEnd.TimedOut);
        }
        catch (OperationCanceledException error)
        {
            return new(error.InnerException is TimeoutException ? HttpEnd.ConnectionTimedOut : HttpEnd.Aborted);
        }
        catch (Exception error)
        {
            return new(HttpEnd.Error, Error: Cause(error));
        }
    }

    // The words about a failed handshake only point to the reason inside.
    static Exception Cause(Exception error) =>
        error is HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError, InnerException: { } reason }
            ? reason
            : error;
}
