/*
 * Sends the named gimmicks into an event skill if no enemy is running at the moment the element
 * runs. RunElement does so at once, or starts a routine that first waits for the animation of the
 * first named gimmick to finish. EndElement stops that routine, so a skill that ends early cancels
 * a start still pending.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Lets gimmicks of the stage act once all enemies have fallen, at once or when the first of them has come to rest.</summary>
public class QorSkillStageGimmickConditionElement : QorSkillBaseElement2
{
    public string[] m_TargetStageGimmickNames = [];
    public ConditionType m_ConditionType;
    public TargetSkillType m_TargetSkillType;
    public bool m_IsTargetSkillMain = true;
    public int m_TargetSkillIndex;
    public TriggerSkillType m_TriggerSkillType;

    Routine? waiting;

    public enum ConditionType
    {
        None = 0,
        AllEnemyDead = 1,
    }

    public enum TargetSkillType
    {
        None = 0,
        EventSkill = 1,
    }

    public enum TriggerSkillType
    {
        None = 0,
        TopStageGimmickAnimationEnd = 1,
    }

    public override void RunElement()
    {
        if (!IsLive || m_TargetStageGimmickNames.Length == 0 || m_ConditionType != ConditionType.AllEnemyDead || !IsAllEnemyDead())
            return;
        // The handle is cleared only in EndElement, so running again before then starts no second
        // wait.
        if (m_TriggerSkillType == TriggerSkillType.TopStageGimmickAnimationEnd)
            waiting ??= StartRoutine(GoWhenFirstRests());
        else
            GoTargetSkill();
    }

    public override void EndElement()
    {
        base.EndElement();
        StopRoutine(waiting);
        waiting = null;
    }

    /// <summary>
    /// A missing battle manager gives null, which also counts as all enemies dead.
    /// </summary>
    static bool IsAllEnemyDead() =>
        QorBattleManager.Instance.Alive()?.enemyUnits.Exists(unit => unit is QorEnemyBattleController2 && unit != null && unit.IsRunning()) != true;

    static QorGimmickBattleController2? GetGimmickBattleController(string name) =>
        name == "" ? null : QorSkillPoolManager.Instance.GetSkillManager(name).Alive()?.myBattleController.Alive() as QorGimmickBattleController2;

    void GoTargetSkill()
    {
        if (m_TargetSkillType != TargetSkillType.EventSkill)
            return;
        foreach (var name in m_TargetStageGimmickNames)
            GetGimmickBattleController(name)?.GoEventSkill(m_TargetSkillIndex, m_IsTargetSkillMain, false);
    }

    IEnumerator GoWhenFirstRests()
    {
        if (GetGimmickBattleController(m_TargetStageGimmickNames[0])?.GetAvatar() is not { } avatar)
            yield break;
        // Drops the laps already played, so that only the rest of the current one is waited for:
        // at length 2, time 5 becomes 1. A length of 0 is left out because the remainder would be
        // NaN.
        if (avatar.GetEnabledAnimationState() is { Length: > 0 } state)
            state.Time %= state.Length;
        avatar.StopSkillAnimation(false);
        // An avatar destroyed meanwhile ends the wait too, and the skills still start.
        while (avatar != null && avatar.GetEnabledAnimationState() != null)
            yield return null;
        GoTargetSkill();
    }
}
