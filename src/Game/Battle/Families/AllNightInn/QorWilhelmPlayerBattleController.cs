/*
 * Plays a tap or normal attack as one routine that goes through the body's list of doors in order.
 * For each it may turn, asks the shared Dashes for the next foe, plays a start skill if there is
 * one, and dashes there with the strike. While the routine runs, enemy search and turns that
 * aren't instant are held back.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Ostler: Goes from foe to foe as if they were doors, and knocks at each. Without a next foe he stops.</summary>
public class QorWilhelmPlayerBattleController : QorReZeroPlayerBattleContoroller
{
    readonly Dashes dashes = new();

    QorWilhelmPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorWilhelmPlayerBodyData>();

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
        foreach (var door in body.m_Attacks)
        {
            // The first door is tried even if IsDecided is already true; from the second on it
            // ends the chain, and the last door's end skill still follows.
            if (last != null && IsDecided)
                break;
            if (door.m_TurnBefore)
                TurnRound();
            if (dashes.Next(door.m_Search) is not { } goal)
            {
                yield return Show(door.m_SukaSkillNames);
                // Makes the end skill below drop out: with three doors and no foe for the second,
                // he strikes once, plays that door's m_SukaSkillNames and stops.
                last = null;
                break;
            }
            if (door.m_StartSkillNames.Count > 0)
            {
                yield return Show(door.m_StartSkillNames);
                // The foe may have moved during the start skill.
                goal = dashes.GoalOf(door.m_Search, goal.Id) ?? goal;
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

        // Waits for the interval of the skill just started, or for 0 seconds if none came of it.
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
