using Quorvale.Api.Model;

// One finished match: both sides, their legends and what these did.
sealed class MatchSummaryMenu : SingleMenu<MatchSummaryMenu>
{
    public static void Show(Match match) => instance?.ShowMenu();
}
