/*
 * Carries a list of skins as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class GetAllSkinsResponse : ApiRecord
{
    public List<Skin>? Skins { get; set; }
}
