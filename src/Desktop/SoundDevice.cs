using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quillmere.Desktop;

/// <summary>
/// Lets the system's sound device pull the mix from a thread of its own. Until there is a device the mix runs unheard, so that
/// sounds still end.
/// </summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private const int CHANNELS = 2;
    private const int FRAMES_AT_ONCE = 1024;

    // Seconds. Systems choose their default device a moment after it has come.
    private const double TIME_TO_SETTLE = 0.5, BETWEEN_ATTEMPTS = 5;

    private SDL_AudioStream* _stream;
    private double _untilSearch;

    private SoundDevice() { }

    internal static SoundDevice Open()
    {
        var device = new SoundDevice();
        if (!device.Search())
            Log.Warning("There is no sound device: " + SDL_GetError());
        return device;
    }

    /// <summary>Mostly the sound moves to the next device by itself when its own goes, but not on every system. The first one is always found here.</summary>
    internal void Notice(in SDL_Event happened)
    {
        bool mayBeSilent = happened.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED
            || (happened.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED && _stream == null);
        if (mayBeSilent && !happened.adevice.recording)
            _untilSearch = TIME_TO_SETTLE;
    }

    internal void Update(double seconds)
    {
        if (_stream == null)
            Mixer.Skip(seconds);
        if (_untilSearch > 0 && (_untilSearch -= seconds) <= 0 && Search())
            Log.Write("Sound device found: " + SDL_GetAudioDeviceName(SDL_GetAudioStreamDevice(_stream)));
    }

    public void Dispose()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    private bool Search()
    {
        // Only a fresh start is sure to learn which device is the default one.
        Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            // Nobody would tell of a device.
            _untilSearch = BETWEEN_ATTEMPTS;
            return false;
        }
        // What has come and gone until now is no news.
        SDL_PumpEvents();
        SDL_FlushEvents(SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED, SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED);
        _stream = Connect(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK);
        using var others = SDL_GetAudioPlaybackDevices();
        for (int i = 0; _stream == null && i < others?.Count; i++)
            _stream = Connect(others[i]);
        return _stream != null && SDL_ResumeAudioStreamDevice(_stream);
    }

    private static SDL_AudioStream* Connect(SDL_AudioDeviceID device)
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = CHANNELS, freq = Mixer.RATE };
        return SDL_OpenAudioDeviceStream(device, &wanted, &Pull, 0);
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
