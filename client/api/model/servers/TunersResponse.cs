/*
 * Wraps several `TunerResponse` entries, each with room for its whole document.
 */
namespace Quorvale.Api.Model;

public class TunersResponse : ApiRecord
{
    public List<TunerResponse>? Tuners { get; set; }
}
