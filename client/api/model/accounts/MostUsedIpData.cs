/*
 * Wraps a list of addresses, each with its accounts in IpEntry.
 */
namespace Quorvale.Api.Model;

public class MostUsedIpData : ApiRecord
{
    public List<IpEntry>? Ips { get; set; }
}
