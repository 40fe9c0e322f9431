// Says for some seconds what has become of a command.
sealed class MapAnswer : Component
{
    const float Seconds = 4;

    public static SceneObject Create(MapAnswer answer)
    {
        var line = Texts.OverWorld("", Place.Bottom(0, 16, 900, 30), 22, color: Palette.Gold);
        line.Add(answer);
        return line;
    }

    public void Say(string text)
    {
        Owner.Label.Text = text;
        Cancel(Clear);
        After(Seconds, Clear);
    }

    void Clear() => Owner.Label.Text = "";
}
