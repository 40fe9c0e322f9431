using Quorvale.Api.Model;

/// A legend that is about to fight.
sealed class PreGameCard : Component
{
    const float Width = 132,
        Height = 172;

    /// Canvas units for a game unit, and how high the tallest may be.
    const float Scale = 62,
        Room = 122;

    public required SceneObject stage;
    public required Label title;

    /// Team B looks to the left.
    public required bool isMirrored;

    public static SceneObject Create(bool isMirrored)
    {
        var name = Texts.Name("", Place.Fill(8, Height - 38, 8, 6), TextAlign.Center);
        var stage = new SceneObject("Stage", Place.Bottom(0, 46, 0, 0));
        return new("Card", Place.Center(Width, Height))
        {
            new PreGameCard { stage = stage, title = name.Label, isMirrored = isMirrored },
            new SceneObject("Back", Place.Fill()) { Kit.Piece("card-back-common") },
            new SceneObject("Inside", Place.Fill(5, 5, 5, 5)) { new Clip(), stage },
            new SceneObject("Frame", Place.Fill()) { Kit.Piece("card-frame-common") },
            name,
        };
    }

    public void Show(Champion legend)
    {
        title.Text = legend.Name ?? "";
        var figure = new Figure($"art/characters/{legend.ChampionClass}", Skin.GetSkinByKey(legend.CurrentSkin)?.Prefab);
        figure.Skeleton.Set(0, "Stand", loops: true);
        stage.Add(figure);
        float scale = MathF.Min(Scale, Room / figure.Skeleton.Model.Box.Top);
        stage.LocalScale = new(isMirrored ? -scale : scale, scale, 1);
        Owner.Active = true;
    }
}
