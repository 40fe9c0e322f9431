// Creates the `Unit` subclass for legends that have special behaviour; the others are plain units.
static class Legends
{
    public static Unit Create(string figure) =>
        figure switch
        {
            "cannonMan" => new CannonMan(),
            "elvenArcher" => new ElvenArcher(),
            "fighter" => new KnightBoy(),
            "giant" => new RockGiant(),
            "healer" => new Priestess(),
            "magician" => new Magician(),
            "ogre" => new Ogre(),
            "planterGirl" => new PlanterGirl(),
            "pyromaniac" => new Pyromaniac(),
            "treeEnt" => new TreeEnt { wispEffect = LegendPieces.Wisp() },
            _ => new Unit(),
        };
}
