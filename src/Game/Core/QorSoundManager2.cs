using System.Collections;

namespace Vantoria.Game.Core;

/// <summary>Plays every sound effect, voice and piece of music; each sound is known to its caller by a number.</summary>
public partial class QorSoundManager2 : Component
{
    /// <summary>Template of one sounding object.</summary>
    public SceneObject audioAssetObj;

    public List<AudioClip> presetAudios = [];

    /// <summary>Live sounds after which no new effect starts.</summary>
    public int maxSourceSeCount = 30;

    /// <summary>Starts of one effect at one pitch in a frame; 0: as many as come.</summary>
    public int maxFrameSeCount = 1;

    public bool debugMute;

    /// <summary>0 to 1, written by the player's options; they apply to sounds that start from then on.</summary>
    [NotStored]
    public float bgmMasterVolume = 1, seMasterVolume = 1, voiceMasterVolume = 1;

    static QorSoundManager2? instance;

    public static QorSoundManager2 Instance => Objects.Only(ref instance);

    public int MainBgmID => throw new NotImplementedException();

    public int PlaySe(AudioClip? clip, float vol, float pitch) => throw new NotImplementedException();

    public int PlayPresetSe(string audioName, float vol, float pitch) => throw new NotImplementedException();

    public int PlayAssetSe(string assetPath, float vol, float pitch) => throw new NotImplementedException();

    public int PlayAssetLoopSe(string assetPath, float vol, float pitch) => throw new NotImplementedException();

    public int PlayVoice(AudioClip? clip, float vol, float pitch) => throw new NotImplementedException();

    public int PlayPresetVoice(string audioName, float vol, float pitch) => throw new NotImplementedException();

    public int PlayAssetVoice(string assetPath, float vol, float pitch) => throw new NotImplementedException();

    public int PlayAssetLoopVoice(string assetPath, float vol, float pitch) => throw new NotImplementedException();

    public int PlayAssetBgm(string assetPath, float vol) => throw new NotImplementedException();

    public int PlayBgmClip(AudioClip? bgmClip, float vol, float pitch) => throw new NotImplementedException();

    /// <summary>Ends when the music has been loaded, not when it is heard.</summary>
    public IEnumerator WaitPlayAssetBgm(string assetPath, float vol) => throw new NotImplementedException();

    /// <summary>The scene holds its music and starts it.</summary>
    public void PlayBgmScene(string bgmSceneName) => throw new NotImplementedException();

    public void Stop(int soundid, float fadetime) => throw new NotImplementedException();

    public void fadeOut(int id, float ftime) => throw new NotImplementedException();

    /// <summary>With <paramref name="all"/> also a sound that waits for its start.</summary>
    public void fadeOut(int id, float ftime, bool all) => throw new NotImplementedException();

    public void StopBgm(float fadetime) => throw new NotImplementedException();

    /// <summary>Music that waits for its start stays.</summary>
    public void stopAllBgm(float ftime) => throw new NotImplementedException();

    public void stopAllBgm(float ftime, bool all) => throw new NotImplementedException();

    /// <summary>The sound ends with its present round.</summary>
    public void StopLoop(int soundid) => throw new NotImplementedException();

    public void StopVoice(int id) => throw new NotImplementedException();

    /// <summary>Forgets the number; the object goes on by itself.</summary>
    public void RemoveAudio(int id) => throw new NotImplementedException();

    /// <summary>Of the music that plays; the option itself stays.</summary>
    public void ChangeBGMVolume(float bgmMasterVolume) => throw new NotImplementedException();

    public bool CheckPlayBGM() => throw new NotImplementedException();

    public bool isPlayBgm() => throw new NotImplementedException();

    public bool isBgmAudio(int id) => throw new NotImplementedException();

    public AudioSource? getAudioSource(int id) => throw new NotImplementedException();

    public SceneObject? getAudioObject(int id) => throw new NotImplementedException();
}
