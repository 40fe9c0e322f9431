// Reveals a speech at once, letter by letter or word by word. Hidden text still takes up its space.
public sealed class TalkingText : Component
{
    public enum DisplayType
    {
        AllAtOnce,
        LetterByLetter,
        WordByWord,
    }

    public enum VisualEffect
    {
        Instant,
        Fade,
    }

    public DisplayType displayType;
    public VisualEffect visualType = VisualEffect.Fade;

    // Letters a second, when they don't fade in.
    public float letterFillSpeed = 3;

    // Seconds from one letter or word to the next, and the alpha (0 to 255) that each gains per sixtieth of a second.
    public float letterDelayDifference = 0.1f,
        letterFadeSpeed = 0.88f,
        wordDelayDifference = 0.25f,
        wordFadeSpeed = 0.88f;

    readonly List<FadeWord> fadeWords = [];
    string fullSpeech = "",
        colorHex = "";
    float letter;
    bool playing;

    public void SetupSpeech(string newSpeech)
    {
        newSpeech = newSpeech.Replace('<', '‹'); // a speech has no tags but those that hide its letters
        var text = Owner.Label;
        text.IsRich = true;
        text.Text = displayType == DisplayType.AllAtOnce ? newSpeech : "";
        colorHex = $"{Byte(text.Color.R)}{Byte(text.Color.G)}{Byte(text.Color.B)}";
        fullSpeech = newSpeech;
        letter = 0;
        playing = displayType != DisplayType.AllAtOnce;
        fadeWords.Clear();
        if (displayType == DisplayType.WordByWord)
        {
            string[] words = newSpeech.Split(' ');
            Log.Debug($"Word count: {words.Length}");
            foreach (string word in words)
                Add(word + " ", wordDelayDifference, visualType == VisualEffect.Fade ? wordFadeSpeed : 255);
        }
        else if (displayType == DisplayType.LetterByLetter && visualType == VisualEffect.Fade)
            foreach (char character in newSpeech)
                Add(character.ToString(), letterDelayDifference, letterFadeSpeed);
    }

    void Add(string piece, float delay, float speed) => fadeWords.Add(new(piece, fadeWords.Count * delay, speed, colorHex));

    static string Byte(float share) => $"{(int)(share * 255 + 0.5f):X2}";

    // Shows the whole speech at once, except for letters that fade in one by one.
    public void FastForwardSpeech()
    {
        letter = fullSpeech.Length;
        if (displayType == DisplayType.WordByWord)
            fadeWords.ForEach(word => word.FastForward());
    }

    protected override void Step()
    {
        if (!playing)
            return;
        letter = MathF.Min(letter + letterFillSpeed * Time.RealStep, fullSpeech.Length);
        foreach (var word in fadeWords)
            word.UpdateOpacity(Time.RealStep);
        Owner.Label.Text =
            fadeWords.Count > 0
                ? string.Concat(fadeWords.Select(word => word.GetWord()))
                : $"<color=#{colorHex}FF>{fullSpeech[..(int)letter]}</color><color=#{colorHex}00>{fullSpeech[(int)letter..]}</color>";
        playing = fadeWords.Count > 0 ? !fadeWords.TrueForAll(word => word.IsVisible) : letter < fullSpeech.Length;
    }
}
