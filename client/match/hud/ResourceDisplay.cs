/// A number that counts to its new value.
public class ResourceDisplay : Component
{
    public void Set(float value, float k) { }
}
