/// A unit's face before a coloured ground, in a frame.
static class FramedFace
{
    static readonly Color ground = "#6D56CC";

    /// Takes the colours out of the faces of the dead.
    public static readonly Material Grey = new(
        """
        #version 330
        in vec2 uv;
        in vec4 color;
        uniform sampler2D picture;
        out vec4 pixel;
        void main()
        {
            pixel = texture(picture, uv) * color;
            pixel.rgb = vec3(dot(pixel.rgb, vec3(0.24, 0.48, 0.12)));
        }
        """
    );

    /// `cover` lies over the face, but inside the frame.
    public static SceneObject Create(Place place, Image face, Image frame, params Image[] cover)
    {
        SceneObject Inside(Image image) => new("Inside", Place.Fill(6, 6, 6, 6)) { image };

        var whole = new SceneObject("Face", place) { Inside(new() { Color = ground }), Inside(face) };
        foreach (var image in cover)
            whole.Add(Inside(image));
        whole.Add(new SceneObject("Frame", Place.Fill()) { frame });
        return whole;
    }
}
