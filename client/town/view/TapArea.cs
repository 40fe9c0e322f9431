// Lets players tap something that stands in the town.
static class TapArea
{
    static readonly Color hoverOutline = Color.White;

    static readonly Material sunlit = new(
        """
        void main()
        {
            pixel = texture(picture, uv) * color;
            pixel.rgb = min(pixel.rgb * 1.2, pixel.aaa); // keeps outlines dark
        }
        """
    );

    // The box is in game units, relative to the parent.
    static SceneObject Create(string name, Box box, Action tapped) =>
        new(name, Place.Center(box.Center.X, box.Center.Y, box.Width, box.Height))
        {
            new Canvas(CanvasKind.World),
            new TouchArea(),
            new QuorvaleButton(tapped),
            new DragsTown(),
        };

    // All sprites of the thing become lighter under the pointer.
    public static SceneObject Create(string name, Box box, SceneObject thing, Action tapped)
    {
        void Light(Material? light)
        {
            foreach (var sprite in thing.FindAllBelow<Sprite>(withInactive: true))
                sprite.Material = light;
        }
        var area = Create(name, box, tapped);
        area.Add(new OnHover(() => Light(sunlit), () => Light(null)));
        return area;
    }

    public static SceneObject Create(string name, Box box, Figure figure, Action tapped)
    {
        var area = Create(name, box, tapped);
        area.Add(Outline(() => figure.Skeleton));
        return area;
    }

    // The figure's outline lights up under the pointer.
    public static OnHover Outline(Func<Skeleton> figure)
    {
        Color line = default;
        return new(() => (line, figure().Contour) = (figure().Contour, hoverOutline), () => figure().Contour = line);
    }
}
