using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Synthesis;
using static Raylib_cs.Raylib;

namespace Engine;

// The audio output. The device requests samples on its own thread.
static unsafe class SoundDevice
{
    // Raylib's pan law attenuates centred sound to this level; the stream's volume makes up for it.
    const float MiddleLevel = 0.6875f;

    const int LongestWait = 1000; // milliseconds

    static Task opening = Task.CompletedTask;

    // Opens beside everything else, because it is slow on some machines and never ends where the system's sound server hangs. A worker of
    // `Background` would be missed: small machines have only one. Sounds played meanwhile start once it is open.
    public static void Open()
    {
        Sound.Output = SoundOutput.Opening;
        opening = Task.Factory.StartNew(Connect, TaskCreationOptions.LongRunning);
    }

    static void Connect()
    {
        SilenceDriver();
        InitAudioDevice();
        if (!IsAudioDeviceReady())
        {
            Log.Warning("There is no sound device: the game goes on in silence");
            Sound.Output = SoundOutput.Silent;
            return;
        }
        var stream = LoadAudioStream(Synth.Rate, 8 * sizeof(float), 2);
        SetAudioStreamCallback(stream, &Fill);
        SetAudioStreamVolume(stream, 1 / MiddleLevel);
        PlayAudioStream(stream);
        Sound.Output = SoundOutput.Device;
    }

    public static void Close()
    {
        opening.Wait(LongestWait);
        if (Sound.Output == SoundOutput.Device)
            Task.Run(CloseAudioDevice).Wait(LongestWait); // it never ends once the system's sound server is gone
        Sound.Output = SoundOutput.None;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* frames, uint count) => Sound.Mixer.Read(new(frames, (int)count));

    // ALSA prints a page of errors when there is no device; our own warning is enough.
    static void SilenceDriver()
    {
        if (
            !OperatingSystem.IsLinux()
            || !NativeLibrary.TryLoad("libasound.so.2", out nint library)
            || !NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler)
        )
            return;
        delegate* unmanaged[Cdecl]<nint, int, nint, int, nint, void> ignore = &Ignore;
        ((delegate* unmanaged[Cdecl]<void*, int>)setHandler)(ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(nint file, int line, nint function, int error, nint format) { }
}
