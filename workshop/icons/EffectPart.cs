// what an effect is made of; distances in game units, y down, angles clockwise with 0 = right
class EffectPart
{
    public string[] Sprites = [];
    public int Count = 1;
    public float Every,
        Delay,
        Life = .4f,
        Area,
        Dir = -90,
        Spread = 360,
        Drag,
        Gravity,
        Spin,
        Hold = .5f;
    public float[] At =  { 0, 0 },
        Speed =  { 0, 0 },
        Turn =  { 0, 0 },
        Size =  { 1, 1 },
        Alpha =  { 1, 0 };
    public float[]? Orbit;
    public bool Along,
        Pop,
        Stands;

    // A colour, or "side" for that of the caster's side.
    public string? Tint;
}
