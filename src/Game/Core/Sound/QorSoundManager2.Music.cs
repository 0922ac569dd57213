using System.Collections;

namespace Vantoria.Game.Core.Sound;

// Music: one piece plays and repeats; the next one waits until all others have faded out.
public partial class QorSoundManager2
{
    const float FadeSeconds = 1;

    /// <summary>Music of so many seconds is a journey through several pieces: heard again, it goes on where it was left.</summary>
    const float Journey = 120;

    (string Name, float Time) left;

    int mainBgmID;

    /// <summary>Loads or waits for its start; 0: none.</summary>
    int nextBgmID;

    /// <summary>The main piece is meant to be heard: if it falls silent, it is started again.</summary>
    bool isPlayMainBgm;

    /// <summary>Volume requested for the present music, before the player's option is applied.</summary>
    float bgmVol = 0.5f;

    public int MainBgmID => mainBgmID;

    public int PlayAssetBgm(string assetPath, float vol)
    {
        if (!CanPlay(assetPath, vol))
            return 0;
        var id = createNextBgm(assetPath, vol, 1);
        StartRoutine(loadAssetAudioClip(assetPath, id));
        return id;
    }

    public int PlayBgmClip(AudioClip? bgmClip, float vol, float pitch)
    {
        if (bgmClip == null || !CanPlay(bgmClip.Name, vol))
            return 0;
        var id = createNextBgm(bgmClip.Name, vol, pitch);
        StartLoadedMusic(id, getAudioSource(id)!, bgmClip);
        return id;
    }

    /// <summary>Ends when the music has been loaded, not when it is heard.</summary>
    public IEnumerator WaitPlayAssetBgm(string assetPath, float vol)
    {
        if (CanPlay(assetPath, vol))
            yield return StartRoutine(loadAssetAudioClip(assetPath, createNextBgm(assetPath, vol, 1)));
    }

    /// <summary>The scene holds its music and starts it.</summary>
    public void PlayBgmScene(string bgmSceneName)
    {
        if (!debugMute && !string.IsNullOrEmpty(bgmSceneName))
            Scenes.Add(bgmSceneName);
    }

    public void StopBgm(float fadetime) => stopAllBgm(fadetime, true);

    /// <summary>Music that waits for its start stays.</summary>
    public void stopAllBgm(float ftime) => stopAllBgm(ftime, false);

    public void stopAllBgm(float ftime, bool all)
    {
        foreach (var (id, sound) in id2src)
        {
            if (!sound.IsBgm)
                continue;
            if (sound.Source.Alive() is { Playing: true, Clip: { Length: > Journey } journey } source)
                left = (journey.Name, source.Time);
            fadeOut(id, ftime, all);
        }
        isPlayMainBgm = false;
    }

    /// <summary>Changes the volume of the present music without storing the option.</summary>
    public void ChangeBGMVolume(float bgmMasterVolume)
    {
        if (getAudioSource(mainBgmID) is { } source)
            source.Volume = bgmVol * bgmMasterVolume;
    }

    /// <summary>Music that fades out is as good as over.</summary>
    internal bool IsPlayingBgm(string? name) =>
        getAudioSource(mainBgmID) is { Playing: true } source && source.Clip!.Name == name && source.Get<QorSoundFadeOut>() == null;

    public bool CheckPlayBGM() => getAudioSource(mainBgmID) is { Playing: true };

    public bool isPlayBgm()
    {
        foreach (var sound in id2src.Values)
        {
            if (sound.IsBgm && sound.Source != null && sound.Source.Playing)
                return true;
        }
        return false;
    }

    int createNextBgm(string name, float vol, float pitch)
    {
        bgmVol = vol;
        var id = createAudioObject(Kind.bgm, name, bgmMasterVolume * vol, pitch);
        if (nextBgmID > 0)
            DestroyAudio(nextBgmID);
        nextBgmID = id;
        return id;
    }

    void StartLoadedMusic(int id, AudioSource source, AudioClip clip)
    {
        if (id != nextBgmID)
        {
            DestroyAudio(id);
            return;
        }
        source.Clip = clip;
        RestartBgmDelay(id);
    }

    void ResumeMusic()
    {
        if (isPlayMainBgm && getAudioSource(mainBgmID) is { Playing: false })
            RestartBgmDelay(mainBgmID);
    }

    void RestartBgmDelay(int id)
    {
        StopRoutine(nameof(bgmDelay));
        StartRoutine(nameof(bgmDelay), bgmDelay(id));
    }

    IEnumerator bgmDelay(int id)
    {
        yield return waitFadeOutBgm(FadeSeconds);
        yield return null;
        yield return null;

        if (nextBgmID == id)
            nextBgmID = 0;
        mainBgmID = id;
        isPlayMainBgm = true;
        if (getAudioSource(id) is not { } source)
            yield break;
        source.Loop = true;
        // The player may have moved the slider since it was asked for.
        source.Volume = bgmVol * bgmMasterVolume;
        source.Play();
        if (source.Clip.Alive() is not { } music || music.Name != left.Name)
            yield break;
        (source.Time, source.Volume) = (left.Time, 0);
        yield return FadeIn(source);
    }

    IEnumerator FadeIn(AudioSource source)
    {
        for (var heard = 0f; heard < 1 && source != null && source.Get<QorSoundFadeOut>() == null; heard += Time.Frame / FadeSeconds)
        {
            source.Volume = heard * bgmVol * bgmMasterVolume;
            yield return null;
        }
        if (source != null && source.Get<QorSoundFadeOut>() == null)
            source.Volume = bgmVol * bgmMasterVolume;
    }

    IEnumerator waitFadeOutBgm(float time)
    {
        stopAllBgm(time);
        yield return Wait.Seconds(time);
        while (isPlayBgm())
            yield return Wait.Seconds(0.05f);
    }
}
