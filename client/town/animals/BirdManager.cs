// Lets the birds loose, and chases them off the buildings that are touched.
public sealed class BirdManager : SingleComponent<BirdManager>
{
    public int numOfBirds;
    public required SceneObject BlueBird,
        RedBird;
    public required SceneObject meetingPointParent;

    /// <summary>
    /// Empty until the first step has run, so a building touched before that chases nobody.
    /// </summary>
    public readonly List<TownAnimal> birds = [];

    protected override void FirstStep()
    {
        TownMeetingPoint[] meetingPoints = [.. meetingPointParent.FindAllBelow<TownMeetingPoint>(withInactive: true)];
        for (int i = 0; i < numOfBirds; i++)
        {
            var bird = (Dice.Between(0, 100) > 50 ? BlueBird : RedBird).Clone();
            // A share of the bird's own width: at a scale of 0.5, a draw of -0.07 makes it 0.035
            // smaller. X and Y change by the same amount.
            float more = bird.LocalScale.X * Dice.Between(-0.07f, 0.05f);
            bird.LocalScale += new Vector3(more, more, 0);
            Owner.Add(bird);
            var animal = bird.Find<TownAnimal>()!;
            birds.Add(animal);
            animal.Init(meetingPoints);
        }
    }

    /// <summary>
    /// Every bird is asked, but only those whose present goal is this building fly elsewhere.
    /// </summary>
    public void CheckBuildingsPressed(TownMeetingPoint.MeetingPoint building)
    {
        foreach (var bird in birds)
            bird.CheckCurrentBuilding(building);
    }
}
