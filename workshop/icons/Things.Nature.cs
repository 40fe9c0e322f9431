/*
 * Draws rocks, clouds, flowers, a thistle and roots round a given point. Rock, cloud and root keep
 * their outline in a static path that is built once and used for each drawing, while the methods
 * add place, size and colour. A tone left null falls back to the usual one of its kind.
 */
using SkiaSharp;
using static Motifs;
using static Shapes;

// Rocks, clouds and plants.
static partial class Things
{
    /// <summary>
    /// Shared by all calls of Rock. An SKPath can be changed in place, so altering or disposing of
    /// it would spoil the rocks drawn afterwards.
    /// </summary>
    public static SKPath RockShape = Rounded("M-8 -17L7 -18L17 -8L18 6L9 17L-7 18L-18 8L-17 -7Z", 1.6f);

    public static void Rock(Drawing a, float x, float y, float scale, float degrees = 0, Tone? tone = null)
    {
        tone ??= Granite;
        using (a.At(x, y, scale, degrees))
        {
            a.Part(RockShape, tone, -1, 0, 0);
            a.Fill(RockShape.Within(Shape("M18 -10L8 0L4 20L30 20V-10Z")), tone.Shade);
            a.Fill(RockShape.Within(Shape("M4 20L8 0L-6 4L-20 10L-10 24Z")), Mix(tone.Base, tone.Shade, .45f));
            a.Fill(RockShape.Within(Shape("M-20 -8L-8 -19L8 -20L4 -10L-9 -5Z")), tone.Light);
            // At scales line widths too, so dividing by the scale keeps the crack 1.3 wide on the
            // sheet: at scale .9 it is drawn 1.44 wide.
            a.Line("M8 0L4 9", Ink, 1.3f / scale, .5f);
        }
    }

    /// <summary>
    /// The box gives the cloud a flat foot at y = 12.5 and fills the hollows between the circles,
    /// which end at 12 or higher.
    /// </summary>
    public static SKPath CloudShape = Circle(-11, 3, 9)
        .Union(Circle(0, -4, 12))
        .Union(Circle(12, 2, 9.5f))
        .Union(Box(-17, 2, 36, 10.5f, 5));

    public static void Cloud(Drawing a, float x, float y, float scale, Tone? tone = null)
    {
        using (a.At(x, y, scale, 0))
            a.Part(CloudShape, tone ?? Cream, -1, 2.6f, 1.2f);
    }

    public static void Flower(
        Drawing a,
        float x,
        float y,
        float radius,
        int petals,
        Tone petal,
        Tone middle,
        float width = .46f,
        float degrees = 0
    )
    {
        // Five petals stand 72 degrees apart; 360f keeps the fraction for counts such as 7. A
        // petal reaches from .14 to 1.1 of the radius, so its tip goes a tenth beyond, and the
        // middle, .34 wide, hides the inner ends. With no petals only the middle is drawn.
        for (int i = 0; i < petals; i++)
            using (a.At(x, y, 1, degrees + i * 360f / petals))
                a.Part(Ellipse(0, -radius * .62f, radius * width, radius * .48f), petal, 1.3f, radius * .1f, radius * .06f);
        a.Part(Circle(x, y, radius * .34f), middle, 1.3f, radius * .12f, radius * .06f);
    }

    public static void Thistle(Drawing a, float x, float y, float scale)
    {
        using (a.At(x, y, scale, 0))
        {
            a.Part(Stroke("M0 22C-2 16 2 12 0 6", 5), Moss, -1, 1.2f, .7f);
            Leaf(a, -11, 17, .64f, -62);
            Leaf(a, 11, 17, .64f, 62);
            foreach (var r in new[] { -50f, -25f, 0f, 25f, 50f })
                using (a.At(0, -4, 1, r))
                    a.Part(Rounded("M-4.5 -7L0 -20L4.5 -7Z", .7f), Pink, 1.3f, 1.3f, .8f);
            // The head comes after stem, leaves and spikes, whose inner ends it covers.
            a.Part(Shape("M0 -14C10 -14 15 -8 14 0C13 8 8 11 0 11S-13 8 -14 0C-15 -8 -10 -14 0 -14Z"), Green, -1, 2.8f, 1.4f);
            a.Line("M-6 -13C-8 -10 -9 -8 -9 -6M6 -13C8 -10 9 -8 9 -6", Green.Shade, 2);
            a.Fill(Shape("M-13.3 -4Q0 -8 13.3 -4L13 4Q0 0 -13 4Z"), Ink, .85f);
            foreach (var q in new[] { -1f, 1f })
                a.Fill(Rounded("M2.5 -2.5L9 -5V.5L4 1.5Z", .8f).Stretched(q, 1), "#FFE27A");
            a.Part(Circle(0, 6.5f, 2.6f), new("#35713B", "#24502C", "#5FAE5A"), 1, 0, 0);
        }
    }

    public static SKPath RootShape = Shape(
        "M-5 22C-6 8 -3 -2 4 -9C8 -13 9 -17 5 -18C2 -18.5 0 -16 .5 -13C-4 -16 -1 -24 6 -24C15 -24 17 -14 12 -6C6 3 5 12 7 22Z"
    );

    public static void Root(Drawing a, float x, float y, float scale, float degrees, float stretch = 1, Tone? tone = null)
    {
        using (a.At(x, y, scale, degrees, stretch))
            a.Part(RootShape, tone ?? Bark, -1, 2, 1.1f);
    }
}
