public sealed partial class CurrencyQueueController
{
    /// <summary>One currency: its balance, and the number that is shown on the way there.</summary>
    public sealed class CurrencyQueue
    {
        public float total,
            amountToShow;

        /// <summary>Queues a gain or a loss. <c>addToTotal</c> is false where the balance holds it already; flights start at <c>source</c>.</summary>
        public void QueueAmountToGive(
            float amount,
            bool addToTotal,
            float delayBeforeGiving,
            bool addAfterAllOthers,
            SceneObject? source,
            bool hasAnimation
        )
        {
            if (MathF.Round(amount) == 0)
                return;
            float start = Time.Real + delayBeforeGiving;
            if (addAfterAllOthers)
                foreach (var pending in queue)
                    start = MathF.Max(start, pending.delayBeforeGiving + pending.timeToGiveCurrency);
            if (addToTotal)
                total += amount;
            var block = new CurrencyChangeBlock
            {
                currencyQueue = this,
                amount = amount,
                delayBeforeGiving = start,
                hasAnimation = hasAnimation,
                sourceOfCurrencyTransform = source,
                numAnimationEntities = CalculateAmountToGive(amount),
                timeToGiveCurrency = CalculateTimeToGiveOver(amount),
            };
            queue.Add(block);
            Log.Info($"Queue amount: {amount} {block.timeToGiveCurrency}");
            CalculateAmountToShow();
        }

        public void SetTotal(float n)
        {
            total = n;
            CalculateAmountToShow();
        }

        public int GetAmountToShow() => (int)MathF.Round(amountToShow);

        public void CalculateAmountToShow()
        {
            amountToShow = total;
            foreach (var block in queue)
                if (block.currencyQueue == this)
                    amountToShow -= block.amount - block.amountGiven;
        }

        // In seconds. It grows with the root of the amount, so that large sums do not take long.
        public float CalculateTimeToGiveOver(float amount) =>
            this == coinsCurrencyQueue ? MathF.Sqrt(MathF.Abs(amount)) / 100
            : this == gemsCurrencyQueue ? MathF.Sqrt(MathF.Abs(amount)) / 50
            : TIME_TO_GIVE_CURRENCY;

        // The most flights that a change may send.
        public int CalculateAmountToGive(float amount) =>
            this == coinsCurrencyQueue || this == gemsCurrencyQueue ? int.MaxValue : (int)MathF.Round(amount);
    }
}
