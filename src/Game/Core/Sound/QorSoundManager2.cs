using System.Collections;

namespace Vantoria.Game.Core.Sound;

/// <summary>Plays every sound effect, voice and piece of music; each sound is known to its caller by a number.</summary>
public partial class QorSoundManager2 : Component
{
    /// <summary>A volume below this is not heard.</summary>
    const float Silence = 0.0001f;

    /// <summary>Seconds at the end of a voice in which only the room is heard.</summary>
    const float VoiceEcho = 0.2f;

    /// <summary>Sounds below this volume are only played to be loaded.</summary>
    const float Audible = 0.001f;

    /// <summary>Template of one sounding object.</summary>
    public SceneObject audioAssetObj;

    /// <summary>Sounds that are there from the start; they stand in for assets of the same name.</summary>
    public List<AudioClip> presetAudios = [];

    /// <summary>Live sounds after which no new effect starts.</summary>
    public int maxSourceSeCount = 30;

    /// <summary>Starts of one effect at one pitch in a frame; 0: as many as come.</summary>
    public int maxFrameSeCount = 1;

    public bool debugMute;

    /// <summary>0 to 1, written by the player's options; they hold for sounds that start from then on.</summary>
    internal float bgmMasterVolume = 1, seMasterVolume = 1, voiceMasterVolume = 1;

    static QorSoundManager2? instance;

    readonly Dictionary<string, AudioClip> name2audio = [];
    readonly Dictionary<int, Sound> id2src = [];

    /// <summary>Objects of sounds that are over. Each blow is heard, so they sound again.</summary>
    readonly Stack<AudioSource> resting = [];

    int soundID;

    public static QorSoundManager2 Instance => Objects.Only(ref instance);

    /// <summary>Name of the voice that was heard last.</summary>
    internal string LastVoice { get; private set; } = "";

    internal bool IsSomebodySpeaking
    {
        get
        {
            foreach (var sound in id2src.Values)
            {
                if (sound.Kind == Kind.voice && sound.Source.Alive() is { Playing: true, Volume: > Audible } voice
                    && voice.Time < voice.Clip!.Length - VoiceEcho)
                    return true;
            }
            return false;
        }
    }

    public void Stop(int soundid, float fadetime) => fadeOut(soundid, fadetime);

    public void fadeOut(int id, float ftime) => fadeOut(id, ftime, false);

    /// <summary>With <paramref name="all"/> also a sound that waits for its start.</summary>
    public void fadeOut(int id, float ftime, bool all)
    {
        if (getAudioSource(id) is not { } source)
            return;
        var fades = source.Get<QorSoundFadeOut>() != null;
        if (source.Playing && ftime >= QorSoundFadeOut.ShortestFade)
        {
            if (!fades)
                source.Object.Add<QorSoundFadeOut>().fadeOut(id, ftime);
        }
        else if (source.Playing || all && !fades)
        {
            source.Stop();
            DestroyAudio(id);
        }
    }

    /// <summary>The sound ends with its present round.</summary>
    public void StopLoop(int soundid)
    {
        if (getAudioSource(soundid) is { } source)
            source.Loop = false;
    }

    public void StopVoice(int id)
    {
        if (!isBgmAudio(id) && getAudioSource(id) is { Playing: true } source)
            source.Stop();
    }

    /// <summary>Forgets the number; the object goes on by itself.</summary>
    public void RemoveAudio(int id) => id2src.Remove(id);

    bool isBgmAudio(int id) => id2src.TryGetValue(id, out var sound) && sound.IsBgm;

    public AudioSource? getAudioSource(int id) => id2src.TryGetValue(id, out var sound) ? sound.Source.Alive() : null;

    SceneObject? getAudioObject(int id) => getAudioSource(id)?.Object;

    protected override void CreationStep()
    {
        foreach (var clip in presetAudios)
        {
            if (clip == null)
                continue;
            name2audio[clip.Name] = clip;
            if (clip.Name.Length > 2 && clip.Name.StartsWith("P_", StringComparison.Ordinal) && Patches is { } patches)
                patches.AddIgnoreAssetName(clip.Name);
        }
    }

