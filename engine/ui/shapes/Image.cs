namespace Engine;

/// <summary>A picture that fills the element's rectangle, or a plain area without one.</summary>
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
        set => (field, before) = (value, null);
    }

    /// <summary>How large the borders are drawn. Absent: 1, but with the height where the borders make up nearly all of it, so that a gradient over a button or a bar stays whole.</summary>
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

    // Whether what it has drawn last lets nothing shine through.
    internal bool WasOpaque { get; set; }

    // Changes what is shown in place of the picture: softly in so many seconds, and not before it can be drawn.
    internal void Dress(Picture? picture, float seconds)
    {
        if (Override == picture)
            return;
        var last = Override ?? Picture;
        (Override, before) = (picture, last);
        (changedAt, changeSeconds) = (Time.Real, seconds);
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

    // False while its pixels are still being made.
    bool Draw(Painter painter, Picture picture, Color color)
    {
        var pen = new ImagePainter(painter, this, color);
        var slice = Fill >= ImageFill.Clockwise ? null : NineSlice.Of(picture.Path);
        return slice == null ? pen.DrawWhole(picture) : pen.DrawSliced(picture, slice);
    }
}
