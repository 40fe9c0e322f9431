// One value of the selected piece in a text field. A piece without such a value hides it.
sealed class PieceField : Component
{
    /// <summary>
    /// Gives null for a piece of another kind, which makes Show hide the row. The write functions
    /// cast without asking and rely on that.
    /// </summary>
    readonly Func<MapPiece, string?> read;
    readonly Action<MapPiece, string> write;
    readonly Func<string, bool> allows;

    MapPiece? shown;

    PieceField(Func<MapPiece, string?> read, Action<MapPiece, string> write, Func<string, bool> allows) =>
        (this.read, this.write, this.allows) = (read, write, allows);

    public static PieceField OfText<T>(Func<T, string> read, Action<T, string> write)
        where T : MapPiece => new(piece => piece is T one ? read(one) : null, (piece, text) => write((T)piece, text), _ => true);

    /// <summary>
    /// Text that is not a number is not written, so the piece keeps its last value during typing.
    /// </summary>
    public static PieceField OfNumber<T>(Func<T, float> read, Action<T, float> write)
        where T : MapPiece =>
        new(
            piece => piece is T one ? MapFile.Text(read(one)) : null,
            (piece, text) =>
            {
                if (MapFile.TryNumber(text, out float number))
                    write((T)piece, number);
            },
            text => MapFile.TryNumber(text, out _)
        );

    protected override void Created()
    {
        var field = Owner.Find<TextField>()!;
        field.Allows = allows;
        // Reads shown at the time of the change, so Show must have run before anyone types.
        field.Changed = text => write(shown!, text);
    }

    public void Show(MapPiece piece)
    {
        string? value = read(piece);
        Owner.Parent!.Active = value != null;
        var field = Owner.Find<TextField>()!;
        // The panel calls this about ten times a second. A field with focus keeps what is being
        // typed, unless another piece has been selected; shown is therefore updated only after
        // this comparison.
        if (value != null && (piece != shown || !field.HasFocus))
            field.SetQuietly(value);
        shown = piece;
    }
}
