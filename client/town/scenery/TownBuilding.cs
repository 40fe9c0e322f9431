/// A house with its lights, smoke and flags.
static class TownBuilding
{
    /// <summary>
    /// Reads the house from its map entry: a light is x, y, scale and colour, a chimney x and y, a
    /// flag its picture's name, x and y. These positions are relative to the house, because the
    /// parts become its children; only the house itself is placed in the town.
    /// </summary>
    public static SceneObject Create(Json building)
    {
        string name = building["name"].Text!;
        var house = new SceneObject(name) { new Sprite(TownMap.PictureOf(name)) };
        foreach (var light in building["lights"].Items)
            house.Add(
                new SceneObject("light")
                {
                    new Sprite(TownMap.PictureOf("light")) { Order = 2 },
                    new Flickering(Color.Parse(light[3].Text!)),
                }.At(light[0].Number, light[1].Number, light[2].Number)
            );
        foreach (var chimney in building["smoke"].Items)
            house.Add(new SceneObject("smoke") { new Particles(Smoke) { Order = 1 } }.At(chimney[0].Number, chimney[1].Number));
        foreach (var flag in building["flags"].Items)
            house.Add(new SceneObject("flag") { new WavingFlag(TownMap.PictureOf(flag[0].Text!)) { Order = 1 } }.At(flag[1].Number, flag[2].Number));
        return house.StandAt(new(building["x"].Number, building["y"].Number));
    }

    /// <summary>
    /// A puff every 0.8 seconds that lives 3.2 seconds keeps about four in the air per chimney. Its
    /// speed is written as 1.4 units spread over that life.
    /// </summary>
    static readonly ParticleSettings Smoke = new()
    {
        Pictures = [TownMap.PictureOf("smoke")],
        UnitsPerUnit = 100,
        Loops = true,
        Rate = 1 / 0.8f,
        Life = 3.2f,
        Speed = 1.4f / 3.2f,
        Spread = 10,
        Gravity = new(0.1f, 0),
        SizeOverLife = new() { { 0, 0.34f }, { 1, 0.95f } },
        ColorOverLife = new() { { 0, Color.Clear }, { 0.1f, Color.White.Fade(0.8f) }, { 1, Color.Clear } },
    };
}
