// The first-run settings for one segment of players.
public sealed record QuorvaleLiveTuningSettings(
    bool trackOffScreenUnits = false,
    bool isHighGraphicsMode = true,
    bool isEffectQualityHigh = true
);
