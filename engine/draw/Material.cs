using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A GLSL 330 fragment shader with its uniform values.</summary>
/// <remarks>
/// Declared already are <c>uv</c>, <c>color</c> (premultiplied), the sampler <c>picture</c>, the picture's <c>area</c> on the texture
/// (corner and size) and <c>time</c> in game seconds. The shader declares its values as uniforms and writes <c>pixel</c>, premultiplied.
/// </remarks>
public class Material
{
    readonly List<(string Name, Vector4 Value)> values = [];

    public Material(string fragment) => Fragment = fragment;

    internal string Fragment { get; }

    internal ReadOnlySpan<(string Name, Vector4 Value)> Values => CollectionsMarshal.AsSpan(values);

    public Vector4 this[string name]
    {
        get
        {
            foreach (var value in values)
                if (value.Name == name)
                    return value.Value;
            return default;
        }
        set
        {
            for (int i = 0; i < values.Count; i++)
                if (values[i].Name == name)
                {
                    values[i] = (name, value);
                    return;
                }
            values.Add((name, value));
        }
    }
}
