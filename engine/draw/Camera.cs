namespace Engine;

/// <summary>An orthographic camera. Several cameras draw over each other, the newest last.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> running = [];

    /// <summary>Game units from the middle to the upper edge.</summary>
    public float HalfHeight { get; set; } = 5;

    /// <summary>The clear colour; null for cameras that draw over others.</summary>
    public Color? Background { get; set; } = Color.Black;

    /// <summary>A post-processing material applied to the camera's whole image.</summary>
    public Material? Finish { get; set; }

    // The texture that the camera draws into while it has a post effect.
    [field: NotCloned]
    internal RenderTexture? PostEffectTexture { get; private set; }

    internal void PreparePostEffectTexture()
    {
        if (PostEffectTexture != null && (Finish == null || PostEffectTexture.Size != ScreenSize))
        {
            PostEffectTexture.Dispose();
            PostEffectTexture = null;
        }
        if (Finish != null)
            PostEffectTexture ??= new((int)ScreenSize.X, (int)ScreenSize.Y);
    }

    /// <summary>The first running camera in drawing order.</summary>
    public static Camera? Main => running.Count > 0 ? running[0] : null;

    internal static IReadOnlyList<Camera> Running => running;

    static Vector2 ScreenSize => Host.Current.ScreenSize;

    public float PixelsPerUnit => ScreenSize.Y / (2 * HalfHeight);

    /// <summary>The visible rectangle of the world.</summary>
    public Box Region
    {
        get
        {
            var half = new Vector2(HalfHeight * ScreenSize.X / ScreenSize.Y, HalfHeight);
            return new(new Vector2(Owner.X, Owner.Y) - half, half * 2);
        }
    }

    public bool Sees(in Box box) => Region.Overlaps(box);

    /// <summary>Screen positions are pixels from the lower left corner.</summary>
    public Vector2 ToScreen(Vector3 world) => (new Vector2(world.X, world.Y) - Region.Min) * PixelsPerUnit;

    public Vector3 ToWorld(Vector2 screen) => new(Region.Min + screen / PixelsPerUnit, 0);

    /// <summary>The pixels per unit at which pictures are rasterised.</summary>
    /// <remarks>When null it follows the zoom: pictures are stretched while the view zooms and rasterised again once it stops.</remarks>
    public float? Sharpness { get; set; }

    float SharpnessNow
    {
        get
        {
            if (Sharpness is { } chosen)
                return chosen;
            if (PixelsPerUnit != lastPixelsPerUnit)
            {
                lastPixelsPerUnit = PixelsPerUnit;
                restsSince = sharpness == 0 ? float.MinValue : Time.Real;
            }
            return sharpness = Time.Real - restsSince > 0.2f ? PixelsPerUnit : sharpness;
        }
    }

    [NotCloned]
    float lastPixelsPerUnit,
        restsSince,
        sharpness;

    internal View View
    {
        get
        {
            var region = Region;
            var toClip = Matrix4x4.CreateTranslation(-region.Center.X, -region.Center.Y, 0);
            return new(toClip * Matrix4x4.CreateScale(2 / region.Width, 2 / region.Height, 1), SharpnessNow * Host.Current.Detail, region)
            {
                Target = PostEffectTexture?.Id ?? 0,
                TargetWidth = (int)ScreenSize.X,
                Clear = Background,
            };
        }
    }

    protected internal override void Activated() => running.Add(this);

    protected internal override void Deactivated()
    {
        running.Remove(this);
        PostEffectTexture?.Dispose();
        PostEffectTexture = null;
    }
}
