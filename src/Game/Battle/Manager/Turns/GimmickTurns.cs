/*
 * Plays the gimmicks' turn: Play counts the turn for each one, gathers those that are due, shows
 * them and starts their attacks by order without awaiting the routines. Instead, each attack notes
 * in gimmick2ndAttackIntervalTime when its skill will be over, and Play waits for the latest of
 * these times before it ends the turn.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The turn of the stage's gimmicks, after that of the enemies.</summary>
[Passing]
internal sealed class GimmickTurns(QorBattleManager battle)
{
    /// <summary>Until then their skills go on, on the game clock.</summary>
    float gimmick2ndAttackIntervalTime;

    public IEnumerator Play()
    {
        if (battle.gimmickUnits.Count == 0)
            yield break;
        // Set to now, so that a time noted in an earlier turn can't count.
        gimmick2ndAttackIntervalTime = Time.Now;
        var firstTurn = battle.nowWaveScr.Alive()?.WaveStageExtensionData.m_StartGimmickAttackBattleTurn ?? 2;
        var ready = new List<QorBattleController2>();
        foreach (var entry in battle.gimmickUnits.ToArray())
        {
            if (entry.Alive() is not { } gimmick || !gimmick.Check2ndSkillExec())
                continue;
            // Raised before the comparison: with a first turn of 2, a gimmick rests at 1 and is
            // due at 2.
            gimmick.AddBattleTurn();
            if (gimmick.battleTurn < firstTurn)
                continue;
            // The skill has to be selected first, since the check below asks about the current
            // index.
            gimmick.SelectNormalSkill();
            if (gimmick.CheckExecNormalSkillNowIndex())
                ready.Add(gimmick);
        }
        // With nobody ready, neither the camera's move nor any pause takes place.
        if (ready.Count == 0)
            yield break;
        battle.ShowGimmicks(ready);
        yield return Wait.Seconds(battle.gimmickTurnCameraIntervalTime);

        var hasAttacked = false;
        for (var order = 0; order <= FoeTurns.LastAttackOrder; order++)
        {
            foreach (var gimmick in ready)
            {
                // It may have fallen while the camera went there, or during the attack of another one.
                if (gimmick.Alive()?.IsRunning() != true || gimmick.atkOrder != order)
                    continue;
                battle.StartRoutine(nameof(runGimmick2ndAttack), runGimmick2ndAttack(gimmick));
                hasAttacked = true;
                // The next gimmick starts after this one's interval. One without a current skill
                // doesn't hold up the others.
                if (gimmick.mySkillManager.Alive()?.nowSkillScr.Alive() is { } skill)
                    yield return Wait.Seconds(skill.intervalTime);
            }
        }
        while (Time.Now < gimmick2ndAttackIntervalTime)
            yield return null;
        if (hasAttacked)
            yield return Wait.Seconds(battle.gimmickToPlayerIntervalTime);
    }

    internal IEnumerator runGimmick2ndAttack(QorBattleController2 bc)
    {
        bc.SetNowMode(CharaMode.SecondSkill);
        bc.GoNormalSkillNowIndex();
        // Within a turn the time moves only later: if 13 is noted, a skill that ends at 12 leaves
        // it at 13.
        if (bc.mySkillManager.Alive()?.nowSkillScr.Alive() is { } skill)
            gimmick2ndAttackIntervalTime = MathF.Max(gimmick2ndAttackIntervalTime, Time.Now + skill.intervalTime);
        yield return IntervalOf(bc);
        StandBy(bc);
    }
}
