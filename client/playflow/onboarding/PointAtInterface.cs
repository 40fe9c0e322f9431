// The hand that points at what a new player should press.
public class PointAtInterface : Component
{
    public void Disable() { }

    public void HighlightUnit(int id, bool isHighlight) { }

    public void PointAtUnit(int id) { }

    public void PointAtUserInterface(SceneObject element, bool isThumb) { }
}
