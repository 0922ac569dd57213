/*
 * Picks the voice channel by whose princess runs the skill, and is silent for any other unit or
 * princess type.
 */
namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>Voice of the player's or the friend's princess for her skill.</summary>
public class QorSkillPrincessSkillVoiceElement2 : SoundElement
{
    public float voiceVolume = 1, voicePitch = 1;

    public override void RunElement()
    {
        if (recoveryFlag || QorBattleManager.Instance == null || QorPrincessVoiceManager.Instance is not { } voices
            || GetBattleController() is not QorPrincessBattleController2 princess)
        {
            return;
        }
        // Volume() turns the unseen run into an inaudible one, so that the voice is loaded before
        // it is needed.
        if (princess.m_PrincessType == QorPrincessBattleController2.PrincessType.Player)
            voices.PlayPrincessSkillVoice(Volume(voiceVolume), voicePitch);
        else if (princess.m_PrincessType == QorPrincessBattleController2.PrincessType.Friend)
            voices.PlayFriendPrincessSkillVoice(Volume(voiceVolume), voicePitch);
    }
}
