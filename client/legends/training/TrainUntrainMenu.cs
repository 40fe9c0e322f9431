/// <summary>Asks which attribute a fully trained legend gives a level of, to learn one in another.</summary>
public sealed class TrainUntrainMenu : OverlayContentMenu
{
    public required Label selectedAttributeText,
        price;
    public required Image selectedAttributeImage;
    public required Button beginTraining;
    public required ToggleGroup toggleGroup;
    public required RowList<UnTraingSelectCard> cards;

    /// <summary>
    /// Key of the attribute that loses a level. Load presets it, a row's toggle replaces it, and
    /// the button reads it only when pressed.
    /// </summary>
    public string attributeToUntrain = "";

    public void Load(Champion champion, string trainingType, TrainingDisplay? trainingDisplay)
    {
        Log.Info($"Open training window for: {trainingType}");
        // An attribute without a name in the tuning tables leaves the window closed.
        if (!Tuner.HasAttributeParameter(trainingType, "name"))
            return;
        selectedAttributeImage.Picture = AssetCache.GetAttributeIcon(trainingType);
        selectedAttributeText.Text = TrainingMenu.NameOf(trainingType);
        price.Text = Amounts.Grouped(AttributeLevel.Of(champion, trainingType).CoinCost);
        // The trained attribute cannot pay for itself, and one at level 0 has nothing to give:
        // Shown is Current × 100 - 1, so 0.02 gives 1 and stays, while 0.01 gives 0 and drops out.
        var choices = Tuner
            .Section("attributes")
            .Keys.Where(key => key != trainingType && Tuner.HasAttributeParameter(key, "name"))
            .Where(key => AttributeLevel.Of(champion, key).Shown >= 1)
            .OrderBy(TrainingMenu.NameOf, StringComparer.CurrentCulture)
            .ToList();
        // Set before the rows are filled, because Fill compares each key with it to switch on the
        // preset row.
        attributeToUntrain = choices.FirstOrDefault("");
        cards.Show(choices, (card, key) => Fill(card, key, AttributeLevel.Of(champion, key).Shown));
        beginTraining.Action = () =>
        {
            CloseMenu();
            TrainingRequests.StartAndUntrain(champion, trainingType, attributeToUntrain, trainingDisplay);
        };
        ShowMenu();
    }

    void Fill(UnTraingSelectCard card, string attribute, int level)
    {
        card.attributeText.Text = TrainingMenu.NameOf(attribute);
        card.levelText.Text = $"{Localization.Localize("LVL")} {level}";
        card.icon.Picture = AssetCache.GetAttributeIcon(attribute);
        card.toggle.SetQuietly(attribute == attributeToUntrain);
        card.toggle.Changed = isOn =>
        {
            // A row that goes off leaves the choice alone, so it does not matter whether the old
            // row goes off before or after the new one goes on.
            if (!isOn)
                return;
            Log.Info(attribute);
            attributeToUntrain = attribute;
        };
    }
}
