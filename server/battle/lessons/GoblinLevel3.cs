using System.Numerics;

namespace Quorvale.Battlefield;

// For developers: to cast and to shop. The shop stays open until something is bought.
sealed class GoblinLevel3(Battle battle, Broadcaster broadcaster) : Lesson(battle, broadcaster)
{
    protected override int Tasks => 2;

    protected override IEnumerable<Exercise> Teach()
    {
        var hero = Own.Legends[0];
        KeepFoesHome();
        Lead(hero);
        foreach (var exercise in CastSpell(hero, hero.Place + new Vector2(3, 0.6f), hero.Place + new Vector2(3.6f, -0.9f)))
            yield return exercise;
        foreach (var exercise in BuyItem(hero, "shopClickOnCategory"))
            yield return exercise;
        LetGo();
        SendFoesOut();
        yield return FreePlay("Destroy the core");
    }
}
