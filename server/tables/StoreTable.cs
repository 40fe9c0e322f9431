using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed record StoreTable(List<Iap> Iaps);
