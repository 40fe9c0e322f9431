/*
 * Carries logged in-app purchase transactions as one API record; the list may be null.
 */
namespace Quorvale.Api.Model;

public class TransactionLogResponse : ApiRecord
{
    public List<IapTransactionLogEntry>? Transactions { get; set; }
}
