namespace Engine;

/// <summary>Thrown when the program's own files keep it from starting, which only the player can mend.</summary>
/// <remarks>The advice says what is wrong and what to do: an English term with places for the names.</remarks>
public sealed class DataFolderException(string advice, params string[] names) : Exception(string.Format(advice, names))
{
    public string Advice => advice;
    public string[] Names => names;

    public static DataFolderException CannotWrite(string folder) =>
        new DataFolderException(
            "The game cannot write to the folder {0}. Check its rights and its disk, or choose another folder with --data.",
            folder
        );
}
