using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed record LevelTable(List<Level> Levels, List<Campaign> Campaigns);
