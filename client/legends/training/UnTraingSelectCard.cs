/// <summary>One attribute that <c>TrainUntrainMenu</c> offers to give a level of.</summary>
public sealed class UnTraingSelectCard : Component
{
    public required Label attributeText,
        levelText;
    public required Image icon;
    public required Toggle toggle;

    /// <summary>
    /// The texts and the picture start empty, to be set through the fields of the card. The toggle
    /// is both a field and a part of the row, so its state can be read from the card.
    /// </summary>
    public static SceneObject Create()
    {
        var icon = TrainingParts.Icon(Place.Left(Space.Small, 0, 42, 42));
        // Ends 132 before the right edge, because the level takes the stretch from 56 to 128 and
        // the mark stands to the right of that.
        var name = Texts.Name("", Place.Fill(58, 0, 132, 0), size: 18);
        var level = Texts.Name("", Place.Right(56, 0, 72, 26), TextAlign.Right, Palette.Gold);
        var card = new UnTraingSelectCard
        {
            attributeText = name.Label,
            levelText = level.Label,
            icon = icon.Image,
            toggle = new Toggle { PressedScale = 0.98f },
        };
        var loss = Texts.OverWorld("", Place.Right(Space.Medium, 0, 38, 30), 22, color: Palette.Loss);
        loss.Name = "Mark"; // the toggle shows it while it is on
        loss.Label.Text = "−1";
        return new("Attribute", Place.Center(0, 0))
        {
            card,
            Kit.Piece("row"),
            card.toggle,
            new ButtonSound("FlipUISwitch"),
            icon,
            name,
            level,
            loss,
        };
    }
}
