/*
 * Turns the quads that a `Painter` has recorded into OpenGL draw calls, through Raylib's `Rlgl`,
 * and makes the textures and targets they refer to. `Draw` first uploads all vertices, then goes
 * through the calls in order, beginning each view before its calls are drawn. Vertex blocks, the
 * index buffer and compiled programs are made when first needed and kept for later frames. All of
 * it needs the window's OpenGL context, so it must run on the thread where that is current.
 */
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Engine;

// Textures, shaders and quads on the graphics card.
sealed unsafe class WindowGraphics : IGraphics
{
    const int Float = 0x1406,
        UnsignedByte = 0x1401;

    /// <summary>
    /// The three locations must match the attributes set in `CreateBlock`, and `uv` and `color` the
    /// inputs declared in `FragmentHead`.
    /// </summary>
    const string VertexShader = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 spot;
        layout(location = 2) in vec4 tint;
        uniform mat4 view;
        out vec2 uv;
        out vec4 color;
        void main() { uv = spot; color = tint; gl_Position = view * vec4(place, 0.0, 1.0); }
        """;

    // What `Material` promises to every fragment shader.
    const string FragmentHead = """
        #version 330
        in vec2 uv;
        in vec4 color;
        uniform sampler2D picture;
        uniform vec4 area;
        uniform float time;
        out vec4 pixel;

