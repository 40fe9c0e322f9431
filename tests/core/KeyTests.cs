/*
 * Strikes the same key twice with no release between: the second strike still counts as struck,
 * but no longer as pressed.
 */
namespace Tests;

public class KeyTests : CoreTest
{
    [Fact]
    public void A_key_that_the_keyboard_repeats_is_pressed_only_once()
    {
        Input.SetKey(Keys.Escape, isDown: true, isStruck: true);
        Assert.True(Input.WasPressed(Keys.Escape));
        Input.SetKey(Keys.Escape, isDown: true, isStruck: true);
        Assert.Equal((false, true), (Input.WasPressed(Keys.Escape), Input.WasStruck(Keys.Escape)));
    }
}
