/*
 * Turns a button's click, hover and press events into trigger values and asks the sound manager
 * for the sound when the value equals the configured trigger.
 */
namespace Vantoria.Game.Ui.Frame;

/// <summary>The sound of a button.</summary>
public class QorUIButtonSound : Component
{
    /// <summary>Asset path of the sound, used without a clip.</summary>
    public string sePath;

    public AudioClip? seAudioClip;
    public Trigger trigger;
    public float volume = 1, pitch = 1;

    public enum Trigger
    {
        OnClick = 0,
        OnMouseOver = 1,
        OnMouseOut = 2,
        OnPress = 3,
        OnRelease = 4,
    }

    public void PlaySound()
    {
        if (seAudioClip != null)
            QorSoundManager2.Instance.PlaySe(seAudioClip, volume, pitch);
        else
            QorSoundManager2.Instance.PlayAssetSe(sePath, volume, pitch);
    }

    void OnClick() => Hear(Trigger.OnClick);

    void OnHover(bool over) => Hear(over ? Trigger.OnMouseOver : Trigger.OnMouseOut);

    void OnPress(bool down) => Hear(down ? Trigger.OnPress : Trigger.OnRelease);

    void Hear(Trigger what)
    {
        // With trigger OnRelease, OnPress(true) stays silent and OnPress(false) plays. Direct
        // calls of PlaySound skip this check, so they ignore both Enabled and trigger.
        if (Enabled && what == trigger)
            PlaySound();
    }
}
