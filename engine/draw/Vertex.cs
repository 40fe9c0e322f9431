using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One corner of a quad, as it is sent to the graphics card.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector2 Position,
        Spot; // texture coordinates, 0 to 1 from the upper left corner
    public uint Color;
}
