// The cards of the player's legends, in the order of their lanes from top to bottom.
public class HudUnitSelectMenu : Component
{
    // In a tutorial the first card is reserved for this legend.
    const string TutorialLegend = "LevelUnitKey0";

    public required UnitCard[] unitCards;

    // In canvas units. The camera can scroll this much further past the battlefield's edge.
    public float cardWidth;

    // By legend key.
    readonly Dictionary<string, UnitCard> championToCard = [];

    protected override void Created()
    {
        // Each button's action captures its own card. Cards stay hidden until SetUnitCard hands
        // them a legend.
        foreach (var card in unitCards)
        {
            card.selectUnitButton.Action = () => Tapped(card);
            card.Owner.Active = false;
        }
    }

    protected override void Step()
    {
        // cardWidth starts at 0, so the first real size also triggers the update of the camera's
        // scroll range; after that only a change of size does. The height can stand for the width
        // because UnitCards builds the cards square.
        if (cardWidth == unitCards[0].Owner.Size.Y)
            return;
        cardWidth = unitCards[0].Owner.Size.Y;
        CameraController.instance?.UpdateGameViewScrollRect();
    }

    public void Clear()
    {
        // The keys must go together with the ids: for a key still known, SetUnitCard would only
        // replace the id and leave the card hidden.
        championToCard.Clear();
        foreach (var card in unitCards)
        {
            card.id = -1;
            card.Owner.Active = false;
        }
    }

    /// <summary>
    /// Gives a legend its card or, if it has one, just a new unit id. Without a key or a free card
    /// nothing happens.
    /// </summary>
    public void SetUnitCard(string? legendKey, string? unitClass, int id)
    {
        if (legendKey == null)
            return;
        // Only the id changes here; the card keeps its place, lane, level and portrait.
        if (championToCard.TryGetValue(legendKey, out var known))
            known.id = id;
        else if (FindFreeCard(legendKey) is { } card)
        {
            championToCard[legendKey] = card;
            card.Owner.Name = legendKey; // so that a lesson can point at it
            card.Show(id, unitClass);
            // Show has reset the lane to an empty text, which ranks last, so the new card goes
            // below those with a known lane until SetUnitLane moves it.
            SortByLane();
        }
    }

    /// <summary>
    /// Takes the first card whose id belongs to no unit in the game. In a tutorial the others skip
    /// card 0 even while it is free; null means that no card is left.
    /// </summary>
    UnitCard? FindFreeCard(string legendKey) =>
        Array.Find(unitCards, card => !card.IsUsed && (!Game.IsInTutorial() || card != unitCards[0] || legendKey == TutorialLegend));

    public void SetUnitLane(string legendKey, string lane)
    {
        // Updates for legends without a card are ignored, here and in the methods below.
        if (!championToCard.TryGetValue(legendKey, out var card) || card.Lane == lane)
            return;
        card.Lane = lane;
        SortByLane();
    }

    void SortByLane()
    {
        int place = 0;
        // OrderBy is stable, so cards of equal rank keep their present order. Lanes "bot", "" and
        // "top" rank 3, 4 and 0, which puts them as "top", "bot", "". The array itself is not
        // reordered, so unitCards[0] remains the tutorial's card wherever it is shown.
        foreach (var card in unitCards.OrderBy(card => card.Owner.SiblingIndex).OrderBy(card => RankOf(card.Lane)).ToList())
            card.Owner.SiblingIndex = place++;
    }

    /// <summary>
    /// IndexOf gives -1 for an empty or unknown lane, which becomes 4, after the four known lanes.
    /// </summary>
    static int RankOf(string lane) => Array.IndexOf(["top", "jun", "mid", "bot"], lane) is >= 0 and var rank ? rank : 4;

    public void SetUnitLvl(string legendKey, int lvl) => championToCard.GetValueOrDefault(legendKey)?.LevelText.Text = $"{lvl}";

    /// <summary>
    /// While the legend is shown as dead, UnitCard.Step sets the bar to 0 again on each step.
    /// </summary>
    public void SetUnitHealth(string legendKey, float healthRatio) =>
        championToCard.GetValueOrDefault(legendKey)?.HealthBar.Set(healthRatio, isTween: true);

    public void SetUnitRespawnTimer(Unit unit) => championToCard.GetValueOrDefault(unit.championKey)?.ShowRespawn(unit);

    public void ReceiveObjective(Unit unit) => championToCard.GetValueOrDefault(unit.championKey)?.UpdateObjectiveInfo();

    static void Tapped(UnitCard card)
    {
        // A locked interface swallows the tap whole: no selection and no ripple.
        if (UserInterface.instance is not { } player || player.IsInterfaceLocked())
            return;
        SelectedUnitCard(player, card);
        card.buttonClickRipple.Play("Ripple");
    }

    // The first tap follows the legend with the camera, the second takes control of it.
    static void SelectedUnitCard(UserInterface player, UnitCard card)
    {
        player.followPlayer = null;
        // A card whose unit is gone or not the player's own clears the selection instead.
        if (Game.FindUnit(card.id) is not { isOwnedByUser: true } unit)
        {
            player.SelectUnit(null, justFollow: false, forceControlToEnd: true);
            return;
        }
        // A dead legend, or any legend while spectating, takes the other branch at every tap, so
        // it can be followed but not controlled.
        if (unit == player.followUnit && !unit.isDead && !Game.IsSpectating())
            player.ControlUnit(unit);
        else
        {
            player.LetGo();
            player.SelectUnit(unit, justFollow: true, forceControlToEnd: true);
        }
        FogOfWar.instance?.CompleteUpdateOfFog();
    }
}
