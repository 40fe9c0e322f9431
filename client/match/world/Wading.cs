// Draws the water around the feet of units that wade.
sealed class Wading : Component
{
    // A unit at most this many game units above the ground has its feet in the water.
    const float Shallow = 0.05f;

    // Multiples of the width of a unit's shadow: the water at its feet, and a ring when it starts and when it has spread.
    const float FeetSize = 1.1f,
        RingStart = 1,
        RingEnd = 2.2f;

    // Seconds for a ring to spread.
    const float RingTime = 1.1f;

    // The feet's water lies just before the figure, its ring below all units.
    const float BeforeFeet = -0.02f;

    readonly Water water = new(new());
    readonly List<(Sprite Feet, Sprite Ring)> marks = [];

    protected override void LateStep()
    {
        int used = 0;
        if (Game.instance.Exists())
            foreach (var unit in Game.instance.units.Values)
                if (unit.Exists() && !unit.Hidden && !unit.isDead && IsWading(unit))
                    Show(used++, unit);
        for (int i = used; i < marks.Count; i++)
            marks[i].Feet.Enabled = marks[i].Ring.Enabled = false;
    }

    bool IsWading(Unit unit) => unit.Owner.Y - unit.position.Y < Shallow && unit.IsVisible(0) && water.IsWet(unit.position);

    void Show(int index, Unit unit)
    {
        if (index == marks.Count)
            marks.Add((Mark("wading"), Mark("wading-ring")));
        var (feet, ring) = marks[index];
        feet.Enabled = ring.Enabled = true;
        var place = unit.ShadowPosition;
        float size = unit.ShadowScale,
            age = (Time.Now / RingTime + unit.id * 0.37f) % 1,
            spread = size * float.Lerp(RingStart, RingEnd, age);
        feet.Owner.Position = place with { Z = unit.Owner.Position.Z + BeforeFeet };
        feet.Owner.LocalScale = new(size * FeetSize, size * FeetSize, 1);
        ring.Owner.Position = place with { Z = unit.Owner.Position.Z + EffectArt.Under };
        ring.Owner.LocalScale = new(spread, spread, 1);
        ring.Color = Color.White.Fade(1 - age);
    }

    Sprite Mark(string piece)
    {
        var mark = new Sprite(BattlefieldMap.PictureOf(piece));
        Owner.Add(new SceneObject("Water") { mark });
        return mark;
    }
}
