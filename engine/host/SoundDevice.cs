using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Synthesis;
using static Raylib_cs.Raylib;

namespace Engine;

// The machine's loudspeakers. They ask for sound on a thread of their own.
static unsafe class SoundDevice
{
    // To this the library lowers what it plays in the middle.
    const float MiddleLevel = 0.6875f;

    const int First = -10,
        LongestWait = 1000; // milliseconds

    static Task opening = Task.CompletedTask;

    // In the background, for some machines take their time. What is played until then starts as soon as it is open.
    public static void Open()
    {
        Sound.Output = SoundOutput.Opening;
        opening = Background.Run(Connect, First);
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
            CloseAudioDevice();
        Sound.Output = SoundOutput.None;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* frames, uint count) => Sound.Mixer.Read(new(frames, (int)count));

    // Linux's sound library writes a page of errors where there is no device; one line of ours is enough.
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
