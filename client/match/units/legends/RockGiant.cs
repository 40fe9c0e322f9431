/// Strikes with so much weight that stones fly. Near his totem he is surrounded by its power.
public sealed class RockGiant : Unit
{
    const string SpeedMotes = "speedMotes";

    bool totemEffect;

    protected override void Step()
    {
        base.Step();
        if (HasStatusEffect("rockGiantTotem") == totemEffect)
            return;
        totemEffect = !totemEffect;
        if (skeletalAnimation?.Skeleton.FindSlot(SpeedMotes) is { } motes)
            motes.Part = totemEffect ? SpeedMotes : "";
    }

    /// On the near side of the struck, where his fist comes down.
    protected override void BasicAttackDamageEffect(Unit target)
    {
        if (EffectsManager.GetUnitEffect(this, "BasicAttackSplash", true) is not { } splash)
            return;
        var way = (target.position - position).Unit;
        var hit = position + Game.AdjustForEclipseRatioWhilePreservingAngle(way) * attackRange + Dice.InCircle * 0.1f;
        float x = target.IsTower() || target.IsNexus() ? hit.X : target.Owner.X;
        splash.Position = new(x, hit.Y + target.projectileTargetHeight, target.Owner.Position.Z - 0.01f);
    }
}
