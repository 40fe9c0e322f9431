// The lane and stance in which a legend fights when nobody controls it. Changes are confirmed to its owner.
public partial class Unit
{
    public void UpdateLane(string? newLane)
    {
        if (lane == newLane)
            return;
        bool isFirst = lane == "";
        lane = newLane ?? "";
        if (!isFirst && isOwnedByUser && UserInterface.instance?.hideLaneChangeNotifications != true)
            Confirm(GetCurrentLaneImage(), ShouldFlipLaneImage());
        RefreshStrategyMenu();
    }

    public void UpdateStance(int newStance)
    {
        if (stance == newStance)
            return;
        stance = newStance;
        if (!isOwnedByUser)
            return;
        Confirm(GetCurrentStanceImage(), isFlipped: false);
        RefreshStrategyMenu();
    }

    // The signs of lanes and stances have finer lines than portraits and items.
    static readonly Vector2 signGrowth = new(6);

    void Confirm(Picture? icon, bool isFlipped)
    {
        CommandUnitSoundTrigger();
        ShowCommandedConfirmationEffect(icon, isFlipped);
        if (!string.IsNullOrEmpty(prefab))
            Game.instance?.infoFeed?.NewInfo(Portrait, icon, rightWidthAdjust: signGrowth);
    }

    void RefreshStrategyMenu()
    {
        if (UserInterface.instance?.selectedUnit == this)
            CommandHud.instance?.hudProfileDisplayWhenShopNotOpen?.SetupStrategyLaneMenu();
    }

    void ShowCommandedConfirmationEffect(Picture? icon, bool isFlipped) =>
        EffectsManager.GetGeneralEffect("CommandedEffect")?.Find<CommandedEffect>()?.Init(this, icon, isFlipped);

    public Picture? GetCurrentLaneImage() =>
        AssetCache.GetCommandIcon(
            lane switch
            {
                "top" => "LaneTop",
                "jun" => "LaneJungle",
                "mid" => "LaneMid",
                "bot" => "LaneBot",
                "nex" => "LaneDefend",
                _ => "Lane",
            }
        );

    // Lane icons are mirrored for the side that starts on the right.
    public bool ShouldFlipLaneImage() => side != 0 && lane is "top" or "mid" or "bot";

    public Picture? GetCurrentStanceImage() =>
        AssetCache.GetCommandIcon(
            stance switch
            {
                0 => "Stance_shield",
                2 => "Stance_swords",
                _ => "Stance",
            }
        );
}
