/*
 * Turns stereo samples into a PNG. Save mixes them to mono, then for each pixel column takes the
 * Spectrum around that moment, looks up the band that Hertz gives for each row and paints it
 * through Colour. The waveform and the labels are drawn afterwards on the sheet that holds the
 * bitmap.
 */
using System.Numerics;
using Engine.Synthesis;
using SkiaSharp;

// A picture of a sound: time runs to the right, pitch upwards, and bright means loud. The waveform lies below.
static class Spectrogram
{
    const int Width = 1000,
        Height = 420,
        WaveHeight = 80,
        Window = 4096;
    const float Lowest = 40,
        Highest = 16000,
        Quietest = -90;
    static readonly SKColor[] ramp = new[] { "#140B28", "#3A2378", "#A8327E", "#FF7A3C", "#FFE9A3" }.Select(SKColor.Parse).ToArray();

    public static void Save(short[] samples, string title, string file)
    {
        // Samples come in left and right pairs, so their count must be even. The mean is scaled to
        // about -1 to 1.
        float[] wave = [.. samples.Chunk(2).Select(sides => (sides[0] + sides[1]) / 2f / short.MaxValue)];
        float seconds = wave.Length / (float)Synth.Rate;
        using var bitmap = new SKBitmap(Width, Height);
        // Columns can run in parallel because each sets only its own pixels and wave is only read.
        Parallel.For(
            0,
            Width,
            x =>
            {
                float[] loudness = Spectrum(wave, (int)((x + .5f) / Width * wave.Length));
                for (int y = 0; y < Height; y++)
                {
                    // Usually falls between two bands, so the loudness is interpolated. Highest
                    // must stay below half of Synth.Rate, or the index leaves the array.
                    float bin = Hertz(y) * Window / Synth.Rate;
                    int below = (int)bin;
                    float value = loudness[below] + (loudness[below + 1] - loudness[below]) * (bin - below);
                    // Quietest maps to 0 and 0 dB to 1, so -45 dB gives 0.5.
                    bitmap.SetPixel(x, y, Colour(1 - value / Quietest));
                }
            }
        );

        using var sheet = new Sheet(Width, Height + WaveHeight);
        sheet.Canvas.Clear(ramp[0]);
        sheet.Canvas.DrawBitmap(bitmap, 0, 0);
        using var line = new SKPaint { Color = SKColor.Parse("#8FD6FF") };
        for (int x = 0; x < Width; x++)
        {
            // The long keeps the product from overflowing on long sounds. At least one sample is
            // taken when there are fewer than Width.
            var part = wave.AsSpan((int)((long)x * wave.Length / Width), Math.Max(1, wave.Length / Width));
            float peak = 0;
            foreach (float sample in part)
                peak = Math.Max(peak, MathF.Abs(sample));
            sheet.Canvas.DrawLine(x, Height + WaveHeight / 2f * (1 - peak), x, Height + WaveHeight / 2f * (1 + peak) + 1, line);
        }
        // The inverse of Hertz: 1000 Hz lies at row 194, plus 5 to centre the text roughly.
        foreach (int hertz in new[] { 100, 1000, 10000 })
            sheet.Label(
                hertz < 1000 ? $"{hertz} Hz" : $"{hertz / 1000} kHz",
                6,
                5 + Height * MathF.Log(Highest / hertz) / MathF.Log(Highest / Lowest)
            );
        sheet.Label($"{title}  {seconds:0.00} s", Width - 8, 19, SKTextAlign.Right);
        sheet.Save(file);
    }

    /// <summary>
    /// Equal steps in y are equal ratios: row 0 is 16000 Hz, row 210 is 800 Hz.
    /// </summary>
    static float Hertz(int y) => Highest * MathF.Pow(Lowest / Highest, y / (float)Height);

    static SKColor Colour(float share)
    {
        // Staying below 1 keeps the next colour within the ramp: at most .999 * 4 = 3.996, so
        // indices 3 and 4.
        float place = Math.Clamp(share, 0, .999f) * (ramp.Length - 1);
        SKColor a = ramp[(int)place],
            b = ramp[(int)place + 1];
        byte Between(byte x, byte y) => (byte)(x + (y - x) * (place % 1));
        return new(Between(a.Red, b.Red), Between(a.Green, b.Green), Between(a.Blue, b.Blue));
    }

    // Decibels of each frequency band around a moment.
    static float[] Spectrum(float[] wave, int middle)
    {
        var values = new Complex[Window];
        for (int i = 0; i < Window; i++)
        {
            // Moments before the start or after the end stay zero.
            int at = middle - Window / 2 + i;
            if (at >= 0 && at < wave.Length)
                values[i] = wave[at] * (.5 - .5 * Math.Cos(2 * Math.PI * i / Window));
        }
        // The upper half mirrors the lower for real input. The 4 makes up for the window and that
        // mirroring, each of which halves a tone, so a full-scale sine reaches about 0 dB. The
        // tiny addend turns silence into -180 dB instead of minus infinity.
        return Fourier(values).Take(Window / 2).Select(v => 20 * MathF.Log10((float)v.Magnitude / Window * 4 + 1e-9f)).ToArray();
    }

    /// <summary>
    /// Recursive fast Fourier transform. The length must be a power of two, as Window is, and the
    /// result overwrites the array passed in.
    /// </summary>
    static Complex[] Fourier(Complex[] values)
    {
        int half = values.Length / 2;
        if (half == 0)
            return values;
        var even = Fourier(values.Where((_, i) => i % 2 == 0).ToArray());
        var odd = Fourier(values.Where((_, i) => i % 2 == 1).ToArray());
        for (int i = 0; i < half; i++)
        {
            var turned = odd[i] * Complex.FromPolarCoordinates(1, -Math.PI * i / half);
            values[i] = even[i] + turned;
            values[i + half] = even[i] - turned;
        }
        return values;
    }
}
