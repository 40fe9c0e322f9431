/// <summary>Hides its object from members.</summary>
public sealed class HideIfHasBattlePass : Component
{
    protected override void Activated()
    {
        if (State.profile.t?.HasMembership == true)
            Owner.Active = false;
    }
}
