using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Collects a frame's quads in order; the host then draws it in as few calls as textures allow.</summary>
public sealed class Painter
{
    // Indices have 16 bits, so a draw call must stay within a block of this many quads.
    internal const int QuadsInBlock = 16384;

    internal struct Call
    {
        public int View,
            Texture,
            FirstQuad,
            Quads;
        public Material? Material;
        public Box Area;
        public Box? Clip;
    }

    internal Vertex[] vertices = new Vertex[4 * 4096];
    internal readonly List<Call> calls = [];
    internal readonly List<View> views = [];
    internal int quads;

    int texture = -1;
    Material? material;
    Box area;
    Box? clip;
    bool isOpen;

    public View View { get; private set; } = new(Matrix4x4.Identity, 1, default);

    internal void Begin()
    {
        calls.Clear();
        views.Clear();
        quads = 0;
        isOpen = false;
        clip = null;
        material = null;
    }

    /// <summary>Sets the view for all following quads.</summary>
    public void Look(View view)
    {
        View = view;
        views.Add(view);
        isOpen = false;
    }

    /// <summary>The scissor rectangle in screen pixels; null for none.</summary>
    public Box? Clip
    {
        get => clip;
        set
        {
            isOpen &= clip == value;
            clip = value;
        }
    }

    public Material? Material
    {
        set
        {
            isOpen &= material == value;
            material = value;
        }
    }

    // The current picture's rectangle on its texture, passed to materials.
    internal Box Area
    {
        set
        {
            if (material == null || area == value)
                return;
            area = value;
            isOpen = false;
        }
    }

    /// <summary>Adds a quad and returns its four vertices, to be filled in order around it.</summary>
    public Span<Vertex> Quad(int texture)
    {
        if (!isOpen || texture != this.texture || quads % QuadsInBlock == 0)
            Open(texture);
        int at = quads++ * 4;
        if (at + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        CollectionsMarshal.AsSpan(calls)[^1].Quads++;
        return MemoryMarshal.CreateSpan(ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(vertices), at), 4);
    }

    void Open(int texture)
    {
        this.texture = texture;
        isOpen = true;
        calls.Add(
            new()
            {
                View = views.Count - 1,
                Texture = texture,
                FirstQuad = quads,
                Material = material,
                Area = area,
                Clip = clip,
            }
        );
    }

    // Call when the last quad covers the whole screen: drops the earlier draw calls that it hides.
    internal void DropHidden()
    {
        int kept = 0;
        for (int i = 0; i < calls.Count; i++)
            if (i == calls.Count - 1 || views[calls[i].View].Target != 0)
                calls[kept++] = calls[i];
        calls.RemoveRange(kept, calls.Count - kept);
    }

    /// <summary>Adds a rectangle given in local space; <c>place</c> transforms it into the view.</summary>
    public void Quad(int texture, in Matrix4x4 place, in Box box, in Box spots, uint color)
    {
        Area = spots;
        var across = new Vector2(place.M11, place.M12);
        var up = new Vector2(place.M21, place.M22);
        var origin = new Vector2(place.M41, place.M42);
        var left = across * box.Left + origin;
        var right = across * box.Right + origin;
        var bottom = up * box.Bottom;
        var top = up * box.Top;
        Quad(texture, left + top, left + bottom, right + bottom, right + top, spots, color);
    }

    // Adds a quad by the places of its corners, round from the picture's upper left one.
    internal void Quad(int texture, Vector2 topLeft, Vector2 bottomLeft, Vector2 bottomRight, Vector2 topRight, in Box spots, uint color)
    {
        var corners = Quad(texture);
        // texture coordinates have y down, positions y up
        corners[0] = new()
        {
            Position = topLeft,
            Spot = spots.Min,
            Color = color,
        };
        corners[1] = new()
        {
            Position = bottomLeft,
            Spot = new(spots.Left, spots.Top),
            Color = color,
        };
        corners[2] = new()
        {
            Position = bottomRight,
            Spot = spots.Max,
            Color = color,
        };
        corners[3] = new()
        {
            Position = topRight,
            Spot = new(spots.Right, spots.Bottom),
            Color = color,
        };
    }

    /// <summary>Adds a picture with its origin at <c>place</c>; <c>unit</c> is the local length of one drawing unit.</summary>
    public void Picture(Picture picture, in Matrix4x4 place, float unit, Color color)
    {
        float stretch = MathF.Sqrt(place.M11 * place.M11 + place.M12 * place.M12);
        if (picture.At(View.PixelsPerUnit * stretch * unit) is not { } raster)
            return;
        Quad(raster.Texture, place, raster.Box * unit, raster.Spots, color.Pack());
    }
}
