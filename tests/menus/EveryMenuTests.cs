/*
 * Opens the town's menus one after another and tries on each what a player expects of any menu.
 * Every menu is shown, searched for holes and silent elements, closed with Escape and then cleared
 * away before the next. Troubles are collected as text and asserted once at the end, so one bad
 * menu doesn't hide the others.
 */
using Quorvale.Ui;

namespace Tests;

// What holds for all menus of the town alike.
public sealed class EveryMenuTests : LocalGame
{
    [Fact]
    public void Every_menu_covers_what_is_behind_sounds_when_clicked_and_closes_at_one_press_of_Escape()
    {
        StartGame();
        var troubles = new List<string>();
        foreach (var menu in TownController.instance!.townUI.FindAllBelow<OverlayContentMenu>(withInactive: true))
        {
            menu.ShowMenu();
            Host.Run(0.3f);
            // Also passes over a menu without a frame and one whose frame ignores a general close.
            if (menu.overlayMenu is not { ignoreCloseAll: false } frame || !frame.IsShowing())
                continue; // some close at once where they have nothing to show
            // Holes yields lazily, so the search stops at the first point that falls through.
            if (Holes(frame.Owner).FirstOrDefault() is { } behind)
                troubles.Add($"{menu}: a click falls through to {behind}");
            foreach (var silent in ClickMap.Read().Where(e => PointerEvents.IsWithin(e.Element, frame.Owner) && IsSilent(e.Element)))
                troubles.Add($"{menu}: {silent.Element} makes no sound");
            Host.Key(Keys.Escape);
            if (frame.IsShowing())
                troubles.Add($"{menu}: Escape does not close it");
            else if (!IsClickHeard())
                troubles.Add($"{menu}: Escape closes it in silence");
            // Clears what Escape may have left open, or it would spoil the result of the next
            // menu.
            TownController.instance.CloseAllMenus(forceClose: true);
            Host.Run(0.3f);
        }
        Assert.True(troubles is [], string.Join('\n', troubles));
    }

    // What a click on the screen can reach beside the frame.
    static IEnumerable<string> Holes(SceneObject frame)
    {
        // Tries 26 by 15 points, 50 apart, from 10, 10 to 1260, 710. A gap narrower than that can
        // slip between them.
        for (int y = 10; y < 720; y += 50)
        for (int x = 10; x < 1280; x += 50)
            if (Interface.Hit(new(x, y)) is var hit && !PointerEvents.IsWithin(hit, frame))
                yield return $"{hit?.Name ?? "the town"} at {x}, {y}";
    }

    static bool IsClickHeard() =>
        SoundManager.instance!.Owner.FindAllBelow<SoundSource>().Any(source => source.IsPlaying && source.Clip!.Name == "ButtonRelease");

    /// <summary>
    /// Silent means that it takes clicks but has neither of the two components that count here as a
    /// source of sound.
    /// </summary>
    static bool IsSilent(SceneObject element) =>
        element.Find<IClickable>() != null && element.Find<QuorvaleButton>() == null && element.Find<ButtonSound>() == null;
}
