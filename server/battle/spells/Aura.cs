namespace Quorvale.Battlefield;

// A lasting visual effect on a unit, such as a shield or a beam from another unit.
sealed record Aura(int Id, string Name, Unit On, Unit? From);
