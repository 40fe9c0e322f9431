using Quorvale;
using Quorvale.Api.Model;

// The faces of the legends that may train more now, on a strip that grows with their number.
sealed class PostMatchTrainingPoints : Component
{
    const int Most = 5;

    const float FaceWidth = 46,
        Margin = 54,
        SecondsBetweenFaces = 0.18f,
        GrowSeconds = 0.25f;

    public required Place background;
    public required Image[] profiles;

    public static SceneObject Create(Place place)
    {
        SceneObject[] faces = [.. Enumerable.Range(0, Most).Select(Face)];
        var strip = Place.Left(0, 0, Margin, FaceWidth + 8);
        var background = new SceneObject("Strip", strip) { Kit.Piece("panel"), Kit.Icon("book", Place.Left(8, 0, 38, 38)) };
        var panel = new SceneObject("Training points", place)
        {
            new PostMatchTrainingPoints { background = strip, profiles = [.. faces.Select(face => face.Image)] },
            background,
        };
        foreach (var face in faces)
            panel.Add(face);
        return panel;
    }

    static SceneObject Face(int number) =>
        new("Face", Place.Left(Margin - 4 + number * FaceWidth, 0, FaceWidth - 4, FaceWidth - 4))
        {
            new Image { KeepsAspect = true },
            Motions.Pop(),
        };

    public void Setup(MatchRedeemRewardData data)
    {
        int count = 0;
        foreach (var face in profiles)
            face.Owner.Active = false;
        foreach (var legend in LegendsWithPoints(data).Take(Most))
        {
            var face = profiles[count];
            face.Picture = AssetCache.GetProfile(legend.ChampionClass);
            After(SecondsBetweenFaces * ++count, () => Show(face));
        }
        float width = Margin + count * FaceWidth;
        this.Tween(Margin, width, GrowSeconds, now => background.Size = background.Size with { X = now }, Ease.Out);
    }

    static void Show(Image face)
    {
        face.Owner.Active = true;
        face.Owner.Find<Animator>()!.Play("Pop");
    }

    public static IEnumerable<Champion> LegendsWithPoints(MatchRedeemRewardData data) =>
        from reward in data.Rewards ?? []
        where reward.ChampionKey != null && reward.ChampionTrainingPoints > 0
        let legend = State.champions.t.GetValueOrDefault(reward.ChampionKey!)
        where legend != null
        select legend;
}
