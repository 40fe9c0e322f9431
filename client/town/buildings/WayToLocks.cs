// Shows a player who has found a key where it fits: the view moves to the nearest locked house, and the hand points at it.
public sealed class WayToLocks : SingleComponent<WayToLocks>
{
    const float ViewSpeed = 8,
        SecondsToPoint = 12;

    public required PointAtInterface hand;

    bool isNeeded;
    Button? house;
    float pointedFor;

    // The player has taken hold of the view.
    bool isLeftAlone;

    public void Show()
    {
        isNeeded = true;
        house = null;
        pointedFor = 0;
        isLeftAlone = false;
    }

    static Button? Nearest()
    {
        float here = TownCameraController.instance?.Owner.X ?? 0;
        return Keeper
            .TrainingHouses.Where(name => !BuildingRecord.IsUnlocked(name))
            .Select(name => InTown.House(name)())
            .OfType<Button>()
            .MinBy(locked => MathF.Abs(locked.Owner.X - here));
    }

    protected override void Step()
    {
        if (!isNeeded)
            return;
        bool isBusy = TownController.instance?.IsAMenuShowing() != false || TownTutorialManager.IsInTownTutorial();
        if (isBusy && pointedFor == 0)
            return; // the message about the key closes first, as does the menu over which it came, and a lesson goes on
        house ??= Nearest(); // the houses are found only while no menu hides the town
        if (isBusy || pointedFor > SecondsToPoint || house == null)
        {
            isNeeded = false;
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
