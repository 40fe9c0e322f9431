namespace Quorvale.Server;

// An answer that is sent as it is, instead of a record.
sealed record Document(string Type, byte[] Content);
