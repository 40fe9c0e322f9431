// The selected unit's portrait, name, health, stats and items.
public partial class HudProfileDisplay : Component
{
    static readonly Color friendlyColor = Palette.White,
        enemyColor = "#FFB9A8";

    public required Image profilePicture,
        profileBorder,
        backingImage;
    public required Label unitTitle,
        profileLevel,
        profileHealth,
        profileMana;
    public required HealthBarDisplay profileHealthBar,
        profileManaBar;

    // Attack damage, ability power, attacks per second, armour, magic resistance and speed.
    public required ResourceDisplay[] stats;
    public required SceneObject statsObject;

    public required StrategyButton strategyButton;

    public required Picture plainBorder,
        chosenBorder,
        friendlyFill,
        enemyFill;

    /// <summary>
    /// The unit that the portrait, name and colours were last set for. LateStep compares it with
    /// the selection, so ShowNewUnit runs once per change of selection and not on each frame.
    /// </summary>
    Unit? previousUnit;
    (int Level, int Health, int MaxHealth, int Mana, int MaxMana) shown;

    /// <summary>
    /// Minions share one creep picture, other units bring their own portrait, and no unit gives
    /// null. UnitCard uses this too, for the picture of a legend's target.
    /// </summary>
    public static Picture? GetUnitProfile(Unit? unit) => unit?.IsMinion() == true ? AssetCache.GetProfile("enemyCreep") : unit?.Portrait;

    protected override void LateStep()
    {
        // Without a selection the panel keeps its last contents and previousUnit stays, so picking
        // the same unit again does not count as new.
        if (UserInterface.instance?.selectedUnit is not { } unit)
            return;
        bool isNew = unit != previousUnit;
        // This must come before ShowStats, which reads the statsObject.Active that ShowNewUnit
        // sets.
        if (isNew)
            ShowNewUnit(unit);
        ShowStats(unit);
        ShowLevelAndBars(unit, isNew);
    }

    void ShowNewUnit(Unit unit)
    {
        previousUnit = unit;
        ResetInventorySlotAnimations();
        profilePicture.Picture = GetUnitProfile(unit);
        profileBorder.Picture = unit is { isOwnedByUser: true, isChampion: true } ? chosenBorder : plainBorder;
        unitTitle.Color = unit.isOwnedByUser ? friendlyColor : enemyColor;
        backingImage.Color = unit.isOwnedByUser ? FramedFace.Ground : FramedFace.EnemyGround;
        profileHealthBar.bar.Picture = unit.isOwnedByUser ? friendlyFill : enemyFill;
        if (unit.GetChampionApiData()?.Name is { } name)
            unitTitle.Text = name;
        else
            SetNameFromTuner(unit);
        // Takes the title's colour, so it has to follow the line that sets it.
        foreach (var stat in stats)
            stat.SetColor(unitTitle.Color);
        // Own legends get the strategy buttons in place of the stats. A spectator sees stats for
        // legends too, because IsOwnLegend is false while spectating.
        statsObject.Active = !IsOwnLegend(unit);
        inventory.Active = unit.isChampion;
        SetupStrategyLaneMenu();
    }

    /// <summary>
    /// Tries the tuner's name first, then the unit's class, then an empty text, and localizes
    /// whichever it found.
    /// </summary>
    void SetNameFromTuner(Unit unit) =>
        unitTitle.Text = Localization.Localize(Tuner.GetUnitParameter(unit.TunedClass, "name").Text ?? unit.unitClass ?? "");

    // Whether the player can give orders to this unit.
    public static bool IsOwnLegend(Unit? unit) => unit is { isOwnedByUser: true, isChampion: true } && !Game.IsSpectating();

    // Called when the selected unit's lane or stance changes.
    public void SetupStrategyLaneMenu()
    {
        if (UserInterface.instance?.selectedUnit is { } unit)
            strategyButton.SetUp(IsOwnLegend(unit), unit);
    }

    void ShowStats(Unit unit)
    {
        if (!statsObject.Active)
            return;
        // The indices follow the order of ProfilePanel.stats, so a stat that is added or moved
        // there must change here as well.
        stats[0].Set(unit.attackDamage, 1);
        stats[1].Set(unit.abilityPower, 1);
        // attackSpeed is the time between two attacks: 0.8 becomes 1 / 0.8 = 1.25 attacks per
        // second. Zero stays 0, where the division would give infinity.
        stats[2].Set(unit.attackSpeed == 0 ? 0 : 1 / unit.attackSpeed, 1);
        stats[3].Set(unit.armor, 1);
        stats[4].Set(unit.magicResist, 1);
        stats[5].Set(unit.actualSpeed * 100, 1);
    }

    void ShowLevelAndBars(Unit unit, bool isNew)
    {
        // Levels count from 0, so lvl 0 reads as 1, and a dead unit reads as 0 health. Comparing
        // rounded values skips changes nobody would see: 99.6 and 100.4 are both 100.
        var now = (unit.lvl + 1, unit.isDead ? 0 : Round(unit.health), Round(unit.maxHealth), Round(unit.mana), Round(unit.maxMana));
        // A newly selected unit passes even with equal numbers, so that its bars jump to their
        // values instead of sliding there from the last unit's.
        if (now == shown && !isNew)
            return;
        shown = now;
        profileLevel.Text = $"{shown.Level}";
        profileHealth.Text = $"{shown.Health} / {shown.MaxHealth}";
        profileMana.Text = $"{shown.Mana} / {shown.MaxMana}";
        profileHealthBar.Set(ShareOf(shown.Health, shown.MaxHealth), isTween: !isNew);
        profileManaBar.Owner.Active = shown.MaxMana > 0;
        profileManaBar.Set(ShareOf(shown.Mana, shown.MaxMana), isTween: !isNew);
    }

    // Shown in whole numbers here and above the unit.
    public static int Round(float value) => (int)MathF.Round(value);

    /// <summary>
    /// The cast comes before the division, so 1 of 4 gives 0.25 and not 0. A whole of 0, as for a
    /// unit without mana, gives an empty bar.
    /// </summary>
    static float ShareOf(int value, int whole) => whole == 0 ? 0 : (float)value / whole;
}
