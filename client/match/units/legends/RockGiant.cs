// His basic attacks scatter stones.
public sealed class RockGiant : Unit
{
    // On the near side of the target, where his fist lands.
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
