namespace Tests;

// A canvas on the screen, 1280×720 pixels and units, to put elements on.
public abstract class InterfaceTest : CoreTest
{
    protected readonly SceneObject canvas;

    protected InterfaceTest() => canvas = new SceneObject("Canvas") { new Canvas() }.Spawn();

    protected SceneObject Show(SceneObject element)
    {
        canvas.Add(element);
        host.Frame();
        return element;
    }

    protected static SceneObject Button(string name, Place place, Action action) => new(name, place) { new Button(action), new Image() };
}
