namespace Vantoria.Game.Core.Sound;

/// <summary>Stands in a scene that holds a piece of music, and starts it. For template authors; no template uses it yet.</summary>
public class QorAutoPlayBgm : Component
{
    public AudioClip? bgmClip;
    public float volume = 1, pitch = 1;

    protected override void StartStep()
    {
        if (bgmClip != null && QorSoundManager2.Instance is { } sounds)
            sounds.PlayBgmClip(bgmClip, volume, pitch);
        Destroy(Object);
    }
}
