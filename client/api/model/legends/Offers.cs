namespace Quorvale.Api.Model;

// The legends in the tavern.
public class Offers : ApiRecord
{
    // How long the same legends stay.
    public const int SecondsToRefresh = 6 * 60 * 60;

    const float COST_TO_SKIP_PER_SECOND = 0.01f;

    // In seconds.
    public int? TimeTillRefresh { get; set; }

    public List<Champion>? Champions { get; set; }

    public static int GetGemCostForSkippingTime(int seconds) => (int)(COST_TO_SKIP_PER_SECOND * seconds);
}
