// Creates the `Unit` subclass of each legend.
static class Legends
{
    // Without a skin a legend wears its first one.
    public static Unit Create(string figure, string? skin) =>
        figure switch
        {
            "blueNinja" => new BlueNinja { skin = Worn<BlueNinja.SkinType>(skin) },
            "cannonMan" => new CannonMan { skin = Worn<CannonMan.SkinType>(skin) },
            "elvenArcher" => new ElvenArcher { skin = Worn<ElvenArcher.SkinType>(skin) },
            "fighter" => new KnightBoy { skin = Worn<KnightBoy.SkinType>(skin) },
            "giant" => new RockGiant { skinType = Worn<RockGiant.SkinType>(skin) },
            "healer" => new Priestess { skin = Worn<Priestess.SkinType>(skin), walkAnimationCreepy = skin == "Royal" ? "Glide" : "" },
            "magician" => new Magician { skinType = Worn<Magician.SkinType>(skin) },
            "minotaur" => new Minotaur { skin = Worn<Minotaur.SkinType>(skin) },
            "ogre" => new Ogre { skin = Worn<Ogre.SkinType>(skin) },
            "planterGirl" => new PlanterGirl { skin = Worn<PlanterGirl.SkinType>(skin) },
            "pyromaniac" => new Pyromaniac { skin = Worn<Pyromaniac.SkinType>(skin) },
            "treeEnt" => new TreeEnt { skin = Worn<TreeEnt.SkinType>(skin), wispEffect = LegendPieces.Wisp() },
            "witchDoctor" => new WitchDoctor { skin = Worn<WitchDoctor.SkinType>(skin) },
            _ => new Unit(),
        };

    /// <summary>
    /// Parsing fails for null and for a name that the enum lacks, and then the result is the enum's
    /// zero value, which is its first member. Case matters: for the magician "Hatter" gives Hatter,
    /// but "hatter" gives Classic. Whoever adds a skin must therefore keep the default one first
    /// and spell the member exactly as the skin string does.
    /// </summary>
    static T Worn<T>(string? skin)
        where T : struct, Enum => Enum.TryParse(skin, out T worn) ? worn : default;
}
