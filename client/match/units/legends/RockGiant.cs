// His basic attacks scatter stones, and a totem surrounds him with sparks.
public sealed class RockGiant : Unit
{
    public enum SkinType
    {
        Classic,
        Coral,
        Mountain,
        Runic,
        Glacier,
    }

    // An animation of the sparks alone, and the track on which it plays over the others.
    const string speedMotes = "SpeedMotes";
    const int SparkTrack = 2;

    public SkinType skinType;
    public string basicAttackEffect = "BasicAttackSplash";

    // Whether the sparks are shown.
    bool totemEffect;

    protected override void Step()
    {
        base.Step();
        if (HasStatusEffect("rockGiantTotem") == totemEffect)
            return;
        totemEffect = !totemEffect;
        if (totemEffect)
            skeletalAnimation?.Skeleton.Set(SparkTrack, speedMotes, loops: true);
        else
            skeletalAnimation?.Skeleton.Clear(SparkTrack);
    }

    // On the near side of the target, where his fist lands.
    protected override void BasicAttackDamageEffect(Unit target)
    {
        if (EffectsManager.GetUnitEffect(this, basicAttackEffect, true) is not { } splash)
            return;
        var way = (target.position - position).Unit;
        var hit = position + Game.AdjustForEclipseRatioWhilePreservingAngle(way) * attackRange + Dice.InCircle * 0.1f;
        float x = target.IsTower() || target.IsNexus() ? hit.X : target.Owner.X;
        splash.Position = new(x, hit.Y + target.projectileTargetHeight, target.Owner.Position.Z - 0.01f);
        splash.Angle = SplashAngle(way);
    }
}
