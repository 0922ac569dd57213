/*
 * Checks how the sound manager grants, refuses, fades and restarts sounds, by letting a headless
 * run advance in frames or seconds between the calls. The constructor gives the manager an audio
 * source template and three preset clips, and xUnit makes a new instance for each test, so handles
 * count from the start again. A play call returns a handle, with 0 for a refusal, and
 * getAudioSource turns a handle into its source, or null.
 */
namespace Vantoria.Game.Tests;

public sealed class SoundTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly QorSoundManager2 sounds;

    public SoundTests()
    {
        var source = Author.Template("Sound", o => o.With<AudioSource>());
        sounds = run.Make<QorSoundManager2>(s => (s.audioAssetObj, s.presetAudios) =
            (source, [Clip("hit", 0.2f), Clip("song", 3), Clip("other", 3)]));
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_burst_of_one_effect_is_heard_once_a_frame()
    {
        // 1.005 is too near to 1 to count as another pitch in the same frame, while 1.01 is far
        // enough.
        Assert.Equal([true, false, true, false], Play(1, 1.005f, 1.01f, 1));
        run.Frames(1);
        Assert.Equal([true], Play(1));

        // All are silent and gone after their length; numbers are never used twice.
        run.Seconds(0.5f);
        Assert.Empty(sounds.GetAllBelow<AudioSource>());
        // Three effects were granted before this one, so it gets 4; the refused calls have used up
        // no number.
        Assert.Equal(4, sounds.PlayPresetSe("hit", 1, 1));

        bool[] Play(params float[] pitches) => [.. pitches.Select(pitch => sounds.PlayPresetSe("hit", 1, pitch) > 0)];
    }

    [Fact]
    public void An_object_whose_sound_is_over_sounds_again()
    {
        // Pitch 2 halves the 0.2 seconds of the clip, so it is long over after half a second.
        var first = sounds.PlayPresetVoice("hit", 1, 2);
        run.Seconds(0.5f);
        var second = sounds.PlayPresetVoice("song", 0.5f, 1);
        // The handle of the first one has no effect on the second.
        sounds.fadeOut(first, 0);
        run.Seconds(1);

        // One child for two sounds: the second has taken over the object of the first.
        Assert.Equal(1, sounds.Transform.Count);
        Assert.True(sounds.getAudioSource(second) is { Playing: true, Volume: 0.5f, Pitch: 1, Clip.Name: "song" });
    }

    [Fact]
    public void Voices_and_music_come_through_when_there_are_too_many_effects()
    {
        (sounds.maxSourceSeCount, sounds.maxFrameSeCount) = (3, 0);
        // Equal effects in one frame are granted here, since a maxFrameSeCount of 0 lifts that
        // limit and leaves only the three sources.
        for (var i = 0; i < 3; i++)
            Assert.NotEqual(0, sounds.PlayPresetSe("hit", 1, 1));

        Assert.Equal(0, sounds.PlayPresetSe("hit", 1, 1));
        Assert.NotEqual(0, sounds.PlayPresetVoice("hit", 1, 1));
        Assert.NotEqual(0, sounds.PlayAssetBgm("song", 1));
    }

    [Fact]
    public void New_music_waits_until_the_old_has_faded()
    {
        var first = sounds.PlayAssetBgm("song", 0.5f);
        run.Until(sounds.CheckPlayBGM, 2);
        // Asking for the song that already plays gives a handle without a source.
        var second = sounds.PlayAssetBgm("song", 0.5f);
        var third = sounds.PlayAssetBgm("other", 0.5f);
        Assert.Null(sounds.getAudioSource(second));

        run.Seconds(0.5f);
        // Half the volume is gone after half a second; the new music has its source by now but is
        // still silent.
        Assert.InRange(sounds.getAudioSource(first)!.Volume, 0.2f, 0.3f);
        Assert.False(sounds.getAudioSource(third)!.Playing);

        run.Until(() => sounds.MainBgmID == third, 2);
        // Longer than the three seconds of the clip, so the music must loop.
        run.Seconds(5);
        Assert.True(sounds.CheckPlayBGM());
        Assert.Null(sounds.getAudioSource(first));

        sounds.ChangeBGMVolume(0.4f);
        // The music's own volume times the general one: 0.5 * 0.4 = 0.2.
        Assert.Equal(0.2f, sounds.getAudioSource(third)!.Volume);
    }

    [Fact]
    public void The_long_music_of_the_map_goes_on_after_a_battle()
    {
        sounds.PlayBgmClip(Clip("journey", 130), 0.5f, 1);
        run.Until(sounds.CheckPlayBGM, 2);
        sounds.getAudioSource(sounds.MainBgmID)!.Time = 80;
        sounds.PlayAssetBgm("song", 0.5f);
        run.Until(() => sounds.IsPlayingBgm("song"), 4);
        run.Seconds(2);

        // A new clip object with the same name still finds the old position; a restart would be
        // near 0, not 80.
        sounds.PlayBgmClip(Clip("journey", 130), 0.5f, 1);
        run.Until(() => sounds.IsPlayingBgm("journey"), 4);
        run.Seconds(1.5f);
        Assert.InRange(sounds.getAudioSource(sounds.MainBgmID)!.Time, 80, 84);
        Assert.Equal(0.5f, sounds.getAudioSource(sounds.MainBgmID)!.Volume);
    }

    [Fact]
    public void Music_that_was_interrupted_starts_again()
    {
        var music = sounds.PlayAssetBgm("song", 0.5f);
        run.Until(sounds.CheckPlayBGM, 2);
        sounds.getAudioSource(music)!.Stop();
        run.Seconds(1.5f);
        Assert.True(sounds.CheckPlayBGM());

        // Sounds that the game itself has stopped stay silent, also those that were still waiting.
        var next = sounds.PlayAssetBgm("other", 0.5f);
        sounds.StopBgm(0);
        Assert.Null(sounds.getAudioSource(next));
        run.Seconds(3);
        Assert.False(sounds.isPlayBgm());
    }

    [Fact]
    public void A_sound_that_cannot_be_played_leaves_nothing_behind()
    {
        Assert.Equal(0, sounds.PlayPresetSe("unknown", 1, 1));
        Assert.Equal(0, sounds.PlaySe(null, 1, 1));
        Assert.Equal(0, sounds.PlayAssetSe("hit", 0, 1));
        Assert.Null(sounds.getAudioSource(sounds.PlayAssetSe("unknown", 1, 1)));
        sounds.fadeOut(99, 1);
        run.Frames(1);
        Assert.Empty(sounds.GetAllBelow<AudioSource>());
    }

    internal static AudioClip Clip(string name, float seconds)
    {
        var clip = AudioClip.FromBytes(QoaFile.Pack(new float[(int)(seconds * 8000)], 8000, out _))!;
        clip.Name = name;
        return clip;
    }
}
