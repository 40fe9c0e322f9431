// Shows the description of an unlocked room.
sealed class RoomNote(string building, Label text) : Component
{
    /// <summary>
    /// The note and the label are siblings, and RoomNote is handed the label directly instead of
    /// searching for it.
    /// </summary>
    public static SceneObject Create(string building)
    {
        var text = Texts.Body("", Place.TopStrip(58, 24, 24), TextAlign.Center);
        return new("Note", Place.Bottom(0, 36, 620, 100))
        {
            new RoomNote(building, text.Label),
            Kit.Piece("panel"),
            text,
            Texts.Caption("The paint is still wet. Come back soon!", Place.Bottom(0, 18, 572, 24), TextAlign.Center),
        };
    }

    /// <summary>
    /// Looked up anew each time the room appears. A missing description leaves the label empty.
    /// </summary>
    protected override void Activated() => text.Text = Localization.Localize(BuildingRecord.DescriptionOf(building) ?? "");
}
