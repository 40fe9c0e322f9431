// A coat of arms that falls into place, with a word on its ribbon.
sealed class OutcomeBadge : Component
{
    // Canvas units for a drawing unit, and the word's height in the drawing.
    const float Unit = 720 / 1080f,
        Letters = 58;

    const string Folder = "art/stage/",
        Title = "title"; // the bone that the word sits on

    readonly FigureImage figure;
    readonly Bone place;
    readonly SceneObject word;

    OutcomeBadge(FigureImage figure, SceneObject word)
    {
        this.figure = figure;
        this.word = word;
        place = figure.Skeleton.FindBone(Title)!;
    }

    // Rasterises it in the background, to be shown at this scale.
    public static Task Prepare(string name, float scale = 1, int priority = 0) =>
        RigModels.Prepare(Folder + name, RigModel.UnitsPerUnit * scale * Host.Current.ScreenSize.Y / 1080, priority);

    public static SceneObject Create(string name, string term, Place place)
    {
        var word = Texts.OverWorld(term, Place.Center(460 * Unit, 70 * Unit), Letters * Unit);
        word.Label.Outline = 5;
        var figure = new FigureImage(Folder + name);
        word.Add(new UITrackSkeletonBone { skeleton = figure, boneName = Title });
        return new(name, place) { figure, new OutcomeBadge(figure, word), word };
    }

    protected override void Created() => figure.Skeleton.EventReached += PlaySound;

    protected override void Activated()
    {
        figure.Skeleton.Set(0, "appear", loops: false);
        figure.Skeleton.Queue(0, "stand", loops: true);
        figure.Skeleton.Advance(0);
        PutWord();
    }

    // The animation's events are named after their sounds.
    static void PlaySound(string name)
    {
        float volume = name == "victory-banner" ? 0.8f : 1;
        SoundManager.PlaySoundInterface(name, volume: volume);
    }

    protected override void LateStep() => PutWord();

    void PutWord()
    {
        word.LocalAngle = place.Angle;
        word.LocalScale = new(place.Scale, 1);
    }
}
