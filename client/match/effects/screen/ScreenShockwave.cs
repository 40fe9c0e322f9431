// Distorts the camera's picture with expanding rings, for example when a base core explodes. Belongs on the camera's object.
public sealed class ScreenShockwave : Component
{
    // At this radius a ring has left the screen.
    const float maxShockwave = 1;

    // Lengths are fractions of the screen's height.
    const string Shader = """
        uniform vec4 shape; // ring width, amplitude, wavelength, aspect ratio
        uniform vec4 ripple1, ripple2, ripple3; // centre (xy) and radius (z)

        vec2 shift(vec4 ripple)
        {
            vec2 way = (uv - ripple.xy) * vec2(shape.w, 1.0);
            float far = length(way), off = (far - ripple.z * 1.3) / shape.x;
            float height = exp(-off * off * 6.0) * cos(off * shape.x / shape.z * 6.2832) * max(1.0 - ripple.z, 0.0);
            return way / max(far, 0.001) / vec2(shape.w, 1.0) * height * shape.y * 0.03;
        }

        void main() { pixel = texture(picture, uv - shift(ripple1) - shift(ripple2) - shift(ripple3)) * color; }
        """;

    static readonly string[] names = ["ripple1", "ripple2", "ripple3"];

    public float spread = 0.3f,
        amplitude = 0.8f,
        gap = 0.1f;

    // Radius gained per sixtieth of a second. It uses real time, because game time stops when a core explodes.
    public float progressSpeed = 0.01f;

    readonly Material shockwaveMaterial = new(Shader);
    readonly RippleClick[] ripples = [RippleClick.Idle, RippleClick.Idle, RippleClick.Idle];
    int next;

    // A ring: its centre and its radius.
    record struct RippleClick(float MouseX, float MouseY, float Progress)
    {
        public static readonly RippleClick Idle = new(0.5f, 0.5f, maxShockwave);
    }

    // `x` and `y` are fractions of the screen's width and height. A fourth ring replaces the oldest.
    public void SendShockwave(float x, float y)
    {
        ripples[next] = new(x, y, 0);
        next = (next + 1) % ripples.Length;
    }

    protected override void Step()
    {
        bool isAny = false;
        for (int i = 0; i < ripples.Length; i++)
        {
            ref var ripple = ref ripples[i];
            ripple.Progress = MathF.Min(ripple.Progress + progressSpeed * Time.RealStep * 60, maxShockwave);
            shockwaveMaterial[names[i]] = new(ripple.MouseX, ripple.MouseY, ripple.Progress, 0);
            isAny |= ripple.Progress < maxShockwave;
        }
        var screen = Host.Current.ScreenSize;
        shockwaveMaterial["shape"] = new(spread, amplitude, gap, screen.X / screen.Y);
        Owner.Find<Camera>()?.Finish = isAny ? shockwaveMaterial : null;
    }

    protected override void Deactivated() => Owner.Find<Camera>()?.Finish = null;
}
