/*
 * Tests the small map as a picture of the battlefield and as a control. Places are converted from
 * battlefield to map and on to the screen, where clicks land. The other tests follow the icons of
 * units and the call for help, which depends on the selected unit.
 */
namespace Tests;

public sealed class MapTests : InputTest
{
    MiniMap Map => Game.miniMap!;

    Vector2 OnScreen(Vector2 place) => Map.Owner.ToWorld(new(Map.ToMap(place), 0)).AsVector2();

    [Fact]
    public void A_touch_takes_the_camera_to_the_place_that_it_shows()
    {
        foreach (var place in (Vector2[])[new(12, -4), new(-9, 5)])
        {
            Host.Click(OnScreen(place));
            Host.Run(0.5f);
            Assert.InRange(Vector2.Distance(place, Camera.Main!.Owner.Position.AsVector2()), 0, 0.1f);
        }
        // Touching the map also lets go of the legend, and the server is told so.
        Assert.Null(UserInterface.instance!.selectedUnit);
        Assert.Contains(Orders(), order => order.Text("c") == "ControlEnd");
    }

    [Fact]
    public void Corners_of_the_battlefield_are_corners_of_the_map()
    {
        // Opposite corners are used for the two directions, so both ends of the range and both
        // conversions are covered.
        Assert.Equal(Map.Owner.Rect.Max, Map.ToMap(Map.miniMapBounds.Max));
        Assert.Equal(Map.miniMapBounds.Min, Map.ToBattlefield(Map.Owner.Rect.Min));
    }

    [Fact]
    public void An_invisible_foe_is_not_on_the_map_either()
    {
        var foe = Create(7, "hero", new(2, 0));
        var icons = Hud.instance!.miniMapProfiles!.legends.Children;
        // The player's own legend accounts for one icon. The third pass shows that the foe's icon
        // comes back.
        foreach (bool isHidden in new[] { false, true, false })
        {
            foe.Hidden = isHidden;
            Host.Frame();
            Assert.Equal(isHidden ? 1 : 2, icons.Count(icon => icon.Active));
        }
    }

    [Fact]
    public void Others_hear_one_call_for_help_at_a_time_with_the_name_of_the_legend()
    {
        // The second call comes too soon and is dropped; the third, 3.1 seconds later, goes out.
        // Three calls therefore make two pings.
        Map.AssistancePing();
        Map.AssistancePing();
        Host.Run(3.1f);
        Map.AssistancePing();
        Await(() => Server.Heard.Count(heard => heard.Command == "ping") == 2);
        Assert.Equal("Hero", Server.Heard.First(heard => heard.Command == "ping").Fields.Text("un"));
    }

    [Fact]
    public void Help_is_called_only_to_a_selected_unit()
    {
        var help = Map.warningButton.Button;
        Host.Frame();
        Assert.True(help.IsInteractable);
        UserInterface.instance!.SelectUnit(null, justFollow: false, forceControlToEnd: true);
        Host.Frame();
        Assert.False(help.IsInteractable);
    }
}
