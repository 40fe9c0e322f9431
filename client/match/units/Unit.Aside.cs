// Legends that stand behind or close before another one are drawn a little to its side, so that each can be seen. Their real places stay.
// The player's own legend is drawn where it is; all others make room for it.
public partial class Unit
{
    // The places that are tried on both sides of the real one, in game units.
    const float StepWidth = 0.1f;
    const int StepsAside = 6;

    // The cost of a place, where a covered figure costs 1: for each game unit away from the real place, and from the last one.
    const float CostOfAside = 0.3f,
        CostOfSwap = 0.15f;

    // How much broader a figure is than its shadow, and its height in halves of the shadow's width.
    const float Breadth = 2,
        Tallness = 5.5f;

    // If the feet of two figures are at most this share of a figure's height apart, the front one can hide the other completely.
    const float HiddenHeight = 1 / 3f;

    // The lag with which it steps aside.
    const float AsideSeconds = 0.15f;

    float wantedAside,
        aside,
        asideVelocity;

    void StepAside()
    {
        wantedAside = Game.instance.Exists() && !IsChosen && !Hidden ? FindRoom() : 0;
        aside = Smooth.Follow(aside, wantedAside, ref asideVelocity, AsideSeconds, Time.Step);
    }

    float FindRoom()
    {
        float best = 0,
            least = float.PositiveInfinity;
        for (int step = -StepsAside; step <= StepsAside; step++)
        {
            float candidate = step * StepWidth,
                cost = MathF.Abs(candidate) * CostOfAside + MathF.Abs(candidate - wantedAside) * CostOfSwap;
            foreach (var other in Game.instance!.legends.Values)
                if (other != this && other.Exists() && !other.isDead && !other.Hidden)
                    cost += Covered(other, position.X + candidate);
            if (cost < least)
                (best, least) = (candidate, cost);
        }
        return best;
    }

    // How much this figure at `x` and another one would cover of each other, from 0 to 1.
    float Covered(Unit other, float x)
    {
        var front = position.Y < other.position.Y ? this : other;
        float height = MathF.Abs(position.Y - other.position.Y) / (Tallness * front.ShadowScale),
            width = Breadth * (ShadowScale + other.ShadowScale);
        return height >= 1 ? 0 : MathF.Max(0, 1 - MathF.Abs(x - other.Owner.X) / width) * MathF.Min(1, (1 - height) / (1 - HiddenHeight));
    }
}
