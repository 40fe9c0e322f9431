using Quorvale.Api.Model;

namespace Quorvale.Server;

// `Products` holds the terms of sale of each pack and of the membership, by their ids.
sealed record StoreTable(List<Iap> Iaps, Dictionary<string, ProductRules> Products);

// A product with `Days` is a membership; the others are packs.
sealed record ProductRules(decimal Price, string PriceText, bool IsOncePerAccount = false, int? Days = null);
