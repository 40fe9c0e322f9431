using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Null checks that also treat destroyed objects and components as missing.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false };
}
