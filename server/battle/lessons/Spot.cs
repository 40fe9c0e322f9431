namespace Quorvale.Battlefield;

// What the hand points at: a unit, a control of the interface by its name, or nothing.
readonly record struct Spot(Unit? Unit, string? Control)
{
    public static implicit operator Spot(Unit? unit) => new(unit, null);

    public static implicit operator Spot(string control) => new(null, control);
}
