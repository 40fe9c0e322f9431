/*
 * Checks where the town's camera comes to rest and how it answers to dragging, the wheel and a
 * newly found key. Most tests first run 8 seconds, until the opening move is over, because input
 * is measured from that resting place. Seen is the part of the world on screen, in world units,
 * and it is compared with the fixed bounds of the town.
 */
using Quorvale;

namespace Tests;

public sealed class TownCameraTests : TownVisit
{
    /// <summary>
    /// Reaches from -29.5 to 29.5 across and from -5.7 to 11.3 in height.
    /// </summary>
    static readonly Box town = new(-29.5f, -5.7f, 59, 17);

    static TownCameraController View => TownCameraController.instance!;

    static Box Seen => Camera.Main!.Region;

    static void AssertInTown()
    {
        // The slack of 0.01 allows for rounding when the view touches the edge.
        Assert.InRange(Seen.Left, town.Left - 0.01f, town.Right);
        Assert.InRange(Seen.Right, town.Left, town.Right + 0.01f);
        Assert.InRange(Seen.Bottom, town.Bottom - 0.01f, town.Top);
        Assert.InRange(Seen.Top, town.Bottom, town.Top + 0.01f);
    }

    /// <summary>
    /// The view is 17 units wide, or wider where its height would otherwise fall below about 9.56,
    /// as at 2560 by 1080. At 640 by 900 a width of 17 would need 23.9 units of height, more than
    /// the town's 17, so the width shrinks to 17 * 640 / 900 = 12.09 and the centre moves to the
    /// town's middle, 2.8.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 17, 2.45f)]
    [InlineData(1024, 768, 17, 2.45f)]
    [InlineData(2560, 1080, 22.67f, 2.45f)]
    [InlineData(640, 900, 12.09f, 2.8f)]
    public void The_view_closes_in_on_the_altar_and_never_leaves_the_town(int width, int height, float units, float y)
    {
        Enter(width, height);
        AssertInTown();
        Host.Run(8);
        Assert.Equal(units, Seen.Width, 0.02f);
        Assert.Equal(0, Vector2.Distance(Seen.Center, new(0, y)), 0.02f);
        // Both places lie far outside the town, so the view has to be held back at opposite
        // corners.
        foreach (float corner in new[] { 99, -99 })
        {
            View.SetPosition(corner, corner);
            Host.Frame();
            AssertInTown();
        }
    }

    [Fact]
    public void The_town_follows_a_drag_and_glides_on()
    {
        Enter();
        Host.Run(8);
        Host.Drag(new(1000, 200), new(400, 200));
        float dragged = Seen.Center.X;
        // Pulling 600 pixels to the left moves the view to the right: at 1280 / 17 = 75.3 pixels
        // per unit, by about 8 units.
        Assert.Equal(600 / Camera.Main!.PixelsPerUnit, dragged, 0.8f);
        Host.Run(2);
        // After the release the view must travel at least half a unit more.
        Assert.InRange(Seen.Center.X, dragged + 0.5f, town.Right);
    }

    [Fact]
    public void The_wheel_moves_along_the_street()
    {
        Enter();
        Host.Run(8);
        var start = Seen.Center;
        Host.MoveMouse(new(640, 250));
        Host.Wheel(-3);
        Host.Run(1);
        Assert.True(Seen.Center.X > start.X + 2);
        Assert.Equal(start.Y, Seen.Center.Y, 0.01f);
    }

    [Fact]
    public void A_found_key_leads_to_the_nearest_lock()
    {
        State.progression.Set(new() { Keys = 1, UnlockedBuildings = ["library"] });
        Enter();
        Host.Run(1);
        MessagePrompt.instance!.CloseMenu();
        AlterMenu.instance!.ShowMenu();
        Host.Run(1);
        TownController.instance!.ShowKeysUnlocked();
        Host.Run(0.5f);
        Host.Press("Okay");
        AlterMenu.instance.CloseMenu();
        Host.Run(5);
        var hand = World.Find<PointAtInterface>()!;
        // Place gives a function, called here at once for the building's position.
        float smithy = InTown.Place("smithy")()!.X;
        Assert.True(hand.pointer.Active);
        Assert.Equal(smithy, Seen.Center.X, 0.1f);
        BuildingInterior.Enter("smithy");
        Host.Run(0.5f);
        // Once the player has entered the building, the hand has done its work and disappears.
        Assert.False(hand.pointer.Active);
    }
}
