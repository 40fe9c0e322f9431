// A unit's portrait on a coloured background, in a frame.
static class FramedFace
{
    public static readonly Color Ground = "#6D56CC",
        AllyGround = "#2F8FE8",
        EnemyGround = "#E8483F";

    // Greys out the portraits of dead units.
    public static readonly Material Grey = new(
        """
        void main()
        {
            pixel = texture(picture, uv) * color;
            pixel.rgb = vec3(dot(pixel.rgb, vec3(0.24, 0.48, 0.12)));
        }
        """
    );

    // `cover` is drawn over the portrait but under the frame. Small portraits get thinner frames.
    public static SceneObject Create(Place place, Image face, Image frame, Image? ground = null, Image? cover = null)
    {
        frame.CornerScale = MathF.Min(place.Size.Y / 72, 0.85f);
        face.KeepsAspect = true;
        float edge = 6 * frame.CornerScale.Value;
        SceneObject Inside(Image image) => new("Inside", Place.Fill(edge, edge, edge, edge)) { image };

        var whole = new SceneObject("Face", place) { Inside(ground ?? new() { Color = Ground }), Inside(face) };
        if (cover != null)
            whole.Add(Inside(cover));
        whole.Add(new SceneObject("Frame", Place.Fill()) { frame });
        return whole;
    }
}
