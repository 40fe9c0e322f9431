partial class MatchEndController
{
    // The presentation's timeline in seconds: each part follows the one before it.
    public sealed class AnimationSettings
    {
        /// <summary>
        /// Second 0 is when Load sets timeStart, so with these values the title appears from 0.2 to
        /// 0.6.
        /// </summary>
        public float resultEnterDelay = 0.2f,
            resultEnterTime = 0.4f;

        /// <summary>
        /// Distance and scale are not seconds and stay out of the sums below. A delay without a
        /// value is 0.
        /// </summary>
        public float barEnterDelay = 0.1f,
            barEnterTime = 0.25f,
            barFillDelay = 0.1f,
            barFillTime = 1,
            barMoveDelay = 0.1f,
            barMoveTime = 0.15f,
            barMoveDistance = 10,
            barShrinkDelay,
            barShrinkTime = 0.15f,
            barShrinkScale = 0.9f;

        /// <summary>
        /// Each needs its own object, because Layout and Build write a reward count, a start and a
        /// shortened exit into it.
        /// </summary>
        public ResourceCreditSettings coins = new(),
            gems = new(),
            legendTokens = new();

        public float eloStartEnterDelay = 0.1f,
            eloStartEnterTime = 0.25f,
            eloDeltaEnterDelay = 0.1f,
            eloDeltaEnterTime = 0.8f,
            eloFinalEnterDelay,
            eloFinalEnterTime = 0.2f,
            eloMoveDelay = 0.2f,
            eloMoveTime = 0.1f,
            eloMoveDistance = 8,
            eloShrinkDelay,
            eloShrinkTime = 0.15f,
            eloShrinkScale = 0.8f;

        public float continueButtonDelay = 0.1f,
            contineButtonTime = 0.25f;

        // What the match's summary holds.
        public bool didWin,
            showElo,
            showExp,
            showCoins,
            showGems,
            showLegendTokens;

        public float ResultEnterStart => resultEnterDelay;
        public float ResultEnterEnd => ResultEnterStart + resultEnterTime;

        public float BarEnterStart => ResultEnterEnd + barEnterDelay;
        public float BarEnterEnd => BarEnterStart + barEnterTime;
        public float BarFillStart => BarEnterEnd + barFillDelay;
        public float BarFillEnd => BarFillStart + barFillTime;
        /// <summary>
        /// The loot boxes run between the filling and this move, so the bar waits for their end.
        /// </summary>
        public float BarMoveStart => legendTokens.ExitEnd + barMoveDelay;
        public float BarMoveEnd => BarMoveStart + barMoveTime;
        public float BarShrinkStart => BarMoveEnd + barShrinkDelay;
        public float BarShrinkEnd => BarShrinkStart + barShrinkTime;

        public float EloStartEnterStart => gems.ExitEnd + eloStartEnterDelay;
        public float EloStartEnterEnd => EloStartEnterStart + eloStartEnterTime;
        public float EloDeltaEnterStart => EloStartEnterEnd + eloDeltaEnterDelay;
        public float EloDeltaEnterEnd => EloDeltaEnterStart + eloDeltaEnterTime;
        public float EloFinalEnterStart => EloDeltaEnterEnd + eloFinalEnterDelay;
        public float EloFinalEnterEnd => EloFinalEnterStart + eloFinalEnterTime;
        public float EloMoveStart => EloFinalEnterEnd + eloMoveDelay;
        public float EloMoveEnd => EloMoveStart + eloMoveTime;
        public float EloShrinkStart => EloMoveEnd + eloShrinkDelay;
        public float EloShrinkEnd => EloShrinkStart + eloShrinkTime;

        public float ContinueButtonEnterStart => EloShrinkEnd + continueButtonDelay;
        public float ContinueButtonEnterEnd => ContinueButtonEnterStart + contineButtonTime;

        // Closes the gaps of the parts that are not shown. Call it once, when the flags are set.
        public void Build()
        {
            // The order matters: the properties are computed on each read, but zeroTime stores a
            // number, so a part must be closed up before its end is copied into the next one's
            // start. The reward counts must be set by then too, since ExitEnd includes GrowTime.
            legendTokens.zeroTime = BarFillEnd;
            legendTokens.nukeIf(!showLegendTokens);
            // The time turns negative on purpose, to pull BarShrinkEnd back to BarEnterStart. With
            // the default values and no loot boxes, the end is 2.45 and the start 0.7, so 0.15
            // becomes -1.6 and the coins begin at 0.7.
            if (!showExp)
                barShrinkTime -= BarShrinkEnd - BarEnterStart;
            coins.zeroTime = BarShrinkEnd;
            coins.nukeIf(!showCoins);
            gems.zeroTime = coins.ExitEnd;
            gems.nukeIf(!showGems);
            // Without a win the rating neither moves nor shrinks, because progressBetween returns
            // 0 when start and end are equal.
            if (!didWin)
                eloMoveTime = eloMoveDelay = eloShrinkTime = eloShrinkDelay = 0;
            // Must follow the zeroing above, which would overwrite the negative time set here.
            // EloShrinkEnd falls back to EloStartEnterStart, so the continue button does not wait
            // for a hidden rating.
            if (!showElo)
                eloShrinkTime -= EloShrinkEnd - EloStartEnterStart;
        }
    }
}
