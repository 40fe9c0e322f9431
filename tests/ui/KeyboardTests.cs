/*
 * Checks the map between physical keys and the letters they type, which Keyboard holds statically.
 * One test hands it a whole layout through Follow, the other lets it learn from single typed
 * letters. Both read the result back with LetterOn, and the first also goes the other way with
 * KeyTyping.
 */
namespace Tests;

public class KeyboardTests : InterfaceTest
{
    static string OnKeys(params Keys[] keys) => string.Concat(keys.Select(Keyboard.LetterOn));

    // What each layout types from Q on; a space stands for Enter, Control and Shift.
    [Theory]
    [InlineData("qwertyuiop[]  asdfghjkl;'` \\zxcvbnm,./", "WASD", Keys.A, Keys.C, Keys.V, Keys.Z)]
    [InlineData("azertyuiop\0$  qsdfghjklmù² *wxcvbn,;:!", "ZQSD", Keys.Q, Keys.C, Keys.V, Keys.W)]
    [InlineData("qwertzuiopü+  asdfghjklöä\0 #yxcvbnm,.-", "WASD", Keys.A, Keys.C, Keys.V, Keys.Y)]
    [InlineData("йцукенгшщзхъ  фывапролджэё \\ячсмитьбю.", "ЦФЫВ", Keys.A, Keys.C, Keys.V, Keys.Z)]
    [InlineData(";ςερτυθιοπ[]  ασδφγηξκλ\0'` \\ζχψωβνμ,./", "ςΑΣΔ", Keys.A, Keys.C, Keys.V, Keys.Z)]
    [InlineData("',.pyfgcrl/=  aoeuidhtns-` \\;qjkxbmwvz", ",AOE", Keys.A, Keys.I, Keys.Period, Keys.Slash)]
    public void Keys_show_what_they_type_and_shortcuts_follow_their_letters(string typed, string walking, params Keys[] shortcuts)
    {
        int changes = 0;
        void Count() => changes++;
        Keyboard.Changed += Count;
        Keyboard.Follow(typed);
        // The same layout a second time must not count as another change.
        Keyboard.Follow(typed);
        Keyboard.Changed -= Count;
        Assert.Equal(walking, OnKeys(Keys.W, Keys.A, Keys.S, Keys.D));
        // The second layout types A on the Q key and Z on the W key. One without Latin letters,
        // such as the fourth, leaves the shortcuts on the keys named after them.
        Assert.Equal(shortcuts, "ACVZ".Select(Keyboard.KeyTyping));
        Assert.InRange(changes, 0, 1);

        var field = new TextField { Text = "one" };
        Show(new SceneObject("name", Place.Center(300, 48)) { new Image(), field });
        host.Press("name");
        host.Key(shortcuts[0], Keys.Control);
        host.Key(Keys.Delete);
        Assert.Equal("", field.Text);
    }

    [Fact]
    public void Typed_letters_tell_what_the_keys_type_where_the_system_does_not()
    {
        foreach (var (key, letter) in new[] { (Keys.W, "z"), (Keys.E, "e"), (Keys.Q, "A"), (Keys.D, "ð"), (Keys.S, "") })
        {
            host.KeyDown(key);
            host.Type(letter);
            Keyboard.Learn();
            host.KeyUp(key);
        }
        // Q typed A and W typed z, so the A and Z keys, not pressed here, take Q and W in
        // exchange. The ð and the empty text teach nothing: D and S keep their letters.
        Assert.Equal("AZEQSDW", OnKeys(Keys.Q, Keys.W, Keys.E, Keys.A, Keys.S, Keys.D, Keys.Z));
    }
}
