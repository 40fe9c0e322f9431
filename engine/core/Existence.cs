using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A destroyed object counts as absent wherever something still refers to it.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false };
}
