/*
 * Describes a wanted match; as a record, equal settings compare equal.
 */
namespace Quorvale.Server;

sealed record MatchMode(int SideSize, bool IsRanked = false, bool IsAgainstComputers = false);
