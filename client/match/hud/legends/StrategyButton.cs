// Shows the selected legend's lane and stance, and opens the menus that change them.
public class StrategyButton : Component
{
    public required SceneObject lanePanel,
        stancePanel;
    public required Image laneImage,
        stanceImage;

    /// <summary>
    /// These two hold what the pictures show now, not which unit is selected. SetUp changes a
    /// picture only when the value differs, so two legends with the same lane share it.
    /// </summary>
    string previousLane = "";
    int previousStance = -1;

    public static SceneObject Create()
    {
        const float size = 46;
        SceneObject lane = Buttons.Icon("lane-mid", Place.Center(size, size)),
            stance = Buttons.Icon("stance-neutral", Place.Center(size, size));
        // The actions are set after the buttons exist because each hands its own button to Toggle.
        lane.Button.Action = () => Toggle(lane, player => player.ToggleLaneMenu());
        stance.Button.Action = () => Toggle(stance, player => player.ToggleStanceMenu());
        // The pictures are children named after their icons, so the names here must match those
        // given to Buttons.Icon above.
        var button = new StrategyButton
        {
            lanePanel = lane,
            stancePanel = stance,
            laneImage = lane.FindChild("lane-mid")!.Image,
            stanceImage = stance.FindChild("stance-neutral")!.Image,
        };
        lane.Add(new HudControl());
        stance.Add(new HudControl());
        lane.Name = "Lane";
        stance.Name = "Stance";
        // Two buttons of 46 and the gap of 4 make it 96 wide.
        return new("Strategy", Place.Center(2 * size + 4, size))
        {
            new Row { Spacing = 4, Fit = Fit.Height },
            button,
            lane,
            stance,
        };
    }

    static void Toggle(SceneObject button, Action<UserInterface> toggle)
    {
        // The player is looked up at the tap, not when the button is built, so the buttons can be
        // created before there is an interface.
        if (UserInterface.instance is { } player)
            toggle(player);
        DoubleClick.TakeSecond(button); // it would undo the first
    }

    public void SetUp(bool isActive, Unit selectedUnit)
    {
        Owner.Active = isActive;
        // Leaves before the remembered values are touched, so they still match the pictures when
        // an own legend is selected again.
        if (!isActive)
            return;
        if (selectedUnit.lane != previousLane)
        {
            previousLane = selectedUnit.lane;
            laneImage.Picture = selectedUnit.GetCurrentLaneImage();
            // A negative x scale mirrors the picture. The scale is written in both cases, so an
            // earlier mirroring is undone.
            laneImage.Owner.LocalScale = new(selectedUnit.ShouldFlipLaneImage() ? -1 : 1, 1, 1);
        }
        if (selectedUnit.stance != previousStance)
        {
            previousStance = selectedUnit.stance;
            stanceImage.Picture = selectedUnit.GetCurrentStanceImage();
        }
    }

    // Lane and stance do not apply while the player controls the legend.
    protected override void Step() =>
        lanePanel.Active = stancePanel.Active = UserInterface.instance is { } player && player.selectedUnit != player.controlUnit;
}
