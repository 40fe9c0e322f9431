namespace Quorvale.Battlefield;

sealed record Objective(ObjectiveKind Kind, Unit? Target = null)
{
    public bool IsOver => Kind != ObjectiveKind.ReturnToBase && Target is not { IsAlive: true };
}
