// Shows a player who has found a key where it fits: the view moves to the nearest locked house, and the hand points at it.
public sealed class WayToLocks : SingleComponent<WayToLocks>
{
    const float ViewSpeed = 8,
        SecondsToPoint = 12;

    public required PointAtInterface hand;

    Button? house;
    float pointedFor;

    // The player has taken hold of the view.
    bool isLeftAlone;

    public void Show()
    {
        float here = TownCameraController.instance?.Owner.X ?? 0;
        house = Keeper
            .TrainingHouses.Where(name => !BuildingRecord.IsUnlocked(name))
            .Select(name => InTown.House(name)())
            .OfType<Button>()
            .MinBy(locked => MathF.Abs(locked.Owner.X - here));
        pointedFor = 0;
        isLeftAlone = false;
    }

    protected override void Step()
    {
        if (house == null)
            return;
        bool isBusy = TownController.instance?.IsAMenuShowing() != false || TownTutorialManager.IsInTownTutorial();
        if (isBusy && pointedFor == 0)
            return; // the message about the key closes first, and a lesson goes on
        if (isBusy || pointedFor > SecondsToPoint)
        {
            house = null;
            hand.Disable();
            return;
        }
        pointedFor += Time.Step;
        hand.PointAtUserInterface(house.Owner, isThumb: false);
        isLeftAlone |= Input.Pointers.Count > 0 || Input.Wheel != 0;
        if (!isLeftAlone && TownCameraController.instance is { } view)
            view.MoveToLinear(house.Owner.X, view.Owner.Y, ViewSpeed);
    }
}
