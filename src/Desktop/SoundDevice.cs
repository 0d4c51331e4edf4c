using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>Lets the system's sound device pull the mix from a thread of its own. Without a device the mix runs unheard, so that sounds still end.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private const int CHANNELS = 2;
    private const int FRAMES_AT_ONCE = 1024;

    private readonly SDL_AudioStream* _stream;

    private SoundDevice(SDL_AudioStream* stream) => _stream = stream;

    internal static SoundDevice Open()
    {
        SDL_AudioStream* stream = null;
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = CHANNELS, freq = Mixer.RATE };
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Pull, 0);
        }
        if (stream == null)
            Log.Warning("There is no sound device: " + SDL_GetError());
        else
            SDL_ResumeAudioStreamDevice(stream);
        return new SoundDevice(stream);
    }

    /// <summary>Plays on to nobody while there is no device.</summary>
    internal void PlayUnheard(double seconds)
    {
        if (_stream == null)
            Mixer.Skip(seconds);
    }

    public void Dispose()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Pull(nint userdata, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        float* samples = stackalloc float[FRAMES_AT_ONCE * CHANNELS];
        while (wantedBytes > 0)
        {
            var part = new Span<float>(samples, Math.Min(wantedBytes / sizeof(float) + 1 & ~1, FRAMES_AT_ONCE * CHANNELS));
            Mixer.Mix(part, mayWait: false);
            int bytes = part.Length * sizeof(float);
            SDL_PutAudioStreamData(stream, (nint)samples, bytes);
            wantedBytes -= bytes;
        }
    }
}