    protected override void FrameStep()
    {
        name2frame.Clear();
        ResumeMusic();
    }

    bool CanPlay(string? name, float vol) => !debugMute && vol >= Silence && !string.IsNullOrEmpty(name);

    int createAudioObject(Kind kind, string name, float vol, float pitch, bool loop = false)
    {
        var id = ++soundID;
        if (!resting.TryPop(out var source) || source == null)
            source = Instantiate(audioAssetObj, Transform).Get<AudioSource>()!;
        source.Name = $"{kind}_{name}({id})";
        // Music stands around the player, and what happens in front of it.
        (source.Clip, source.Volume, source.Pitch, source.Loop, source.IsWide) = (null, vol, pitch, loop, kind == Kind.bgm);
        source.Object.SetActive(true);
        // Muted ones count as heard: they are as many.
        id2src[id] = new(source, kind, IsOnlyLoaded: vol is > 0 and < Audible);
        if (kind == Kind.voice && vol > Audible)
            LastVoice = name;
        return id;
    }

    int PlayClip(Kind kind, AudioClip clip, float vol, float pitch)
    {
        var id = createAudioObject(kind, clip.Name, vol, pitch);
        playAudioObject(id, clip);
        return id;
    }

    int PlayAsset(Kind kind, string assetPath, float vol, float pitch, bool loop = false)
    {
        var id = createAudioObject(kind, assetPath, vol, pitch, loop);
        if (IsLoaded(assetPath))
            StartLoaded(assetPath, id);
        else
            StartRoutine(loadAssetAudioClip(assetPath, id));
        return id;
    }

    void playAudioObject(int id, AudioClip clip)
    {
        if (getAudioSource(id) is not { } source)
            return;
        source.Clip = clip;
        source.Play();
        StartRoutine(destroyWait(id, clip.Length));
    }

    IEnumerator destroyWait(int id, float length)
    {
        yield return Wait.Seconds(length);
        while (getAudioSource(id) is { Playing: true })
            yield return Wait.Seconds(0.1f);
        DestroyAudio(id);
    }

    static QorPatchManager? Patches => QorPatchManager.Instance.Alive();

    bool IsLoaded(string assetPath) => name2audio.ContainsKey(assetPath) || Patches is not { } patches || patches.IsDoneAssetBundleObject(assetPath);

    IEnumerator loadAssetAudioClip(string assetPath, int id)
    {
        if (!IsLoaded(assetPath) && getAudioObject(id) is { } holder)
            yield return StartRoutine(Patches!.WaitLoadAssetBundleObject(holder, assetPath, false));
        StartLoaded(assetPath, id);
    }

    void StartLoaded(string assetPath, int id)
    {
        // Stopped or replaced meanwhile.
        if (getAudioSource(id) is not { } source)
            return;
        if (!name2audio.TryGetValue(assetPath, out var clip))
            clip = Patches?.GetAssetBundleObject(source.Object, assetPath) as AudioClip;

        if (clip == null)
            DestroyAudio(id);
        else if (!isBgmAudio(id))
            playAudioObject(id, clip);
        else
            StartLoadedMusic(id, source, clip);
    }

    void DestroyAudio(int id)
    {
        if (!id2src.Remove(id, out var sound) || sound.Source.Alive() is not { } source)
            return;
        // Music is rare, and a fade destroys its object itself.
        if (sound.IsBgm || source.Get<QorSoundFadeOut>() != null)
        {
            Destroy(source.Object);
            return;
        }
        source.Object.SetActive(false);
        Patches?.ReleaseAssetBundleObject(source.Object);
        resting.Push(source);
    }

    enum Kind
    {
        se,
        voice,
        bgm,
    }

    readonly record struct Sound(AudioSource Source, Kind Kind, bool IsOnlyLoaded)
    {
        public bool IsBgm => Kind == Kind.bgm;
    }
}
