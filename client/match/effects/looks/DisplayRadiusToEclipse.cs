// A circle on the ground, seen at a slant. Its pictures have radius 1.
public class DisplayRadiusToEclipse : Component
{
    public float editorSize = 1;

    // On every size that is set.
    public float multiplication = 1;

    protected override void Created() => Show(editorSize);

    public virtual void SetNewSize(float size) => Show(size * multiplication);

    void Show(float size) => Owner.LocalScale = new(size, size * Game.ELLIPSE_RATIO, size);
}
