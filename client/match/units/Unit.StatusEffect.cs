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

        // Seconds. With a `maxTime` of 0 the effect lasts until the server ends it.
        public float maxTime;
        public float remainingTime;

        // If false, the time is neither shown nor counted down.
        public bool showCoolDown = true;

        // The server's raw data, for effects with extra fields.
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
