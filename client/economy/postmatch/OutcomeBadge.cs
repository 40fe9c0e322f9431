// A coat of arms that falls into place, with a word on its ribbon.
sealed class OutcomeBadge : Component
{
    // Canvas units for a drawing unit, and the word's height in the drawing.
    const float Unit = 720 / 1080f,
        Letters = 58;

    // The bone that the word sits on, and the animation's events, which are named after their sounds.
    const string Title = "title";
    static readonly string[] sounds = ["swords-swosh", "swords-clang", "swords-fall", "victory-banner", "crack"];

    readonly FigureImage figure;
    readonly Bone place;
    readonly SceneObject word;

    OutcomeBadge(FigureImage figure, SceneObject word)
    {
        this.figure = figure;
        this.word = word;
        place = figure.Skeleton.FindBone(Title)!;
    }

    public static SceneObject Create(string name, string term, Place place)
    {
        var word = Texts.OverWorld(term, Place.Center(460 * Unit, 70 * Unit), Letters * Unit);
        word.Label.Outline = 5;
        var figure = new FigureImage($"art/stage/{name}");
        word.Add(new UITrackSkeletonBone { skeleton = figure, boneName = Title });
        return new(name, place)
        {
            figure,
            new PlaySoundsOnSkeletonEvents { events = [.. sounds.Select(Sound)] },
            new OutcomeBadge(figure, word),
            word,
        };
    }

    static PlaySoundsOnSkeletonEvents.SoundToPlayOnEvent Sound(string name) => new(name, Dice.Pick(SoundClips.VariantsOf(name)));

    protected override void Activated()
    {
        figure.Skeleton.Set(0, "appear", loops: false);
        figure.Skeleton.Queue(0, "stand", loops: true);
        figure.Skeleton.Advance(0);
        PutWord();
    }

    protected override void LateStep() => PutWord();

    void PutWord()
    {
        word.LocalAngle = place.Angle;
        word.LocalScale = new(place.Scale, 1);
    }
}
