using System.Collections;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>
/// Ice Fisher: Throws its lines at several at once, and hooked targets are struck there. Around its hole it is cold from the beginning.
/// </summary>
public class QorFateRiderEnemyBattleController : QorEnemyBattleController2
{
    public QorZenigataSystem m_ZenigataSystem = new();

    /// <summary>Skill of each attack that is played on every unit that a line holds.</summary>
    public List<string> m_HitSkillNames = [];

    /// <summary>Played once, when it comes in: a battle that is taken up again has its effects already.</summary>
    public string m_BloodFortAndromedaSkillName = "";

    /// <summary>Seconds: until the lines fly, in which they fly, hold and come back, and until it is over.</summary>
    public float m_StartAnimationLength, m_StartChainsAnimationTime = .2f, m_LoopChainsAnimationTime,
        m_EndChainsAnimationTime = .2f, m_EndAnimationLength;

    public override void GoEnterSkill()
    {
        base.GoEnterSkill();
        GoDirectSkill(m_BloodFortAndromedaSkillName, false, false);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        m_ZenigataSystem.Reset();
        if (m_ZenigataSystem.TargetLock(GetHitLayerMask(false, true, false, true)))
            Attack.Play(Fish(index, isMain));
    }

    IEnumerator Fish(int index, bool isMain)
    {
        var lines = m_ZenigataSystem;
        base.GoNormalSkill(index, isMain);
        yield return Attack.WaitTime(m_StartAnimationLength);
        lines.StartWireShot(m_StartChainsAnimationTime);
        AdjustBattleCamera(lines.GetBattleCameraFocusInfo(), lines.GetTargetIds());
        yield return Attack.WaitTime(m_StartChainsAnimationTime);
        lines.StartWireHit(m_HitSkillNames.ElementAtOrDefault(index));
        yield return Attack.WaitTime(m_LoopChainsAnimationTime);
        lines.EndWireShot(m_EndChainsAnimationTime);
        yield return Attack.WaitTime(m_EndChainsAnimationTime);
        yield return Attack.WaitTime(m_EndAnimationLength);
    }
}
