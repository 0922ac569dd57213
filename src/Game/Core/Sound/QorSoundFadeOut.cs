namespace Vantoria.Game.Core.Sound;

/// <summary>Fades the sound on its object out and then destroys the object.</summary>
public class QorSoundFadeOut : Component
{
    public float fadeOutTime = 1;

    int soundID;

    /// <summary>Below this the sound ends at once.</summary>
    internal const float ShortestFade = 0.01f;

    const float Silence = 0.01f;

    /// <summary>Seconds after the fade in which the sound is still found.</summary>
    const float Rest = 0.1f;

    float startTime, endTime, startVol;
    bool running;
    AudioSource? myAudioSource;

    public void fadeOut(int id, float time)
    {
        soundID = id;
        fadeOutTime = time;
        startTime = Time.Now;
        endTime = startTime + time;
        if (Get<AudioSource>() is { } source)
            (myAudioSource, startVol) = (source, source.Volume);
        if (time < ShortestFade)
        {
            Destroy(Object);
            return;
        }
        Destroy(Object, time + Rest);
        running = true;
    }

    protected override void FrameStep()
    {
        if (!running || myAudioSource == null)
            return;
        var t = Maths.InverseLerp(startTime, endTime, Time.Now);
        myAudioSource.Volume = (1 - t) * startVol;
        if (t >= 1 || myAudioSource.Volume <= Silence)
        {
            myAudioSource.Stop();
            running = false;
        }
    }

    protected override void DestructionStep()
    {
        if (QorSoundManager2.Instance is { } sounds)
            sounds.RemoveAudio(soundID);
    }
}
