/*
 * Passes VoiceType to the voice manager; the unseen run goes through Volume() and is inaudible,
 * and a resumed battle stays silent.
 */
namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>Lets the princess say something.</summary>
public class QorSkillPrincessVoiceElement2 : SoundElement
{
    public QorPrincessVoiceManager.VOICE_TYPE VoiceType;
    public float voiceVolume = 1, voicePitch = 1;

    public override void RunElement()
    {
        if (!recoveryFlag)
            QorPrincessVoiceManager.Instance.Alive()?.PlayVoice(VoiceType, Volume(voiceVolume), voicePitch);
    }
}
