// Draws a map object as what stands there in a match.
sealed class MapObjectLook : Component
{
    /// <summary>
    /// Null until the first step, and Bounds is the default box for as long.
    /// </summary>
    SceneObject? look;
    (string Name, int Team, string Modifier) shown;

    // What one can click.
    public Box Bounds => look?.FindBelow<Drawable>()?.Bounds ?? default;

    /// <summary>
    /// Rebuilds the look only when name, team or modifier differ from what was last built. At first
    /// shown holds nulls, which a modifier of "" does not equal, so the first step builds a look
    /// and the use of it below holds.
    /// </summary>
    protected override void Step()
    {
        var piece = Owner.Find<MapObject>()!;
        if (shown != (Owner.Name, piece.team, piece.modifier))
        {
            shown = (Owner.Name, piece.team, piece.modifier);
            look?.DestroyNow();
            Owner.Add(look = Create(Owner.Name, piece.team, piece.modifier));
        }
        look!.Find<MapFixture>()!.UpdateSortingOrder();
    }

    /// <summary>
    /// Names must match exactly: while "Tower" is still being typed as "Towe", the foundation is
    /// shown.
    /// </summary>
    static SceneObject Create(string name, int team, string modifier)
    {
        // Only team 0 gets the own side's picture; 1 and -1 look the same. Figures ignore the
        // team.
        Sprite Built(string piece) => new(BattlefieldMap.PictureOf(piece, team == 0));
        Figure Alive(string figure) => new($"art/characters/{figure}");
        var look = new SceneObject("Look") { new MapFixture() };
        look.Add(
            name switch
            {
                "Nexus" => Built("core-base"),
                "Tower" => Built(modifier == "Back" ? "tower-back" : "tower-front"),
                "Barracks" => Built("barracks"),
                "Camp" => Alive(modifier == "camp-big" ? "creepJungle" : "frog"),
                "RiverMonster" => Alive("riverMonster"),
                "RiverDragon" => Alive("riverDragon"),
                _ => new Sprite(BattlefieldMap.PictureOf("foundation")), // the game has nothing of this name
            }
        );
        if (name == "Tower")
            look.Add(BattlefieldScenery.Foundation());
        if (name == "Nexus")
            look.Add(new SceneObject("Gem") { Built("core-gem") }.InFront());
        return look;
    }
}
