public sealed partial class CurrencyQueueController
{
    /// <summary>One pending gain or loss. It reaches the purse by flying icons or by being counted.</summary>
    public sealed class CurrencyChangeBlock
    {
        const float FlightSeconds = 1,
            ChestScale = 3;

        public required CurrencyQueue currencyQueue;
        public float amount;

        // The part that the purse shows already, and the part that has taken off.
        public float amountGiven,
            amountSent;

        // Despite its name a point in real time: when giving begins.
        public float delayBeforeGiving;
        public float timeToGiveCurrency = TIME_TO_GIVE_CURRENCY;
        public bool hasStartedToGiveThisBlock,
            hasAnimation;
        public int numAnimationEntities = 1,
            numAnimationEntitiesSent;
        public SceneObject? sourceOfCurrencyTransform,
            destinationTransform;

        public void StartGivingBlock(CurrencyQueueController controller, bool hasSound)
        {
            amountGiven = 0;
            hasStartedToGiveThisBlock = true;
            destinationTransform = null;
            if (amount > 0 && hasSound)
                controller.PlaySendSound(currencyQueue);
        }

        // This frame's share.
        public void Give(CurrencyQueueController controller)
        {
            if (amount < 0 || !hasAnimation)
                Receive(amount * Time.RealStep / timeToGiveCurrency);
            else if (amountSent < amount)
                SendShare(controller);
        }

        // Never more than is left, so that the purse does not overshoot after a long frame.
        void SendShare(CurrencyQueueController controller)
        {
            float share = MathF.Min(MathF.Ceiling(amount * Time.Step / timeToGiveCurrency), amount - amountSent);
            amountSent += share;
            if (share == 0 || numAnimationEntitiesSent >= numAnimationEntities)
                return;
            numAnimationEntitiesSent++;
            SendCurrencyAnimation(controller, share);
        }

        public void Receive(float share)
        {
            amountGiven += share;
            currencyQueue.amountToShow += share;
        }

        public void SendCurrencyAnimation(CurrencyQueueController controller, float amount)
        {
            sourceOfCurrencyTransform = IfActive(sourceOfCurrencyTransform);
            destinationTransform = IfActive(destinationTransform) ?? controller.FindDestination(currencyQueue);
            var icon = controller.GetIconForQueue(currencyQueue);
            var flight = controller.flightTemplate.Clone();
            controller.flightTemplate.Parent!.Add(flight);
            float scale = icon == controller.chestIcon ? ChestScale : 1;
            flight
                .Find<CurrencyAnimation>()!
                .Setup(controller, this, sourceOfCurrencyTransform, destinationTransform, icon, FlightSeconds, amount, scale);
            flight.Active = true;
        }

        static SceneObject? IfActive(SceneObject? element) => element.Exists() && element.IsActive ? element : null;

        public bool HasFinishedGivingBlock() => MathF.Abs(MathF.Round(amountGiven)) >= MathF.Abs(MathF.Round(amount));
    }
}
