/*
 * Teaches one walk to a flag with the foes kept at home, then restores the display, sends them out
 * and leaves the player to the match.
 */
namespace Quorvale.Battlefield;

// For developers: a short lesson that only teaches to walk.
sealed class SimplifiedTutorial(Battle battle, Broadcaster broadcaster) : Lesson(battle, broadcaster)
{
    const float NearView = 12;

    /// <summary>
    /// Must equal the number of counted exercises that Teach yields: the walk and the free play.
    /// </summary>
    protected override int Tasks => 2;

    protected override IEnumerable<Exercise> Teach()
    {
        var hero = Own.Legends[0];
        KeepFoesHome();
        Lead(hero);
        Board.ZoomOut(NearView);
        Board.Command("hideTowerTargettingRadius");
        foreach (var exercise in WalkToFlag(hero, new(-16.8f, -0.3f)))
            yield return exercise;
        Board.CommandOnce("zoomIn");
        Board.Command("showTowerTargettingRadius");
        Board.Command("showRightHudPanel");
        LetGo();
        SendFoesOut();
        yield return FreePlay("Destroy the core");
    }
}
