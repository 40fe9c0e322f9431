// Makes what the art's list of effects describes: every part of an effect becomes a cloud of particles.
static class EffectArt
{
    const string Folder = "art/effects/";

    // Drawing units that make one game unit.
    public const float UnitsPerUnit = 160;

    // Depths against the effect's own: behind the unit on whose place it stands, under all units, and before them.
    public const float Behind = 0.05f,
        Under = 5;
    const float Before = -2;

    static readonly Lazy<Json> list = new(() => Resources.ReadJson(Folder + "effects.json"));

    public static Picture PictureOf(string sprite) => Pictures.Get($"{Folder}{sprite}.svg");

    public static Sprite Sprite(string name) => new(PictureOf(name)) { UnitsPerUnit = UnitsPerUnit };

    // Its user says where it goes and when it ends.
    public static SceneObject Create(string name, string effect)
    {
        var art = Find(effect);
        var whole = new SceneObject(name);
        var sided = new List<Particles>();
        foreach (var part in art["parts"].Items)
        {
            string sprite = part["sprites"][0].Text!,
                layer = list.Value["sprites"][sprite]["layer"].Text ?? "";
            bool isFlat = layer == "ground";
            var pieces = new Particles(EffectPart.Read(part, art["lasting"].IsTrue, isLocal: isFlat || art["follows"].IsTrue));
            var cloud = new SceneObject(sprite) { pieces };
            float depth =
                isFlat ? Under
                : layer == "back" ? Behind
                : layer == "sky" ? Before
                : 0;
            cloud.LocalPosition = new(part["at"][0].Number, -part["at"][1].Number, depth);
            cloud.LocalScale = new(1, isFlat ? Game.ELLIPSE_RATIO : 1, 1);
            whole.Add(cloud);
            if (part["tint"].Text == EffectPart.Side)
                sided.Add(pieces);
        }
        if (sided.Count > 0)
            whole.Add(new SideTint { clouds = [.. sided] });
        return whole;
    }

    // The spells that show something, by their keys; some until the server ends them.
    public static IEnumerable<(string Key, bool IsLasting)> Spells =>
        list.Value["effects"].Keys.Where(key => Find(key)["spell"].IsTrue).Select(key => (key, Find(key)["lasting"].IsTrue));

    // Seconds until its last piece is gone; of lasting effects those of its longest piece.
    public static float LifeOf(string effect) => Find(effect)["parts"].Items.Max(EffectPart.LifeOf);

    // Draws all pieces at the size that they have with so many pixels a game unit, so that the first hit is seen at once.
    public static IEnumerable<Task> Prepare(float pixelsPerUnit, int priority = 0) =>
        list.Value["effects"]
            .Items.SelectMany(effect => effect["parts"].Items)
            .SelectMany(part => part["sprites"].Items.Select(sprite => (Name: sprite.Text!, Size: EffectPart.LargestSize(part))))
            .Distinct()
            .Select(piece => PictureOf(piece.Name).Prepare(pixelsPerUnit / UnitsPerUnit * piece.Size, priority));

    static Json Find(string effect)
    {
        var found = list.Value["effects"][effect];
        if (!found.Exists)
            Log.WarnOnce($"No effect \"{effect}\" in {Folder}effects.json");
        return found;
    }
}
