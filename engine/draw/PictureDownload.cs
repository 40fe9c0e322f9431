namespace Engine;

/// <summary>Fetches a picture from a web address. Its user asks every now and then whether it is done.</summary>
public sealed class PictureDownload
{
    // Limits against pictures that would take up all memory.
    internal const int MostBytes = 8 << 20,
        MostPixels = 4 << 20;

    const float LongestSeconds = 30;

    public PictureDownload(string address) => Http.Send(new(HttpMethod.Get, address), LongestSeconds, Read, MostBytes);

    public bool IsDone { get; private set; }

    /// <summary>Null until it is done, and if there is no usable picture at the address.</summary>
    public Picture? Picture { get; private set; }

    Action Read(HttpAnswer answer)
    {
        var photo = answer.Status == 200 ? Photo.Read(answer.Body.Span, MostPixels) : null;
        return () =>
        {
            if (photo != null)
                Picture = new("", photo, Atlas.Interface);
            IsDone = true;
        };
    }
}
