namespace Engine;

/// <summary>A picture that fills the element's rectangle, or a solid colour if it has no picture.</summary>
public sealed class Image : Shape
{
    Picture? before;
    float changedAt,
        changeSeconds;

    public Image() => IsTouchable = true;

    public Image(string path)
        : this(Pictures.Get(path)) { }

    public Image(Picture picture)
        : this() => Picture = picture;

    public Picture? Picture { get; set; }

    /// <summary>Shown in place of the picture as long as it is set.</summary>
    public Picture? Override
    {
        get;
        set
        {
            field = value;
            before = null;
        }
    }

    /// <summary>The scale of nine-slice borders.</summary>
    /// <remarks>
    /// When null it is 1, unless the borders make up nearly the whole height. They then scale with the height, so that a gradient
    /// across a button or a bar stays intact.
    /// </remarks>
    public float? CornerScale { get; set; }

    public ImageFill Fill { get; set; }

    /// <summary>How much of it is shown, from 0 to 1.</summary>
    public float Share
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>Fits it into the rectangle instead of stretching it.</summary>
    public bool KeepsAspect { get; set; }
    public Material? Material { get; set; }

    // Whether its last draw was fully opaque.
    internal bool WasOpaque { get; set; }

    // Sets `Override` with a cross-fade. The old picture stays until the new one is rasterised.
    internal void FadeTo(Picture? picture, float seconds)
    {
        if (Override == picture)
            return;
        var last = Override ?? Picture;
        Override = picture;
        before = last;
        changedAt = Time.Real;
        changeSeconds = seconds;
    }

    protected internal override void Draw(Painter painter)
    {
        if (Color.A == 0 || Share == 0)
            return;
        painter.Material = Material;
        if ((Override ?? Picture) is not { } picture)
            new ImagePainter(painter, this, Color).DrawPlain();
        else
        {
            bool isThere = Draw(painter, picture, Color);
            float gone = (Time.Real - changedAt) / changeSeconds;
            if (before != null && (!isThere || gone < 1))
                Draw(painter, before, isThere ? Color.Fade(1 - gone) : Color);
        }
        painter.Material = null;
    }

    // Returns false while the picture is still being rasterised.
    bool Draw(Painter painter, Picture picture, Color color)
    {
        var pen = new ImagePainter(painter, this, color);
        var slice = Fill >= ImageFill.Clockwise ? null : NineSlice.Of(picture.Path);
        return slice == null ? pen.DrawWhole(picture) : pen.DrawSliced(picture, slice);
    }
}
