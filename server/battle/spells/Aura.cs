namespace Quorvale.Battlefield;

// Something that shows on a unit until it ends: a shield, a beam from another one.
sealed record Aura(int Id, string Name, Unit On, Unit? From);
