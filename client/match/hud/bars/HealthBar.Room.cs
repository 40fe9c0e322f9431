// Finds a place for the bar of each legend in a crowd: close to its head, beside other bars and off the faces behind it. All make room
// for the followed legend's bar.
public partial class HealthBar
{
    // Real seconds between two looks for a better place, and the lag with which it is taken.
    const float LookInterval = 0.05f,
        MoveSeconds = 0.05f;

    // The places that are tried around the one above the head, in game units.
    const float ShiftStep = 0.14f;
    const int StepsAcross = 5,
        StepsDown = 1,
        StepsUp = 6;

    // The cost of a place, where a covered face costs 1: for each game unit away from the usual place, away from the last one, and closer
    // to another head than to its own; and for a covered bar, which makes both illegible.
    const float CostOfShift = 0.55f,
        CostOfChange = 0.2f,
        CostOfOtherHead = 1.5f,
        CostOfBar = 4;

    // A legend with this many others around it, within so many game units, gets a smaller bar. It grows again once they are further off.
    const int Crowd = 2;
    const float CrowdDistance = 4,
        CrowdLeeway = 0.6f;
    const float SmallSize = 0.7f;

    // Seconds in which a bar shrinks or grows. It does so in steps, because letters are drawn anew for each size.
    const float ResizeTime = 0.25f,
        SizeStep = 0.05f;

    // The place above the unit's head, in the world.
    Vector2 anchor;

    Vector2 shift,
        shownShift,
        shiftVelocity;
    float nextLook,
        size = 1;
    bool isInCrowd;

    bool IsShown => healthBarComponents?.Owner.IsActive == true;

    // What the bar covers in the world.
    Box Area => AreaAt(shift);

    Box AreaAt(Vector2 shift)
    {
        var room = HealthBars.Room * ((isInCrowd ? SmallSize : 1) * Interface.Scale / Camera.Main!.PixelsPerUnit);
        return new(anchor + shift - new Vector2(room.X / 2, 0), room);
    }

    void MakeRoom()
    {
        anchor = Owner.Position.AsVector2();
        if (Time.Real >= nextLook)
        {
            nextLook = Time.Real + LookInterval;
            isInCrowd = !IsFollowed && CountNeighbours(isInCrowd ? CrowdDistance + CrowdLeeway : CrowdDistance) >= Crowd;
            FindPlace();
        }
        shownShift = Smooth.Follow(shownShift, shift, ref shiftVelocity, MoveSeconds, Time.RealStep);
        Owner.Position += new Vector3(shownShift, 0);
        Resize();
    }

    int CountNeighbours(float distance)
    {
        int count = 0;
        foreach (var legend in Game.instance!.legends.Values)
            if (legend != unit && legend.healthBar is { IsShown: true } other && Vector2.Distance(other.anchor, anchor) < distance)
                count++;
        return count;
    }

    void FindPlace()
    {
        var last = shift;
        float least = float.PositiveInfinity;
        for (int y = -StepsDown; y <= StepsUp; y++)
        for (int x = -StepsAcross; x <= StepsAcross; x++)
        {
            var candidate = new Vector2(x, y) * ShiftStep;
            float cost = candidate.Length() * CostOfShift + Vector2.Distance(candidate, last) * CostOfChange;
            if (cost >= least || (cost += CostOfCover(candidate)) >= least)
                continue;
            least = cost;
            shift = candidate;
        }
    }

    float CostOfCover(Vector2 candidate)
    {
        var place = AreaAt(candidate);
        float cost = 0;
        foreach (var legend in Game.instance!.legends.Values)
        {
            if (legend.healthBar is not { IsShown: true } other)
                continue;
            cost += Box.Common(place, legend.Face).Area / legend.Face.Area;
            if (other == this)
                continue;
            cost += MathF.Max(0, candidate.Length() - Vector2.Distance(anchor + candidate, other.anchor)) * CostOfOtherHead;
            if (!IsFollowed)
                cost += Box.Common(place, other.Area).Area / place.Area * CostOfBar;
        }
        return cost;
    }

    void Resize()
    {
        var parts = healthBarComponents!;
        float step = Time.RealStep * (1 - SmallSize) / ResizeTime;
        size = Math.Clamp(isInCrowd ? SmallSize : 1, size - step, size + step);
        parts.signs!.Scale = MathF.Round(size / SizeStep) * SizeStep;
        parts.remainingHealth!.Owner.Active = size == 1; // too small to be read
    }
}
