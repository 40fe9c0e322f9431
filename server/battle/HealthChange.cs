namespace Quorvale.Battlefield;

// The values of `DamageType` in the same order, followed by healing.
enum HealthChange
{
    Physical,
    Magic,
    Pure,
    Healing,
}
