// Colours a shield and lets bands of light glide over it.
public sealed class ShieldOffsetMat : Component
{
    // Keeps the picture's white reflections white.
    const string Shader = """
        uniform vec4 light, offset;
        void main() {
            vec4 skin = texture(picture, uv);
            float shine = smoothstep(0.85, 1.0, min(skin.r, skin.b) / max(skin.a, 0.001));
            float band = pow(0.5 + 0.5 * sin(((uv.y - area.y) / area.w * 2.0 + offset.y) * 6.2832), 6.0);
            pixel = vec4(mix(light.rgb, vec3(1.0), max(shine, 0.6 * band)), 1.0) * skin.a * (1.0 + band) * color.a;
        }
        """;

    // By the shield's strength.
    static readonly Color originalColor = "#F24CCB",
        yellowColor = "#FFD35C",
        redColor = "#FF6A5A";

    public required Sprite renderer;

    /// <summary>
    /// One for each component, so that every shield has its own colour and band position.
    /// </summary>
    readonly Material propBlock = new(Shader);
    float offset;

    /// <summary>
    /// The renderer has to be assigned in the initialiser, before this runs.
    /// </summary>
    protected override void Created() => renderer.Material = propBlock;

    protected override void Step()
    {
        offset += Time.Step;
        // The shader multiplies the offset by a full turn, so wrapping from 1 to 0 causes no
        // visible jump, and the bands repeat once per second.
        propBlock["offset"] = new(0, offset % 1, 0, 0);
    }

    public Color CurrentColor { get; private set; }

    // 3 is full strength, 2 damaged, 1 nearly broken.
    public void ChangeShieldColor(int durability)
    {
        CurrentColor = durability switch
        {
            1 => redColor,
            2 => yellowColor,
            3 => originalColor,
            _ => Color.White,
        };
        // The shader reads only the RGB of the light. Opacity comes from the picture and the
        // sprite's colour, which DivineProtectionEffect lowers as the shield vanishes.
        propBlock["light"] = new(CurrentColor.R, CurrentColor.G, CurrentColor.B, 1);
    }
}
