/// <summary>Shows on the outside of a house who trains in it.</summary>
public sealed class TrainingPreviewsOnBuilding : Component
{
    public required string buildingName;
    public required RowList<TrainingPreview> previews;

    readonly List<string> trainingInBuilding = [];

    SceneObject? buildingToOpen => BuildingInterior.Find(buildingName);

    public static SceneObject Create(string building, Place place)
    {
        var list = Lists.Fixed(place, new Row { Spacing = Space.Large, Align = new(0.5f) });
        list.Add(new TrainingPreviewsOnBuilding { buildingName = building, previews = new(list, TrainingPreview.Create) });
        return list;
    }

    protected override void Activated() => this.Watch(UpdatePreviews, State.training, State.champions);

    // After a match the records are there before the rooms, which are built after the signs.
    protected override void FirstStep() => UpdatePreviews();

    public void UpdatePreviews()
    {
        if (!State.training.HasState() || !State.champions.HasState())
            return;
        // not at the start: the stations learn their attributes from the tuning tables
        if (trainingInBuilding.Count == 0 && buildingToOpen is { } room)
            trainingInBuilding.AddRange(room.FindAllBelow<TrainingDisplay>(withInactive: true).Select(station => station.stat));
        var here = State.training.t.Training?.Where(training => trainingInBuilding.Contains(training.Stat!)) ?? [];
        previews.Show(here.Take(trainingInBuilding.Count), (preview, training) => preview.Init(training));
    }
}
