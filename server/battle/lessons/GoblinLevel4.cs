namespace Quorvale.Battlefield;

// For developers: to change a stance, with the middle lane marked in a wide view.
sealed class GoblinLevel4(Battle battle, Broadcaster broadcaster) : Lesson(battle, broadcaster)
{
    const float WideView = 20;

    protected override int Tasks => 1;

    protected override IEnumerable<Exercise> Teach()
    {
        KeepFoesHome();
        Board.ZoomOut(WideView);
        Board.Draw(30, Own.Core.Place, Foes.Core.Place);
        yield return ChangeStance();
        Board.CommandOnce("zoomIn");
        SendFoesOut();
        yield return FreePlay("Destroy the core");
    }
}
