// Scales a picture to a shadow's ellipse, which is flatter than that of a circle on the ground.
public sealed class DisplayToShadowEllipse : Component
{
    public float editorSize = 1;

    protected override void Created() => SetNewSize(editorSize);

    public void SetNewSize(float size) => Owner.LocalScale = new(size, size * Game.SHADOW_ELLIPSE_RATIO, size);
}
