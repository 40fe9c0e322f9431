/// <summary>Shows what the player has received, one thing after the other, once no menu covers the town.</summary>
public sealed partial class YouReceivedManager : SingleComponent<YouReceivedManager>
{
    // Oldest first. It outlives the town.
    static readonly List<ThingReceivedData> queue = [];

    ThingReceivedData? currentlyShowing;

    public bool IsShowing => currentlyShowing != null;

    /// <summary>Welcomes a legend as soon as there is a town and its turn has come.</summary>
    public static void ReceiveLegend(Champion champion) => queue.Add(new LegendReceivedData(champion));

    protected override void LateStep()
    {
        if (currentlyShowing == null && queue.Count > 0 && TownController.instance?.IsAMenuShowing() != true)
        {
            currentlyShowing = queue[0];
            queue.RemoveAt(0);
            currentlyShowing.StartShowing();
        }
        if (currentlyShowing == null)
            return;
        currentlyShowing.Update();
        if (!currentlyShowing.IsFinishedShowing())
            return;
        currentlyShowing.FinishShowing();
        currentlyShowing = null;
    }

    // Times are real seconds since start-up.
    public class ThingReceivedData
    {
        public readonly float timeReceived = Time.Real;
        public float timeStartingShowing;

        public virtual void StartShowing() => timeStartingShowing = Time.Real;

        public virtual void Update() { }

        public virtual void FinishShowing() { }

        public virtual bool IsFinishedShowing() => false;
    }
}
