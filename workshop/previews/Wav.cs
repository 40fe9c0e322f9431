using System.Runtime.InteropServices;
using Engine.Synthesis;

// Saves 16-bit stereo samples as a WAV file.
static class Wav
{
    public static void Save(short[] samples, string file)
    {
        int bytes = samples.Length * sizeof(short);
        using BinaryWriter writer = new(File.Create(file));
        writer.Write("RIFF"u8);
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1); // uncompressed
        writer.Write((short)2); // channels
        writer.Write(Synth.Rate);
        writer.Write(Synth.Rate * 4); // bytes a second
        writer.Write((short)4); // bytes for both channels
        writer.Write((short)16); // bits a sample
        writer.Write("data"u8);
        writer.Write(bytes);
        writer.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
