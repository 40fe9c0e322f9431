// Builds the effects described in effects.json. Each part of an effect becomes a particle system.
static class EffectArt
{
    const string Folder = "art/effects/";

    // SVG units per game unit.
    public const float UnitsPerUnit = 160;

    // Depth offsets within an effect: just behind the unit it is on, under all units, in front of the units.
    public const float Behind = 0.05f,
        Under = 5;
    const float InFront = -2;

    // The depth of large, opaque pieces: over what lies flat, but under the discs on which legends stand, so that they hide nobody.
    public const float Low = 4;

    // Added to the depth for each unit that a low piece stands further back. Effects are scaled to their spell, to some three times
    // their size, but their depth is not.
    const float FootDepth = 3 * Game.Z_LAYERING_MULTIPLICATION_FACTOR;

    static readonly Lazy<Dictionary<string, EffectRecipe>> list = new(() => EffectRecipe.ReadAll(Folder + "effects.json"));
    static readonly Lazy<Json> sprites = new(() => Resources.ReadJson(Folder + "sprites.json"));

    public static Picture PictureOf(string sprite) => Pictures.Get($"{Folder}{sprite}.svg");

    public static Sprite Sprite(string name) => new(PictureOf(name)) { UnitsPerUnit = UnitsPerUnit };

    // For pictures that are drawn from above: lays them on the ground, below all units.
    public static SceneObject OnGround(this SceneObject flat)
    {
        flat.LocalPosition = flat.LocalPosition with { Z = Under };
        flat.LocalScale = new(1, Game.ELLIPSE_RATIO, 1);
        return flat;
    }

    // Stops the emitters; particles that are already in the air finish their life.
    public static void StopParticles(this SceneObject effect)
    {
        for (int i = 0; i < effect.Children.Count; i++)
            effect.Children[i].Find<Particles>()?.Stop(withChildren: false);
    }

    // The caller positions the effect and ends it.
    public static SceneObject Create(string name, string effect)
    {
        var art = Find(effect);
        var whole = new SceneObject(name);
        var teamTinted = new List<Particles>();
        foreach (var part in art.Parts)
        {
            string sprite = part.Sprites[0],
                layer = sprites.Value[sprite]["layer"].Text ?? "";
            bool isFlat = layer == "ground";
            var pieces = new Particles(part.SettingsFor(art.Lasting, isLocal: isFlat || art.Follows));
            var cloud = new SceneObject(sprite) { pieces };
            float depth =
                isFlat ? Under
                : layer == "back" ? Behind
                : layer == "sky" ? InFront
                : part.Low ? Low - part.At[1] * FootDepth
                : 0;
            cloud.LocalPosition = new(part.At[0], -part.At[1], depth);
            cloud.LocalScale = new(1, isFlat ? Game.ELLIPSE_RATIO : 1, 1);
            whole.Add(cloud);
            if (part.HasSideTint)
                teamTinted.Add(pieces);
        }
        if (teamTinted.Count > 0)
            whole.Add(new SideTint { clouds = [.. teamTinted] });
        return whole;
    }

    // The keys of the spells that have an effect. Lasting ones run until the server ends them.
    public static IEnumerable<(string Key, bool IsLasting)> Spells =>
        list.Value.Where(effect => effect.Value.Spell).Select(effect => (effect.Key, effect.Value.Lasting));

    // Seconds until the last particle is gone; for a lasting effect, the longest particle life.
    public static float LifeOf(string effect) => Find(effect).Parts.Select(part => part.FullLife).DefaultIfEmpty().Max();

    // Rasterises all particle pictures in advance at the given zoom, so that an effect is visible the first time it plays.
    public static IEnumerable<Task> Prepare(float pixelsPerUnit, int priority = 0) =>
        list
            .Value.Values.SelectMany(effect => effect.Parts)
            .SelectMany(part => part.Sprites.Select(sprite => (Name: sprite, Size: part.LargestSize)))
            .Distinct()
            .Select(piece => PictureOf(piece.Name).Prepare(pixelsPerUnit / UnitsPerUnit * piece.Size, priority));

    // The same for shots, marks, beams and all else that is no particle. Those that are shown larger get sharp a moment later.
    public static void PrepareObjects(float pixelsPerUnit, int priority)
    {
        var particles = list.Value.Values.SelectMany(effect => effect.Parts).SelectMany(part => part.Sprites).ToHashSet();
        foreach (string sprite in sprites.Value.Keys.Where(sprite => !particles.Contains(sprite)))
            _ = PictureOf(sprite).Prepare(pixelsPerUnit / UnitsPerUnit, priority);
    }

    static EffectRecipe Find(string effect)
    {
        if (list.Value.TryGetValue(effect, out var found))
            return found;
        Log.WarnOnce($"No effect \"{effect}\" in {Folder}effects.json");
        return EffectRecipe.Nothing;
    }
}
