/*
 * Opens the default playback device through SDL and feeds it from a Mixer. Once the stream is
 * resumed, SDL calls Fill on its own thread, and Open hands the mixer to the game's sounds. Native
 * code knows the device only by a GCHandle, which is held from the constructor until Dispose.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Fair.Engine;

/// <summary>The loudspeaker. SDL asks for more sound on a thread of its own.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private const int BLOCK = 1024;

    private readonly float[] block = GC.AllocateArray<float>(BLOCK, pinned: true);
    private readonly Mixer mixer;
    private GCHandle self;
    private SDL_AudioStream* stream;

    private SoundDevice(Mixer inMixer)
    {
        mixer = inMixer;
        self = GCHandle.Alloc(this);
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = Mixer.RATE };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Fill, GCHandle.ToIntPtr(self));
    }

    /// <summary>Lets the game be heard. A computer without sound is no fault: then there is no device, and the game is silent.</summary>
    public static SoundDevice? Open(Sounds inSounds)
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return Silence();
        var mixer = new Mixer();
        var device = new SoundDevice(mixer);
        if (device.stream == null || !SDL_ResumeAudioStreamDevice(device.stream))
        {
            // The message reads SDL's last error, so it comes before the clean-up, whose own SDL
            // calls could replace it.
            Silence();
            device.Dispose();
            return null;
        }
        inSounds.PlayThrough(mixer);
        return device;
    }

    /// <summary>SDL blames the last library it tried, which nobody needs.</summary>
    private static SoundDevice? Silence()
    {
        bool hasLibrary = !OperatingSystem.IsLinux() || NativeLibrary.TryLoad("libasound.so.2", out _);
        Log.Info($"The game plays without sound: {(hasLibrary ? SDL_GetError() : "libasound2 is not installed")}.");
        return null;
    }

    public void Dispose()
    {
        // A freed handle marks a device that is already disposed, so a second call does nothing.
        if (!self.IsAllocated) return;
        // The stream goes before the handle, since Fill finds the device through that handle.
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
        self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint inSelf, SDL_AudioStream* inStream, int inMissing, int inAll)
    {
        var device = (SoundDevice)GCHandle.FromIntPtr(inSelf).Target!;
        // SDL counts in bytes, and only whole blocks are delivered: 4800 missing bytes are 1200
        // samples and bring two blocks, 2048 samples. The surplus waits in the stream.
        for (int missing = inMissing / sizeof(float); missing > 0; missing -= BLOCK)
        {
            device.mixer.Mix(device.block);
            fixed (float* samples = device.block) SDL_PutAudioStreamData(inStream, (nint)samples, BLOCK * sizeof(float));
        }
    }
}
