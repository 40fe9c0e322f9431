// The columns of the hall. A field is one cell: its text, its column's title and how two cells of that column compare.
sealed partial class ChampionsMenu
{
    public class ChampionField(Champion champion)
    {
        public readonly Champion champion = champion;

        public override string ToString() => "";

        /// <summary>
        /// Besides being the term that the header localizes, the title identifies the column:
        /// sorting looks its cell up by it in each row. Two fields of a row must not share a title,
        /// or the first one would be found for both.
        /// </summary>
        public virtual string Title() => "";

        /// <summary>
        /// Works on its two arguments, not on the cell it is called on. A positive result means
        /// that a ranks above b, which a descending sort puts first; 0 leaves the two level.
        /// </summary>
        public virtual int Compare(ChampionField a, ChampionField b) => 0;
    }

    public sealed class NameField(Champion champion) : ChampionField(champion)
    {
        public override string ToString() => champion.Name ?? "";

        public override string Title() => "NAME";

        // Reversed, so that the first tap sorts from A to Z while it puts the highest of the numbers first.
        public override int Compare(ChampionField a, ChampionField b) =>
            -Math.Sign(string.Compare(a.champion.Name, b.champion.Name, StringComparison.CurrentCultureIgnoreCase));
    }

    public sealed class RatingField(Champion champion) : ChampionField(champion)
    {
        /// <summary>
        /// Read once, when the cell is made. ChampionsMenu.Setup makes new cells on each run, so
        /// that is when a changed total shows.
        /// </summary>
        readonly int p = Champion.GetTotalTrainingPointsSpent(champion);

        public override string ToString() => $"{p}";

        public override string Title() => "RATING";

        /// <summary>
        /// The casts need two cells of this same class. ChampionsMenu.Compare meets that by picking
        /// both by one title.
        /// </summary>
        public override int Compare(ChampionField a, ChampionField b) => ((RatingField)a).p.CompareTo(((RatingField)b).p);
    }

    public class IntegerField(Champion champion, int? value) : ChampionField(champion)
    {
        /// <summary>
        /// A legend without statistics counts as 0, in the text as well as in the sorting.
        /// </summary>
        public readonly int value = value ?? 0;

        public override string ToString() => $"{value}";

        public override int Compare(ChampionField a, ChampionField b) => ((IntegerField)a).value.CompareTo(((IntegerField)b).value);
    }

    public sealed class GamesWonField(Champion champion) : IntegerField(champion, champion.Statistics?.GamesWon)
    {
        public override string Title() => "WINS";
    }

    public sealed class GamesLostField(Champion champion) : IntegerField(champion, champion.Statistics?.GamesLost)
    {
        public override string Title() => "LOSES";
    }

    public sealed class KillsField(Champion champion) : IntegerField(champion, champion.Statistics?.Kills)
    {
        public override string Title() => "KILLS";
    }

    public sealed class DeathsField(Champion champion) : IntegerField(champion, champion.Statistics?.Deaths)
    {
        public override string Title() => "DEATHS";
    }

    public sealed class AssistField(Champion champion) : IntegerField(champion, champion.Statistics?.Assists)
    {
        public override string Title() => "ASSISTS";
    }

    /// <summary>
    /// Each half falls back to 0 by itself, because adding a null would make the whole sum null.
    /// </summary>
    public sealed class GamesPlayedField(Champion champion)
        : IntegerField(champion, (champion.Statistics?.GamesWon ?? 0) + (champion.Statistics?.GamesLost ?? 0))
    {
        public override string Title() => "GP";
    }

    public sealed class WinPercentage : ChampionField
    {
        readonly int gamesPlayed;

        // In whole percent, rounded down.
        readonly float value;

        public WinPercentage(Champion champion)
            : base(champion)
        {
            // Taken through the other fields, so that the percentage rests on the same counts as
            // the WINS and GP cells.
            gamesPlayed = new GamesPlayedField(champion).value;
            // Whole numbers are divided before the result becomes a float: 2 wins in 3 games give
            // 200 / 3 = 66, shown as 66.0%. The test for 0 games keeps the division from throwing.
            value = gamesPlayed == 0 ? 0 : new GamesWonField(champion).value * 100 / gamesPlayed;
        }

        /// <summary>
        /// A legend without games shows a dash, yet its value is 0, so it sorts level with one that
        /// has lost every game.
        /// </summary>
        public override string ToString() => gamesPlayed == 0 ? "-" : value.ToString("######0.0", Languages.Numbers) + "%";

        public override string Title() => "WIN %";

        public override int Compare(ChampionField a, ChampionField b) => ((WinPercentage)a).value.CompareTo(((WinPercentage)b).value);
    }
}
