/*
 * Plays the strikes of the enemies and of the gimmicks as two coroutines, each going through the
 * attack orders from 0 to LastAttackOrder. In both, a unit that may attack first raises its own
 * battleTurn and strikes only once that has reached the wave's first attacking turn. Enemies of
 * one order start together as separate routines, which are kept in attackers so that the turn can
 * wait for them. Gimmicks start one after another and push back a common end time,
 * gimmick2ndAttackIntervalTime, which their turn waits out.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The turns of the enemies and of the stage's gimmicks.
public partial class QorBattleManager
{
    /// <summary>Enemies and gimmicks with a higher order never attack.</summary>
    const int LastAttackOrder = 10;

    /// <summary>In this turn.</summary>
    [Passing]
    readonly List<(QorBattleController2 Unit, Routine? Attack)> attackers = [];

    internal IEnumerator startEnemy2ndSkill()
    {
        nowStageScr.Alive()?.NotifyStartEnemy2ndSkill();
        if (enemyUnits.Count == 0)
            yield break;
        var firstTurn = FirstTurnOfEnemies;
        if (battleTurn >= firstTurn)
            decrementAllSkillBuff(turnEnd: false, player: false, supporter: false, enemy: true);
        else
            BurnFuses();
        attackers.Clear();
        for (var order = 0; order <= LastAttackOrder; order++)
        {
            // Entries of earlier orders stay in the list, so only a growing count shows that this
            // order has started something.
            var before = attackers.Count;
            StartAttacks(order, firstTurn);
            if (attackers.Count > before)
                yield return null;
            // An enemy that lets others strike is passed over here, so its attack may still run
            // while the next order begins.
            yield return WaitForAttacks(untilOthersMayStrike: true);
            // Without summons the next order follows at once; with them, even the attacks passed
            // over above must end first.
            if (createSummonAttackList(order, UnitType.Enemy, -1) is not { Count: > 0 } summons)
                continue;
            yield return WaitForAttacks(untilOthersMayStrike: false);
            yield return PlaySummons(summons);
        }
        // Nothing is removed from the list during the turn, so this also holds when the attackers
        // have died since.
        var hasAttacked = attackers.Count > 0;
        yield return WaitForAttacks(untilOthersMayStrike: false);
        // Both groups go through this step before either begins the next one.
        foreach (var group in (TurnEndBuffUnitType[])[TurnEndBuffUnitType.Player, TurnEndBuffUnitType.Supporter])
            yield return StartRoutine(nameof(startAbsorptionDeBuffSkill), startAbsorptionDeBuffSkill(group));
        foreach (var group in (TurnEndBuffUnitType[])[TurnEndBuffUnitType.Player, TurnEndBuffUnitType.Supporter])
            yield return StartRoutine(nameof(startEndTurnBuffSkill), startEndTurnBuffSkill(group));
        if (hasAttacked)
            yield return Pause(enemyToPlayerIntervalTime);
    }

    int FirstTurnOfEnemies => nowWaveScr.Alive()?.WaveStageExtensionData.m_StartEnemyAttackBattleTurn ?? 2;

    /// <summary>Whoever is about to aim sees which enemies will leave something behind after this kick.</summary>
    void WarnOfActs()
    {
        foreach (var unit in enemyUnits)
        {
            // StartAttacks raises the counter before it compares, hence the 1: with a first turn
            // of 2, an enemy that stands at 1 strikes next and warns now.
            if (unit.Alive() is QorEnemyBattleController2 enemy && enemy.battleTurn + 1 >= FirstTurnOfEnemies)
                enemy.WarnOfNextAct();
        }
    }

    /// <summary>Effects on enemies wait for their first attack, which they are to hinder. What goes off by itself doesn't.</summary>
    void BurnFuses()
    {
        foreach (var enemy in enemyUnits)
            enemy.Alive()?.GetBuff(BuffType.Explosion)?.DecrementTurn();
    }

    /// <summary>
    /// Waits for one attacker after the other, in the order of their start. Nothing may be added to
    /// attackers meanwhile, because changing a list ends its enumeration with an exception.
    /// </summary>
    IEnumerator WaitForAttacks(bool untilOthersMayStrike)
    {
        foreach (var (enemy, attack) in attackers)
        {
            // The wait ends when the enemy is gone, has left its attack mode or has no unfinished
            // routine; a null routine counts as finished.
            while (enemy.Alive()?.Is2ndSkillRunning() == true && attack is { Done: false } && !(untilOthersMayStrike && enemy.LetsOthersStrike(0)))
                yield return null;
            // An attack that threw an exception leaves its enemy in this mode.
            if (enemy.Alive()?.Is2ndSkillRunning() == true && attack is not { Done: false })
                enemy.SetNowMode(CharaMode.Standby);
        }
    }

    /// <summary>Enemies of one order attack together.</summary>
    void StartAttacks(int order, int firstTurn)
    {
        // The loop runs over a copy, so an attack that adds or removes enemies as it starts can't
        // break it.
        foreach (var entry in enemyUnits.ToArray())
        {
            if (entry.Alive() is not { } enemy || enemy.atkOrder != order || !enemy.Check2ndSkillExec())
                continue;
            // Only an enemy that could attack now gets here, so a turn in which it is hindered
            // doesn't count. With a first turn of 2, one that stands at 0 goes to 1 and holds
            // back, and strikes the next time at 2.
            enemy.AddBattleTurn();
            if (enemy.battleTurn < firstTurn)
                continue;
            ShowAllCharacters(enemy.Transform);
            attackers.Add((enemy, StartRoutine(nameof(runEnemy2ndAttack), runEnemy2ndAttack(enemy))));
        }
    }

    IEnumerator runEnemy2ndAttack(QorBattleController2 bc)
    {
        bc.SetNowMode(CharaMode.SecondSkill);
        if (bc is QorEnemyBattleController2 enemy)
            enemy.RecoverySpring();
        // An attack that comes from a buff replaces the whole normal sequence and uses up the
        // buff's turn.
        if (bc.IsBuff2ndAttack())
        {
            bc.GoBuff2ndAttack();
            bc.DecrementBuffWhenAttack();
            yield return IntervalOf(bc);
        }
        else
        {
            var count = bc.GetNromalSkillSequenceCount();
            // The number of steps is read once, but the enemy is checked before each, as it may
            // die or stop during the wait for the last one.
            for (var i = 0; i < count && bc.Alive()?.IsRunning() == true; i++)
            {
                bc.GoNormalSkillSequence(i);
                yield return AttackOf(bc);
                ResetPlayerCharacterSkillSecondForce(false);
            }
        }
        StandBy(bc);
    }

    internal IEnumerator startGimmick2ndSkill()
    {
        if (gimmickUnits.Count == 0)
            yield break;
        // Starting from the present, the wait at the end is over at once unless an attack moves
        // this time.
        gimmick2ndAttackIntervalTime = Time.Now;
        var firstTurn = nowWaveScr.Alive()?.WaveStageExtensionData.m_StartGimmickAttackBattleTurn ?? 2;
        var ready = new List<QorBattleController2>();
        foreach (var entry in gimmickUnits.ToArray())
        {
            if (entry.Alive() is not { } gimmick || !gimmick.Check2ndSkillExec())
                continue;
            gimmick.AddBattleTurn();
            if (gimmick.battleTurn < firstTurn)
                continue;
            // The skill has to be selected first, because the check below judges the selected one.
            // A gimmick that fails it has still used up a turn.
            gimmick.SelectNormalSkill();
            if (gimmick.CheckExecNormalSkillNowIndex())
                ready.Add(gimmick);
        }
        if (ready.Count == 0)
            yield break;
        battleCameraScr.Alive()?.SetAutoCameraToBoundingBox(Joined(calcAllGimmickBoundingBox(ready, ready.Count), allCharacterBounds),
            AllCharactersTime, null, false, false, Qor2DCameraController.EndLimitMode.None, true);
        yield return Wait.Seconds(gimmickTurnCameraIntervalTime);

        var hasAttacked = false;
        for (var order = 0; order <= LastAttackOrder; order++)
        {
            foreach (var gimmick in ready)
            {
                // Checked again because gimmicks may vanish during the pauses between strikes.
                if (gimmick.Alive() is null || gimmick.atkOrder != order)
                    continue;
                StartRoutine(nameof(runGimmick2ndAttack), runGimmick2ndAttack(gimmick));
                hasAttacked = true;
                // This pause also separates gimmicks of the same order, unlike enemies.
                if (gimmick.mySkillManager.Alive()?.nowSkillScr.Alive() is { } skill)
                    yield return Wait.Seconds(skill.intervalTime);
            }
        }
        while (Time.Now < gimmick2ndAttackIntervalTime)
            yield return null;
        if (hasAttacked)
            yield return Wait.Seconds(gimmickToPlayerIntervalTime);
    }

    IEnumerator runGimmick2ndAttack(QorBattleController2 bc)
    {
        bc.SetNowMode(CharaMode.SecondSkill);
        bc.GoNormalSkillNowIndex();
        // The later end wins: a skill of 3 seconds begun at 100 sets 103, and one that would end
        // at 102 leaves it there.
        if (bc.mySkillManager.Alive()?.nowSkillScr.Alive() is { } skill)
            gimmick2ndAttackIntervalTime = MathF.Max(gimmick2ndAttackIntervalTime, Time.Now + skill.intervalTime);
        yield return IntervalOf(bc);
        StandBy(bc);
    }
}
