/*
 * Follows what the town does while menus open and close above it. The town carries the optimizer
 * that makes it inactive once a full-screen menu has finished opening, and wakes it when none
 * covers it any more. Screen makes the menus, and the tests step through the opening time to look
 * before and after the town goes to rest.
 */
namespace Tests;

public sealed class MenuTests : InterfaceTest
{
    readonly SceneObject town;

    public MenuTests() => town = new SceneObject("Town") { new FullScreenMenuOptimizer() }.Spawn();

    Menu Screen(string name, bool isFullScreen = true)
    {
        var close = new SceneObject("close");
        var menu = new Menu { isFullScreen = isFullScreen, closeButton = close };
        Show(new(name, Place.Fill()) { menu, close });
        // Starts the menu closed, so that the ShowMenu in a test is a true opening.
        menu.CloseMenu();
        return menu;
    }

    [Fact]
    public void The_town_rests_while_a_menu_covers_it()
    {
        var menu = Screen("Play");
        menu.ShowMenu();
        // Showing it twice must not list it twice, or one close would leave it in openMenus.
        menu.ShowMenu();
        Assert.Equal([menu], Menu.openMenus);
        // Halfway through the opening the town is still seen, so it has to be active; after 0.3
        // seconds in all it may rest.
        host.Run(0.15f);
        Assert.Equal((true, true), (menu.closeButton!.IsActive, town.IsActive));
        host.Run(0.15f);
        Assert.False(town.IsActive);
        menu.CloseMenu();
        Assert.Equal((false, true), (menu.closeButton.Active, town.IsActive));
        Assert.Empty(Menu.openMenus);
    }

    [Fact]
    public void A_menu_that_was_closed_at_once_leaves_nothing_behind()
    {
        var menu = Screen("Play");
        menu.ShowMenu();
        menu.CloseMenu();
        // Long enough for a rest that the opening had planned to come due, had the close not
        // called it off.
        host.Run(0.5f);
        Assert.Equal((true, false), (town.IsActive, menu.closeButton!.Active));
    }

    [Fact]
    public void The_town_rests_until_the_last_menu_that_covers_it_has_closed()
    {
        var (room, store, message) = (Screen("room"), Screen("store"), Screen("message", isFullScreen: false));
        foreach (var menu in new[] { room, store, message })
            menu.ShowMenu();
        host.Run(0.3f);
        message.CloseMenu();
        room.CloseMenu();
        // The store is still open and covers the town.
        Assert.False(town.IsActive);
        room.ShowMenu();
        store.CloseMenu();
        Assert.True(town.IsActive); // the room is still opening
        host.Run(0.3f);
        Assert.False(town.IsActive);
        room.Owner.DestroyNow(); // with its scene
        // The message was closed before; closing it again makes the town look once more at what
        // still covers it, and the destroyed room no longer counts.
        message.CloseMenu();
        Assert.True(town.IsActive);
    }

    [Fact]
    public void Only_what_covers_the_screen_in_front_keeps_a_menu_from_the_top()
    {
        var (behind, middle, small) = (Screen("behind"), Screen("middle"), Screen("small", isFullScreen: false));
        small.ShowMenu();
        behind.ShowMenu();
        Assert.True(behind.IsMenuOnTop());
        // It has not been shown yet, so it can't be on top.
        Assert.False(middle.IsMenuOnTop());
        middle.ShowMenu();
        Assert.False(behind.IsMenuOnTop());
        Assert.True(middle.IsMenuOnTop());
    }
}
