// The battlefield's water: the river with its pond and the lake around the dragon's pit.
sealed class Water
{
    // As the ground draws them, in game units on the ground: half the river's width and the radii of the others.
    const float HalfRiver = 1.45f,
        PondRadius = 3.8f,
        LakeRadius = 5.3f,
        PitRadius = 4.2f;

    readonly Vector2[] river;
    readonly Vector2 pond,
        pit;
    readonly Box[] bridges;

    public Water(BattlefieldMap map)
    {
        river = [.. map.River];
        (pond, pit) = (map.Pond, map.DragonPit);
        var bridge = BattlefieldMap.PictureOf("bridge");
        bridges = [.. map.Flat.Where(piece => piece.Picture == bridge).Select(piece => Deck(piece.Place))];
    }

    /// <summary>Whether this place lies within the banks: in the water, on a bridge or in the dragon's pit.</summary>
    public bool Surrounds(Vector2 place)
    {
        if (Unit.GroundDistance(place, pond) < PondRadius || Unit.GroundDistance(place, pit) < LakeRadius)
            return true;
        for (int i = 1; i < river.Length; i++)
            if (IsNear(place, river[i - 1], river[i]))
                return true;
        return false;
    }

    /// <summary>Whether feet at this place are in the water.</summary>
    public bool IsWet(Vector2 place)
    {
        foreach (var bridge in bridges)
            if (bridge.Contains(place))
                return false;
        return Surrounds(place) && Unit.GroundDistance(place, pit) > PitRadius;
    }

    static Box Deck(Vector2 middle) => new(middle.X - 3, middle.Y - 1.7f, 6, 3.6f);

    // The river runs from top to bottom, so its width lies along x.
    static bool IsNear(Vector2 place, Vector2 upper, Vector2 lower)
    {
        float share = (upper.Y - place.Y) / (upper.Y - lower.Y);
        return share is >= 0 and <= 1 && MathF.Abs(float.Lerp(upper.X, lower.X, share) - place.X) < HalfRiver;
    }
}
