/*
 * Starts effects and voices by clip, preset name or asset path, and returns the sound's number, or
 * 0 when nothing starts. CanPlay comes first; one-shot effects started by name or path must then
 * pass checkLimitCount. The volume handed on is the caller's times the master volume. FrameStep
 * clears name2frame, which makes its counts hold for one frame.
 */
namespace Vantoria.Game.Core.Sound;

// Sound effects and voices.
public partial class QorSoundManager2
{
    /// <summary>Starts of the present frame, by name and hundredth of pitch.</summary>
    readonly Dictionary<(string Name, int Pitch), int> name2frame = [];

    public int PlaySe(AudioClip? clip, float vol, float pitch) =>
        clip != null && CanPlay(clip.Name, vol) ? PlayClip(Kind.se, clip, seMasterVolume * vol, pitch) : 0;

    /// <summary>
    /// The limit is asked after CanPlay because it records a start: a muted call must not use up
    /// the frame's share.
    /// </summary>
    public int PlayPresetSe(string audioName, float vol, float pitch) =>
        CanPlay(audioName, vol) && checkLimitCount(audioName, pitch, vol) && name2audio.TryGetValue(audioName, out var clip)
            ? PlayClip(Kind.se, clip, seMasterVolume * vol, pitch) : 0;

    public int PlayAssetSe(string assetPath, float vol, float pitch) =>
        CanPlay(assetPath, vol) && checkLimitCount(assetPath, pitch, vol) ? PlayAsset(Kind.se, assetPath, seMasterVolume * vol, pitch) : 0;

    /// <summary>
    /// Skips the limit, so a loop starts even when effects are full; it keeps its place in id2src
    /// until stopped.
    /// </summary>
    public int PlayAssetLoopSe(string assetPath, float vol, float pitch) =>
        CanPlay(assetPath, vol) ? PlayAsset(Kind.se, assetPath, seMasterVolume * vol, pitch, loop: true) : 0;

    public int PlayVoice(AudioClip? clip, float vol, float pitch) =>
        clip != null && CanPlay(clip.Name, vol) ? PlayClip(Kind.voice, clip, voiceMasterVolume * vol, pitch) : 0;

    public int PlayPresetVoice(string audioName, float vol, float pitch) =>
        CanPlay(audioName, vol) && name2audio.TryGetValue(audioName, out var clip) ? PlayClip(Kind.voice, clip, voiceMasterVolume * vol, pitch) : 0;

    public int PlayAssetVoice(string assetPath, float vol, float pitch) =>
        CanPlay(assetPath, vol) ? PlayAsset(Kind.voice, assetPath, voiceMasterVolume * vol, pitch) : 0;

    public int PlayAssetLoopVoice(string assetPath, float vol, float pitch) =>
        CanPlay(assetPath, vol) ? PlayAsset(Kind.voice, assetPath, voiceMasterVolume * vol, pitch, loop: true) : 0;

    /// <summary>Many hits in one frame sound like one, not like a bang.</summary>
    bool checkLimitCount(string sename, float pitch, float vol)
    {
        // Judged by the caller's volume, before the master volume. Preloads are held back by all
        // live sounds, music included, and leave name2frame alone.
        if (vol < Audible)
            return id2src.Count < maxSourceSeCount;
        if (CountHeard() >= maxSourceSeCount)
            return false;
        if (maxFrameSeCount <= 0)
            return true;
        // The cast cuts off further decimals: 1.25 and 1.254 both give 125 and share one count.
        var key = (sename, (int)(pitch * 100));
        var starts = name2frame.GetValueOrDefault(key);
        if (starts >= maxFrameSeCount)
            return false;
        name2frame[key] = starts + 1;
        return true;
    }

    /// <summary>Dozens are loaded at the beginning of a battle: none of them takes the place of one that is to be heard.</summary>
    int CountHeard()
    {
        var count = 0;
        foreach (var sound in id2src.Values)
            count += sound.IsOnlyLoaded ? 0 : 1;
        return count;
    }
}
