/*
 * Turns the numbers of a script's sound commands into Music and Sound objects and hands them to
 * AudioInterface. What is chosen goes into the system save data as well, which holds the current,
 * memorized, battle and victory music and the ambience. Memorizing only copies the current music
 * there, and playing the memorized one makes it current again.
 */
namespace Quillmere;

/// <summary>Music and sounds. The name "(OFF)" stands for silence.</summary>
internal static class SoundCommands
{
    private static SystemSaveData Saved => MainData.SaveData.System;

    internal static void CommandPlayBGM(GameInterpreter script, EventCommand command) =>
        AudioInterface.PlayOrStopMusic(Saved.CurrentMusic = MusicOf(command, 0));

    internal static void CommandFadeOutBGM(GameInterpreter script, EventCommand command) =>
        AudioInterface.FadeMusic(command[0], playPendingMusicAfterFade: false);

    internal static void CommandMemorizeBGM(GameInterpreter script, EventCommand command) => Saved.CachedMusic = Saved.CurrentMusic;

    internal static void CommandPlayMemorizedBGM(GameInterpreter script, EventCommand command)
    {
        // With nothing memorized, neither the current music nor the player is touched.
        if (Saved.CachedMusic is { } music)
            AudioInterface.PlayOrStopMusicSoon(Saved.CurrentMusic = music);
    }

    internal static void CommandChangeSystemBGM(GameInterpreter script, EventCommand command)
    {
        // The numbers of the music begin at place 1, because place 0 chooses what it is for. Any
        // choice but 0 and 1 changes nothing.
        var music = MusicOf(command, 1);
        switch (command[0])
        {
            case 0: Saved.BattleMusic = music; break;
            case 1: Saved.VictoryMusic = music; break;
        }
    }

    internal static void CommandPlaySound(GameInterpreter script, EventCommand command)
    {
        if (command.CommandText == Music.OFF)
        {
            AudioInterface.StopAllSounds();
            return;
        }
        var sound = new Sound { name = command.CommandText, volume = command[0], tempo = command[1], balance = command[2] };
        // Only ambient tracks are remembered; another sound leaves the remembered ambience as it
        // is.
        if (AudioTracks.IsAmbientTrack(sound.name))
            Saved.CurrentAmbience = sound;
        AudioInterface.PlaySound(sound);
    }

    private static Music MusicOf(EventCommand command, int place) => new()
    {
        name = command.CommandText,
        fadein = command[place],
        volume = command[place + 1],
        tempo = command[place + 2],
        balance = command[place + 3],
    };
}
