namespace Tests;

public class TextFieldTests : InterfaceTest
{
    readonly TextField name = new(),
        note = new();

    public TextFieldTests()
    {
        Show(new SceneObject("name", Place.Center(0, 100, 300, 48)) { new Image(), name });
        Show(new SceneObject("note", Place.Center(0, 0, 300, 100)) { new Image(), note });
    }

    [Theory]
    [InlineData("left left x", "onex two")]
    [InlineData("home delete end backspace", "ne tw")]
    [InlineData("shift+left shift+left x", "one tx")]
    [InlineData("ctrl+left ctrl+backspace x", "xtwo")]
    [InlineData("ctrl+a ctrl+c end ctrl+v", "one twoone two")]
    [InlineData("shift+home ctrl+x x ctrl+v", "xone two")]
    [InlineData("ctrl+a delete ctrl+v", "")]
    [InlineData("left left left left left left left left left x", "xone two")]
    public void Keys_edit_the_text(string keys, string result)
    {
        name.Text = "one two";
        host.Press("name");
        host.Key(Keys.End);
        foreach (string key in keys.Split(' '))
            if (key.Length == 1)
                host.Type(key);
            else if (key.Split('+') is [var held, var pressed])
                host.Key(Enum.Parse<Keys>(pressed, true), held == "ctrl" ? Keys.Control : Keys.Shift);
            else
                host.Key(Enum.Parse<Keys>(key, true));
        Assert.Equal(result, name.Text);
    }
}
