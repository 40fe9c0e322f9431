namespace Engine;

/// <summary>Looks at the world without perspective. Several cameras draw one over the other, lower <c>Depth</c> first.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> running = [];

    /// <summary>Game units from the middle to the upper edge.</summary>
    public float HalfHeight { get; set; } = 5;
    public int Depth { get; set; }

    /// <summary>Fills the picture first; absent for cameras that draw over others.</summary>
    public Color? Background { get; set; } = Color.Black;

    /// <summary>Only drawables of these layers, all without a choice.</summary>
    public Func<int, bool>? SeesLayer { get; set; }

    /// <summary>A pass over the finished picture.</summary>
    public Material? Finish { get; set; }

    /// <summary>Draws into this texture instead of onto the screen.</summary>
    public RenderTexture? Target { get; set; }

    // Where the picture waits for its last pass.
    [field: NotCloned]
    internal RenderTexture? Backstage { get; private set; }

    internal void PrepareBackstage()
    {
        if (Backstage != null && (Finish == null || Target != null || Backstage.Size != ScreenSize))
        {
            Backstage.Dispose();
            Backstage = null;
        }
        if (Finish != null && Target == null)
            Backstage ??= new((int)ScreenSize.X, (int)ScreenSize.Y);
    }

    /// <summary>Of all running cameras the first in drawing order.</summary>
    public static Camera? Main => running.Count > 0 ? running[0] : null;

    internal static IReadOnlyList<Camera> Running => running;

    public Vector2 ScreenSize => Target?.Size ?? Host.Current.ScreenSize;

    public float PixelsPerUnit => ScreenSize.Y / (2 * HalfHeight);

    /// <summary>What it sees of the world.</summary>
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

    /// <summary>Pixels a unit for which pictures are made. Without a choice what is there is stretched while the view zooms, and gets sharp once it rests.</summary>
    public float? Sharpness { get; set; }

    float SharpnessNow
    {
        get
        {
            if (Sharpness is { } chosen)
                return chosen;
            if (PixelsPerUnit != lastPixelsPerUnit)
                (lastPixelsPerUnit, restsSince) = (PixelsPerUnit, sharpness == 0 ? float.MinValue : Time.Real);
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
                Target = (Target ?? Backstage)?.Id ?? 0,
                TargetWidth = (int)ScreenSize.X,
                Clear = Background,
            };
        }
    }

    protected internal override void Activated()
    {
        int at = running.FindIndex(c => c.Depth > Depth);
        running.Insert(at < 0 ? running.Count : at, this);
    }

    protected internal override void Deactivated()
    {
        running.Remove(this);
        Backstage?.Dispose();
        Backstage = null;
    }
}
