namespace Engine.Synthesis;

// The source of a layer's signal, before filters and envelope.
abstract class Generator
{
    // Just below the Nyquist frequency.
    protected const float HighestStep = 0.45f;

    // Fills the next samples. The step is the share of a period that one sample covers; the shape is a square's width,
    // the depth of frequency modulation or a tone's brightness. Noise and struck sounds ignore both.
    public abstract void Fill(Span<float> block, float step, float shape);

    public static Generator Create(Layer layer, float hertz, float ring, float bright, float ratio, SeededDice dice)
    {
        int voices = layer.Unison == null ? 1 : (int)layer.Unison[0].Draw(dice);
        float cents = layer.Unison?[1].Draw(dice) ?? 0;
        return layer.Wave switch
        {
            Wave.Voice => new Throat(layer, hertz, dice),
            >= Wave.Blade => new Solid(layer, hertz, ring, dice),
            Wave.White => new WhiteNoise(dice),
            Wave.Pink => new PinkNoise(dice),
            Wave.Tone => new Players(layer, hertz, voices, cents, dice),
            Wave.Fm => new ModulatedSine(ratio),
            Wave.Pluck => new PluckedString(hertz, ring, bright, dice),
            Wave.String => StruckBody.Pluck(layer, hertz, ring, bright),
            Wave.Metal or Wave.Wood or Wave.Bell or Wave.Skin => StruckBody.Strike(layer.Wave, hertz, ring, bright),
            _ => new Oscillator(layer.Wave, voices, cents, dice),
        };
    }
}
