/// <summary>What a legend has gained in a match. Its screen writes the texts.</summary>
sealed class LegendExperienceProgressionCard : Component
{
    public required Label experienceGainedText,
        trainingPoints;
    public required SceneObject trainingPointPanel;
}