        """;
    const string PlainFragment = "void main() { pixel = texture(picture, uv) * color; }";

    /// <summary>
    /// The numbers are uniform locations. OpenGL gives -1 for a name that the program doesn't use,
    /// and `SetValues` skips those.
    /// </summary>
    sealed record Shader(uint Program, int View, int Area, int Time)
    {
        /// <summary>
        /// Locations of the material's own values, looked up once per name; -1 is remembered too.
        /// </summary>
        public Dictionary<string, int> Places { get; } = [];
    }

    /// <summary>
    /// The key is the fragment's source text, so materials with equal text share one program.
    /// </summary>
    readonly Dictionary<string, Shader> shaders = [];
    /// <summary>
    /// By the number of the target's texture, which also stands for the target in `View.Target`.
    /// </summary>
    readonly Dictionary<int, (uint Frame, int Height)> targets = [];
    readonly List<(uint Array, uint Vertices)> blocks = [];
    uint indices;

    /// <summary>
    /// Two triangles for each quad, from its four corners: quad 1 has vertices 4 to 7 and gets 4,
    /// 5, 6, 4, 6, 7. Every block starts again at vertex 0, so one buffer serves them all, but the
    /// 16-bit numbers allow at most 16384 quads in a block.
    /// </summary>
    static uint CreateIndices()
    {
        var order = new ushort[Painter.QuadsInBlock * 6];
        for (int i = 0; i < Painter.QuadsInBlock; i++)
        {
            int corner = i * 4;
            ReadOnlySpan<int> two = [0, 1, 2, 0, 2, 3];
            for (int j = 0; j < 6; j++)
                order[i * 6 + j] = (ushort)(corner + two[j]);
        }
        fixed (ushort* data = order)
            return Rlgl.LoadVertexBufferElement(data, order.Length * sizeof(ushort), false);
    }

    public int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, bool isSmooth = true)
    {
        uint id;
        // Without pixels the card only reserves the memory, as `CreateTarget` wants; the content
        // is undefined until something is drawn or cleared there.
        fixed (byte* data = pixels)
            id = Rlgl.LoadTexture(pixels.IsEmpty ? null : data, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        const int magnify = 0x2800,
            minify = 0x2801,
            wrapAcross = 0x2802,
            wrapDown = 0x2803,
            nearest = 0x2600,
            linear = 0x2601,
            clamp = 0x812F;
        Rlgl.TextureParameters(id, magnify, isSmooth ? linear : nearest);
        // Only one mipmap level is loaded, so the filter for shrinking must be one that needs no
        // others.
        Rlgl.TextureParameters(id, minify, isSmooth ? linear : nearest);
        Rlgl.TextureParameters(id, wrapAcross, clamp);
        Rlgl.TextureParameters(id, wrapDown, clamp);
        return (int)id;
    }

    public void UpdateTexture(int texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* data = pixels)
            Rlgl.UpdateTexture((uint)texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, data);
    }

    public void DeleteTexture(int texture) => Rlgl.UnloadTexture((uint)texture);

    public int CreateTarget(int width, int height)
    {
        int texture = CreateTexture(width, height, []);
        uint frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, (uint)texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        targets[texture] = (frame, height);
        return texture;
    }

    /// <summary>
    /// For a texture that is no target, only the texture is deleted.
    /// </summary>
    public void DeleteTarget(int texture)
    {
        if (targets.Remove(texture, out var target))
            Rlgl.UnloadFramebuffer(target.Frame);
        DeleteTexture(texture);
    }

    // Draws the painter's quads. The screen is `width` × `height` pixels.
    public void Draw(Painter painter, int width, int height)
    {
        // Sends off what Raylib has gathered itself, before the state it relies on changes.
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        const int one = 1,
            oneMinusAlpha = 0x0303,
            add = 0x8006;
        // Colours count as already multiplied by their alpha: half-transparent white is 0.5 in all
        // four channels. The factors come before the mode, which applies them.
        Rlgl.SetBlendFactors(one, oneMinusAlpha, add);
        Rlgl.SetBlendMode(BlendMode.Custom);
        Upload(painter);
        int view = -1;
        foreach (ref readonly var call in CollectionsMarshal.AsSpan(painter.calls))
        {
            // Also begins views without calls, so that they are still cleared: with calls in views
            // 0 and 2 only, view 1 is begun between them. This relies on calls being sorted by
            // view.
            for (; view < call.View; view++)
                Begin(painter.views[view + 1], width, height);
            Draw(painter, call);
        }
        // Views after the last call may still have to be cleared.
        for (; view < painter.views.Count - 1; view++)
            Begin(painter.views[view + 1], width, height);
        // Leaves the screen as the target and ordinary alpha blending for whatever Raylib draws
        // next.
        Rlgl.DisableScissorTest();
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    void Begin(View view, int width, int height)
    {
        if (view.Target == 0)
        {
            Rlgl.DisableFramebuffer();
            Rlgl.Viewport(0, 0, width, height);
        }
        else
        {
            Rlgl.EnableFramebuffer(targets[view.Target].Frame);
            Rlgl.Viewport(0, 0, view.TargetWidth, targets[view.Target].Height);
        }
        if (view.Clear is not { } color)
            return;
        // A scissor left by an earlier call would limit the clearing to its rectangle.
        Rlgl.DisableScissorTest();
        // Red is in the lowest byte: 0xFF000080 is a red of 128 with full alpha.
        uint bits = color.Pack();
        Rlgl.ClearColor((byte)bits, (byte)(bits >> 8), (byte)(bits >> 16), (byte)(bits >> 24));
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>
    /// Spreads the vertices over blocks of fixed size, adding blocks as the painter grows. Only the
    /// used part of the last one is written.
    /// </summary>
    void Upload(Painter painter)
    {
        int vertexSize = sizeof(Vertex),
            blockSize = Painter.QuadsInBlock * 4 * vertexSize;
        fixed (Vertex* vertices = painter.vertices)
            for (int done = 0, block = 0; done < painter.quads; done += Painter.QuadsInBlock, block++)
            {
                if (block == blocks.Count)
                    blocks.Add(CreateBlock(blockSize));
                int quads = Math.Min(Painter.QuadsInBlock, painter.quads - done);
                Rlgl.UpdateVertexBuffer(blocks[block].Vertices, vertices + done * 4, quads * 4 * vertexSize, 0);
            }
    }

    (uint, uint) CreateBlock(int size)
    {
        uint array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint vertices = Rlgl.LoadVertexBuffer(null, size, true);
        int stride = sizeof(Vertex);
        // Offsets in bytes: two floats at 0, two at 8, four bytes at 16, which are scaled to 0..1.
        // They must follow the layout of `Vertex`.
        Rlgl.SetVertexAttribute(0, 2, Float, false, stride, 0);
        Rlgl.SetVertexAttribute(1, 2, Float, false, stride, 8);
        Rlgl.SetVertexAttribute(2, 4, UnsignedByte, true, stride, 16);
        for (uint i = 0; i < 3; i++)
            Rlgl.EnableVertexAttribute(i);
        if (indices == 0)
            indices = CreateIndices();
        // The vertex array remembers the index buffer bound while it is enabled, so this must come
        // before it is disabled.
        Rlgl.EnableVertexBufferElement(indices);
        Rlgl.DisableVertexArray();
        return (array, vertices);
    }

    void Draw(Painter painter, in Painter.Call call)
    {
        var view = painter.views[call.View];
        var shader = ShaderOf(call.Material);
        Rlgl.EnableShader(shader.Program);
        // `Matrix4x4` is made for row vectors, while the shader multiplies a column vector from
        // the left.
        Rlgl.SetUniformMatrix(shader.View, Matrix4x4.Transpose(view.Matrix));
        if (call.Material != null)
            SetValues(shader, call.Material, call.Area);
        if (call.Clip is { } clip)
        {
            Rlgl.EnableScissorTest();
            var (corner, size) = (Vector2.Round(clip.Min), Vector2.Round(clip.Size));
            Rlgl.Scissor((int)corner.X, (int)corner.Y, (int)size.X, (int)size.Y);
        }
        else
            Rlgl.DisableScissorTest();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture((uint)call.Texture);
        // A call must lie within one block, since only one array is bound. With 1000 quads in a
        // block, quad 2003 would be in block 2, from index 18 on.
        Rlgl.EnableVertexArray(blocks[call.FirstQuad / Painter.QuadsInBlock].Array);
        Rlgl.DrawVertexArrayElements(call.FirstQuad % Painter.QuadsInBlock * 6, call.Quads * 6, null);
    }

    Shader ShaderOf(Material? material)
    {
        string fragment = material?.Fragment ?? PlainFragment;
        if (shaders.TryGetValue(fragment, out var known))
            return known;
        uint program = Load(fragment);
        if (program == 0)
        {
            Log.Error($"A material does not compile and is drawn plain: {fragment}");
            program = Load(PlainFragment);
        }
        // Stored under the material's own text even when the plain program replaces it, so the
        // error is logged once and not in every frame.
        return shaders[fragment] = new(program, Locate(program, "view"), Locate(program, "area"), Locate(program, "time"));
    }

    static uint Load(string fragment)
    {
        // C code reads the text up to a zero byte, which `GetBytes` doesn't add.
        fixed (byte* vertexCode = Encoding.UTF8.GetBytes(VertexShader + "\0"))
        fixed (byte* fragmentCode = Encoding.UTF8.GetBytes(FragmentHead + fragment + "\0"))
            return Rlgl.LoadShaderCode((sbyte*)vertexCode, (sbyte*)fragmentCode);
    }

    static int Locate(uint program, string name)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(name + "\0"))
            return Rlgl.GetLocationUniform(program, (sbyte*)text);
    }

    static void SetValues(Shader shader, Material material, Box area)
    {
        const int oneFloat = 0,
            fourFloats = 3;
        float time = Time.Now;
        if (shader.Time >= 0)
            Rlgl.SetUniform(shader.Time, &time, oneFloat, 1);
        // Passes the box's memory as it is, so `Box` must consist of four floats; the same goes
        // for each of the material's values below.
        if (shader.Area >= 0)
            Rlgl.SetUniform(shader.Area, &area, fourFloats, 1);
        foreach (var (name, value) in material.Values)
        {
            if (!shader.Places.TryGetValue(name, out int place))
                shader.Places[name] = place = Locate(shader.Program, name);
            var copy = value;
            if (place >= 0)
                Rlgl.SetUniform(place, &copy, fourFloats, 1);
        }
    }
}
