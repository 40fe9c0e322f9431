// A legend on the strategy board.
sealed class StrategyPortrait : Component
{
    /// <summary>
    /// Also the cell size of the roster's grid in StrategyScreen.
    /// </summary>
    public const float Size = 100;

    public required Image picture;
    public required Label name;

    /// <summary>
    /// The legend's key, under which StrategyMenu files the portrait; empty until Show.
    /// </summary>
    public string championId = "";

    public static SceneObject Create()
    {
        var name = Texts.OverWorld("", Place.Bottom(0, 0, Size, 20), 14);
        var picture = new Image { KeepsAspect = true };
        // The pop sits on the face, below the root whose scale MoveTo sets, so Land has to look
        // for the Animator below the owner.
        var face = new SceneObject("Face", Place.Fill())
        {
            Kit.Piece("portrait"),
            Motions.Pop(),
            new SceneObject("Picture", Place.Fill(10, 10, 10, 10)) { picture },
        };
        return new("Portrait", Place.Center(Size, Size))
        {
            new StrategyPortrait { picture = picture, name = name.Label },
            new QuorvaleButton(),
            face,
            name,
        };
    }

    public void Show(Champion legend)
    {
        championId = legend.Key!;
        // StrategyMenu copies the label's text to the spot on which the portrait lies.
        name.Text = Owner.Name = legend.Name?.ToUpperInvariant() ?? "";
        picture.Picture = AssetCache.GetProfile(legend.ChampionClass);
    }

    // `position` is measured from the parent's centre.
    public void MoveTo(SceneObject parent, Vector2 position, float scale)
    {
        // During a drag the parent stays the map and only the offset changes. A new parent first
        // gets a fresh centred place, so that the offset counts from its centre.
        if (Owner.Parent != parent)
        {
            Owner.Place = Place.Center(Size, Size);
            parent.Add(Owner);
        }
        Owner.Place!.Offset = position;
        Owner.LocalScale = new(scale);
    }

    public void Land() => Owner.FindBelow<Animator>()!.Play("Pop");
}
