/*
 * Plays with the animals of the town: chickens that are touched, birds that sit at the buildings,
 * and the key that adds chickens. Each test enters the town through the base class and reads the
 * managers' static instances, which exist only after that. Touch goes through the camera and a
 * real click, while the birds are sent off by a direct call.
 */
using static TownMeetingPoint;

namespace Tests;

public sealed class AnimalTests : TownVisit
{
    static Vector2 PlaceOf(TownAnimal animal) => animal.Owner.Position.AsVector2();

    void Touch(TownAnimal animal)
    {
        TownCameraController.instance!.SetPosition(animal.Owner.X, 0);
        // The frame lets the camera take its new place before the animal's position is turned into
        // a point on the screen.
        Host.Frame();
        var view = Camera.Main!;
        Host.Click(view.ToScreen(animal.unit.Owner.Position + new Vector3(0, 0.2f, 0)));
    }

    [Fact]
    public void A_touched_chicken_starts_and_then_runs_away_again_and_again()
    {
        Enter();
        Host.Run(8);
        var chicken = TownAnimalManager.instance!.townAnimals[0];
        // From the second round on the chicken is touched while it still runs. Its speed must come
        // from baseSpeed each time: doubling the running speed would give at least 4 times the
        // base, above the limit of 3.
        for (int i = 0; i < 3; i++)
        {
            Touch(chicken);
            Assert.Equal("touch", chicken.unit.spineAnimation.Skeleton.Current(0)!.Name);
            var place = PlaceOf(chicken);
            Host.Run(0.7f);
            // For the first 0.7 seconds it only plays "touch" and stays put; by 1.2 seconds it is
            // running.
            Assert.Equal(place, PlaceOf(chicken));
            Host.Run(0.5f);
            Assert.InRange(chicken.agent.Speed, 2 * chicken.baseSpeed, 3 * chicken.baseSpeed);
            Assert.Equal("Walk", chicken.unit.spineAnimation.Skeleton.Current(0)!.Name);
        }
        Host.Run(3);
        Assert.Equal(chicken.baseSpeed, chicken.agent.Speed);
    }

    [Fact]
    public void Birds_leave_only_the_building_that_is_touched()
    {
        Enter();
        var birds = BirdManager.instance!;
        Vector2[] Goals() => [.. birds.birds.Select(bird => bird.agent.Destination)];
        var before = Goals();
        birds.CheckBuildingsPressed(MeetingPoint.PLAY);
        // PLAY sends no bird away, so the destinations are unchanged.
        Assert.Equal(before, Goals());

        int left = 0;
        foreach (var building in TownUnits.instance!.townMeetingPoints.Where(point => point.isGatheringPoint))
        {
            before = Goals();
            birds.CheckBuildingsPressed(building.meetingPoint);
            int gone = before.Zip(Goals()).Count(goal => goal.First != goal.Second);
            // No single building may drive off the whole flock.
            Assert.InRange(gone, 0, birds.birds.Count - 1);
            left += gone;
        }
        // Added up over the gathering points, at least as many departures as there are birds are
        // expected; the upper end is left open.
        Assert.InRange(left, birds.birds.Count, int.MaxValue);
    }

    [Fact]
    public void Only_developers_get_chickens_by_key()
    {
        Enter();
        var animals = TownAnimalManager.instance!.townAnimals;
        int count = animals.Count;
        Host.Key(Keys.C);
        Assert.Equal(count, animals.Count);
        QuorvaleSettings.SetIsDevModeAccess(true);
        Host.Key(Keys.C);
        Assert.Equal(count + 1, animals.Count);
    }
}
