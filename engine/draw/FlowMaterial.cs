namespace Engine;

/// <summary>A material that brightens, scrolls and tiles a picture within its edges: beams, shields, water.</summary>
public sealed class FlowMaterial : Material
{
    const string Code = """
        uniform vec4 light, flow;
        void main() {
            vec2 at = (uv - area.xy) / area.zw;
            at = fract(vec2(at.x, 1.0 - at.y) * flow.xy + flow.zw);
            vec2 edge = 0.5 / abs(area.zw * vec2(textureSize(picture, 0))); // beyond it lie other pictures
            at = clamp(vec2(at.x, 1.0 - at.y), edge, 1.0 - edge);
            pixel = texture(picture, area.xy + at * area.zw) * color * light;
        }
        """;

    public FlowMaterial()
        : base(Code)
    {
        Light = Color.White;
        Tiling = Vector2.One;
    }

    /// <summary>Multiplies the colours, which glow above 1.</summary>
    public Color Light
    {
        get => new(this["light"].X, this["light"].Y, this["light"].Z, this["light"].W);
        set => this["light"] = new(value.R, value.G, value.B, value.A);
    }

    /// <summary>How often the picture is repeated across and up.</summary>
    public Vector2 Tiling
    {
        get => new(this["flow"].X, this["flow"].Y);
        set => this["flow"] = new(value, Offset.X, Offset.Y);
    }

    /// <summary>The scroll position: the point of the picture shown in the lower left corner. Wraps at 1.</summary>
    public Vector2 Offset
    {
        get => new(this["flow"].Z, this["flow"].W);
        set => this["flow"] = new(Tiling, value.X, value.Y);
    }
}
