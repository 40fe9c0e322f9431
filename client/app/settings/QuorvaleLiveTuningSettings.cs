// The settings with which the game's operators let a share of the players start.
public sealed record QuorvaleLiveTuningSettings(
    bool trackOffScreenUnits = false,
    bool isHighGraphicsMode = true,
    bool isEffectQualityHigh = true
);
