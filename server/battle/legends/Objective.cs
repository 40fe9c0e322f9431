namespace Quorvale.Battlefield;

sealed record Objective(ObjectiveKind Kind, Unit? Target = null)
{
    // A beaten dragon can't be harmed any more, although it lives.
    public bool IsOver => Kind != ObjectiveKind.ReturnToBase && Target is not { IsAlive: true } or Dragon { BeatenBy: not null };
}
