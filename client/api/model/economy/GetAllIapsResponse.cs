/*
 * Wraps the store's packs; the list itself may be null.
 */
namespace Quorvale.Api.Model;

public class GetAllIapsResponse : ApiRecord
{
    public List<Iap>? Iaps { get; set; }
}
