partial class MatchEndController
{
    // The timeline of coins, gems or loot boxes in seconds. The sources, one for each reward, share the time in which the total grows.
    public sealed class ResourceCreditSettings
    {
        // When this part begins, and how many rewards it shows.
        public float zeroTime;
        public int growSourceCount;

        public float enterDelay = 0.1f,
            enterTime = 0.25f;

        public float growDelay = 0.1f,
            growTimePerSource = 0.75f,
            growTimeFloor = 0.5f,
            growTimeCap = 3;

        // These shift the beginning and the end of the time that the sources share.
        public float sourcesEnterDelay,
            sourcesExitDelay;

        // The timing of a source that gets `growTimePerSource` seconds. If there is less time, it is sped up.
        public float sourceEnterDelay,
            sourceEnterTime = 0.22f,
            sourceMoveDelay = 0.18f,
            sourceMoveTime = 0.28f,
            sourceExitDelay,
            sourceExitTime = 0.07f;

        public float exitDelay = 0.05f,
            exitTime = 0.2f;

        public float EnterStart => zeroTime + enterDelay;
        public float EnterEnd => EnterStart + enterTime;

        public float GrowTime => Math.Clamp(growTimePerSource * growSourceCount, growTimeFloor, growTimeCap);
        public float GrowStart => EnterEnd + growDelay;
        public float GrowEnd => GrowStart + GrowTime;

        public float SourcesStart => GrowStart + sourcesEnterDelay;
        public float SourcesEnd => GrowEnd + sourcesExitDelay;
        public float SourceTimePer => (SourcesEnd - SourcesStart) / growSourceCount;
        public float SourceTimeScale => SourceTimePer / growTimePerSource;

        public float ExitStart => GrowEnd + exitDelay;
        public float ExitEnd => ExitStart + exitTime;

        public float SourceEnterStart(int source) => SourcesStart + SourceTimePer * source + sourceEnterDelay * SourceTimeScale;

        public float SourceEnterEnd(int source) => SourceEnterStart(source) + sourceEnterTime * SourceTimeScale;

        public float SourceMoveStart(int source) => SourceEnterEnd(source) + sourceMoveDelay * SourceTimeScale;

        public float SourceMoveEnd(int source) => SourceMoveStart(source) + sourceMoveTime * SourceTimeScale;

        public float SourceExitStart(int source) => SourceMoveEnd(source) + sourceExitDelay * SourceTimeScale;

        public float SourceExitEnd(int source) => SourceExitStart(source) + sourceExitTime * SourceTimeScale;

        // A hidden part takes no time: what follows begins when this would have begun.
        public void nukeIf(bool hidden)
        {
            if (hidden)
                exitTime -= ExitEnd - zeroTime;
        }
    }
}
