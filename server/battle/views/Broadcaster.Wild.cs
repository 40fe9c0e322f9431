using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// What the clients are told about monsters.
sealed partial class Broadcaster
{
    // The flag's place beside the pit, where the next dragon does not cover it.
    static readonly Vector2 besidePit = new(-2.6f, 1);

    public void OnMonstersCame(Vector2 place) =>
        Tell("e", new Fields(3).Put("p", "GroundCircleDust").Put("px", place.X).Put("py", place.Y));

    public void OnMonsterAngered(Monster monster) =>
        Tell("e", new Fields(3).Put("s", "Damaged").Put("t", monster.Id).Put("l", monster.Id), monster);

    public void OnDragonBeaten(Dragon dragon, Unit by)
    {
        OnDragonAsleep(dragon);
        Tell("kill", Kills.News(dragon, by, []));
        TellPlayers(by.Side, "customUnitCommand", Reports.Fate(dragon, isOpen: true));
    }

    // A flag marks the pit in which a dragon was slain.
    public void OnDragonDecided(Dragon dragon, bool isSlain)
    {
        TellPlayers(dragon.BeatenBy!.Value, "customUnitCommand", Reports.Fate(dragon, isOpen: false));
        if (!isSlain || lasting.Landmarks.Count > 0)
            return;
        var flag = Reports.Landmark(dragon, "flag", dragon.Place + besidePit);
        lasting.Landmarks.Add(flag);
        Tell("nlm", flag);
    }

    public void OnDragonWoken(Dragon dragon) => Tell("ms", new Fields(1).Put("s", true));

    public void OnDragonAsleep(Dragon dragon) => Tell("ms", new Fields(1).Put("s", false));
}
