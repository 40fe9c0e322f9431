// A word or letter that fades in after a delay in seconds.
// The speed is the alpha (0 to 255) gained per sixtieth of a second.
sealed class FadeWord(string word, float delay, float speed, string colorHex)
{
    float elapsedTime,
        alpha;
    bool started;

    public bool IsVisible => alpha == 255;

    public void UpdateOpacity(float deltaTime)
    {
        if (started)
            alpha = MathF.Min(alpha + speed * 60 * deltaTime, 255);
        else
            started = (elapsedTime += deltaTime) >= delay;
    }

    public string GetWord() => $"<color=#{colorHex}{(int)alpha:X2}>{word}</color>";

    public void FastForward() => alpha = 255;
}
