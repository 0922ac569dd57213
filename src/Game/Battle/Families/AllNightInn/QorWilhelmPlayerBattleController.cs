using System.Collections;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Ostler: Goes from foe to foe as if they were doors, and knocks at each. Without a next foe he stops.</summary>
public class QorWilhelmPlayerBattleController : QorReZeroPlayerBattleContoroller
{
    readonly Dashes dashes = new();

    QorWilhelmPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorWilhelmPlayerBodyData>();

    public override bool IsSkillInterval() => Attack.IsRunning || base.IsSkillInterval();

    public override void GoTapSkill(int index) => Attack.Play(StartAttack(index, isTap: true));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(StartAttack(index, isTap: false));

    public override void updateEnemySearch()
    {
        if (!Attack.IsRunning)
            base.updateEnemySearch();
    }

    public override void UpdateDirection(bool instant)
    {
        if (instant || !Attack.IsRunning)
            base.UpdateDirection(instant);
    }

    IEnumerator StartAttack(int index, bool isTap)
    {
        if (Body is not { } body)
            yield break;
        dashes.SetOut(this, body.m_HeightFromValueForITweenSystem, body.m_InvalidWeakPointEnemyIDList);
        QorWilhelmPlayerBodyData.Door? last = null;
        var foe = 0;
        foreach (var door in body.m_Attacks)
        {
            if (last != null && IsDecided)
                break;
            if (door.m_TurnBefore)
                TurnRound();
            if ((GoalAt(door) ?? GoalBehind(door)) is not { } goal)
            {
                yield return Show(door.m_SukaSkillNames);
                last = null;
                break;
            }
            foe = goal.Id;
            if (door.m_StartSkillNames.Count > 0)
            {
                yield return Show(door.m_StartSkillNames);
                // The foe may have moved during the start skill.
                goal = dashes.GoalOf(door.m_Search, foe) ?? goal;
            }
            var skills = isTap && door.m_TapSkillNames.Count > 0 ? door.m_TapSkillNames : door.m_AttackSkillNames;
            yield return dashes.Go(goal, door.m_Move, QorWilhelmPlayerBodyData.GetSkillNameBase(skills, index),
                door.m_SkillTargetSetMode, staysOnItsSide: true);
            last = door;
        }
        if (last != null)
            yield return Show(last.m_EndSkillNames);
        if (body.m_EnableEscapeCollider)
            Battle?.EscaleColisionCharacter(this);

        Dashes.Goal? GoalAt(QorWilhelmPlayerBodyData.Door door) => dashes.GoalOf(door.m_Search, door.m_Search.GetTargetID(this))
            ?? (door.m_TryLastTargetIdIfSuka && dashes.IsStillThere(foe) ? dashes.GoalOf(door.m_Search, foe) : null);

        Dashes.Goal? GoalBehind(QorWilhelmPlayerBodyData.Door door)
        {
            TurnRound();
            if (GoalAt(door) is { } goal)
                return goal;
            TurnRound();
            return null;
        }

        IEnumerator Show(List<string> skills) =>
            Attack.WaitTime(goSkill(QorWilhelmPlayerBodyData.GetSkillNameBase(skills, index), true, false).Alive()?.Get<QorSkill2>()?.intervalTime
                ?? 0);
    }

    void TurnRound()
    {
        if (CheckRightDirection())
            FixedLeftTransform();
        else
            FixedRightTransform();
    }
}
