public partial class Unit
{
    // Something that harms or helps the unit for a while.
    public sealed class StatusEffect
    {
        public bool isActive;
        public int statusID;
        public string statusName = "";
        public Picture? icon;

        // Shown with the icon.
        public string displayInfo = "";

        // Seconds; without a full time it lasts until the server ends it.
        public float maxTime;
        public float remainingTime;

        // Without it the time is the server's secret.
        public bool showCoolDown = true;

        // What the server sent, for who needs more of it.
        public Fields? data;

        public void Update()
        {
            if (!isActive || !showCoolDown)
                return;
            remainingTime -= Time.Step;
            isActive = remainingTime > 0 || maxTime == 0;
        }
    }
}
