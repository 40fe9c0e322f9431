// Scales a picture of radius 1 to a circle on the ground, which the perspective flattens to an ellipse.
public class DisplayRadiusToEclipse : Component
{
    public float editorSize = 1;

    // Multiplies the size given to `SetNewSize`.
    public float multiplication = 1;

    protected override void Created() => Show(editorSize);

    public virtual void SetNewSize(float size) => Show(size * multiplication);

    void Show(float size) => Owner.LocalScale = new(size, size * Game.ELLIPSE_RATIO, size);
}
