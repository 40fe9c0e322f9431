namespace Quorvale.Api.Model;

// A legend's running training of one attribute.
public class Training : ApiRecord
{
    // A legend that has reached this level must unlearn something to learn more.
    public const int MAX_TRAINING_LEVELS = 350;

    public string? Key { get; set; }

    // Legend key.
    public string? Champion { get; set; }

    public string? DateStarted { get; set; }
    public string? DateToFinish { get; set; }

    // Key of the attribute in the tuning tables.
    public string? Stat { get; set; }

    // The sum over all attributes; a missing attribute counts as −1.
    public static int GetTrainingLevel(Champion legend) => GetTrainingLevel(legend.NamedAttributes());

    // Rounded down in single precision, like the levels of `AttributeLevel`.
    public static int GetTrainingLevel(IEnumerable<ChampionStats> attributes) =>
        attributes.Sum(attribute => (int)MathF.Floor((float)(attribute.Current!.Value * 100 - 1)));
}
