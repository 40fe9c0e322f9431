// Shows what the selected piece is, and changes it.
sealed class PiecePanel : Component
{
    const float FieldWidth = 150;

    /// <summary>
    /// The panel asks again and again because a piece also changes outside it, for instance when it
    /// is dragged.
    /// </summary>
    const float SecondsBetweenLooks = 0.1f;

    readonly List<PieceField> fields = [];

    public required MapHand hand;
    public required Label title;

    // Shown for one kind of piece each: for objects and for waypoints.
    public required SceneObject copy,
        unlink;

    /// <summary>
    /// The panel is made before its rows, because Row enters each field in the panel's list.
    /// </summary>
    public static SceneObject Create(MapHand hand)
    {
        var title = Texts.Heading("", Place.Center(0, 30)).Wide();
        var panel = new PiecePanel
        {
            hand = hand,
            title = title.Label,
            copy = Buttons.Second("COPY", Place.Center(0, 48), hand.Copy).Wide(),
            unlink = Buttons.Second("UNLINK", Place.Center(0, 48), () => (hand.Selected as Waypoint)?.reset = true).Wide(),
        };
        // The type argument decides when a row is seen. A waypoint shows Lane, X and Y; an object
        // shows Kind, X, Y, Side, Modifier and Radius. Side is cut to a whole number, so 1.7
        // becomes 1.
        SceneObject[] rows =
        [
            panel.Row("Kind", PieceField.OfText<MapObject>(thing => thing.Owner.Name, (thing, name) => thing.Owner.Name = name)),
            panel.Row("Lane", PieceField.OfText<Waypoint>(point => point.title, (point, title) => point.title = title)),
            panel.Row(
                "X",
                PieceField.OfNumber<MapPiece>(piece => piece.Owner.X, (piece, x) => piece.Owner.Position = new(x, piece.Owner.Y, 0))
            ),
            panel.Row(
                "Y",
                PieceField.OfNumber<MapPiece>(piece => piece.Owner.Y, (piece, y) => piece.Owner.Position = new(piece.Owner.X, y, 0))
            ),
            panel.Row("Side", PieceField.OfNumber<MapObject>(thing => thing.team, (thing, team) => thing.team = (int)team)),
            panel.Row("Modifier", PieceField.OfText<MapObject>(thing => thing.modifier, (thing, text) => thing.modifier = text)),
            panel.Row(
                "Radius",
                PieceField.OfNumber<MapObject>(thing => thing.colliderRadius, (thing, radius) => thing.colliderRadius = radius)
            ),
        ];
        // DELETE goes through the hand, which unlinks a waypoint before destroying it, while
        // UNLINK only sets the waypoint's reset flag.
        var buttons = Stacks
            .Row(
                "Buttons",
                Place.Center(0, 48),
                Space.Small,
                panel.copy,
                panel.unlink,
                Buttons.Danger("DELETE", Place.Center(0, 48), hand.Delete).Wide()
            )
            .Wide();
        var column = new Column
        {
            Fit = Fit.Height,
            Align = new(0.5f, 1),
            Spacing = Space.Small,
            Padding = new(Space.Large, Space.Medium, Space.Large, Space.Large),
        };
        return new SceneObject("Piece", Place.Center(0, 0)) { panel, Kit.Piece("panel"), column, title, rows, buttons }.Wide();
    }

    /// <summary>
    /// The field component goes onto the text field's own object, where it looks for its TextField.
    /// That object's parent is the row, so hiding the parent hides the name as well.
    /// </summary>
    SceneObject Row(string name, PieceField field)
    {
        fields.Add(field);
        var text = Controls.TextField(name, Place.Right(0, 0, FieldWidth, 40));
        text.Add(field);
        return new SceneObject(name, Place.Center(0, 40)) { Texts.Name(name, Place.Fill(0, 0, FieldWidth, 0)), text }.Wide();
    }

    /// <summary>
    /// Show switches the panel off and on again, so its calls have to go on while the panel is
    /// hidden.
    /// </summary>
    protected override void FirstStep() => Every(SecondsBetweenLooks, Show, 0);

    void Show()
    {
        // Taken once, because Selected turns null as soon as the piece is destroyed. With nothing
        // selected the panel hides and the fields keep their last piece.
        var piece = hand.Selected;
        Owner.Active = piece != null;
        if (piece == null)
            return;
        // An object reads like "Tower 7"; a waypoint shows its name alone.
        title.Text = piece is Waypoint ? piece.Owner.Name : $"{piece.Owner.Name} {piece.Id}";
        copy.Active = piece is MapObject;
        unlink.Active = piece is Waypoint;
        foreach (var field in fields)
            field.Show(piece);
    }
}
