/*
 * Plays the enemies' turn order by order, from 0 to LastAttackOrder: the attacks of one order
 * start together, then come the summons of that order, and at the end the effects that close the
 * turn. StartAttacks adds each unit and its routine to attackers, and WaitForAttacks reads that
 * list, which Play clears before the first order. WarnOfActs belongs before this turn: it
 * foretells who will act, by the same first turn that StartAttacks goes by.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The turn of the enemies, after the friends have struck.</summary>
[Passing]
internal sealed class FoeTurns(QorBattleManager battle)
{
    /// <summary>Enemies and gimmicks with a higher order never attack.</summary>
    public const int LastAttackOrder = 10;

    /// <summary>
    /// Compared with an enemy's own count after that has been raised: at 1 it still rests, at 2 it
    /// attacks.
    /// </summary>
    const int UsualFirstTurn = 2;

    /// <summary>In this turn.</summary>
    readonly List<(QorBattleController2 Unit, Routine? Attack)> attackers = [];

    public IEnumerator Play()
    {
        battle.nowStageScr.Alive()?.NotifyStartEnemy2ndSkill();
        if (battle.enemyUnits.Count == 0)
            yield break;
        var firstTurn = FirstTurnOfEnemies;
        // The battle's turn decides here whether effects run down. Whether an enemy attacks
        // depends on its own count, in StartAttacks.
        if (battle.battleTurn >= firstTurn)
            battle.EffectClocks.EndActs(battle.enemyUnits);
        else
            BurnFuses();
        attackers.Clear();
        for (var order = 0; order <= LastAttackOrder; order++)
        {
            var before = attackers.Count;
            StartAttacks(order, firstTurn);
            if (attackers.Count > before)
                yield return null;
            // The list still holds the attackers of lower orders, so a slow one among them holds
            // up the later orders too.
            yield return WaitForAttacks(untilOthersMayStrike: true);
            if (battle.Summons.createSummonAttackList(order, UnitType.Enemy, -1) is not { Count: > 0 } summons)
                continue;
            // Summons need more than leave to strike: the attacks begun so far have to be over
            // first.
            yield return WaitForAttacks(untilOthersMayStrike: false);
            yield return battle.Summons.Play(summons);
        }
        // Summons don't count here, so a turn in which nothing but summons struck ends without the
        // pause.
        var hasAttacked = attackers.Count > 0;
        yield return WaitForAttacks(untilOthersMayStrike: false);
        // Each routine is awaited, so absorption is over for both groups before the first effect
        // of the turn's end begins.
        foreach (var group in (TurnEndBuffUnitType[])[TurnEndBuffUnitType.Player, TurnEndBuffUnitType.Supporter])
            yield return battle.StartRoutine(nameof(battle.startAbsorptionDeBuffSkill), battle.startAbsorptionDeBuffSkill(group));
        foreach (var group in (TurnEndBuffUnitType[])[TurnEndBuffUnitType.Player, TurnEndBuffUnitType.Supporter])
            yield return battle.StartRoutine(nameof(battle.startEndTurnBuffSkill), battle.startEndTurnBuffSkill(group));
        if (hasAttacked)
            yield return Pause(battle.enemyToPlayerIntervalTime);
    }

    int FirstTurnOfEnemies => battle.nowWaveScr.Alive()?.WaveStageExtensionData.m_StartEnemyAttackBattleTurn ?? UsualFirstTurn;

    /// <summary>Whoever is about to aim sees which enemies will leave something behind after this kick, and who still sleeps.</summary>
    public void WarnOfActs()
    {
        var firstTurn = FirstTurnOfEnemies;
        foreach (var unit in battle.enemyUnits)
        {
            if (unit.Alive() is not QorEnemyBattleController2 enemy)
                continue;
            // The 1 is added because StartAttacks raises the count before it compares. With a
            // first turn of 3, an enemy at 1 sleeps on, while one at 2 wakes and gives its
            // warning.
            var acts = enemy.battleTurn + 1 >= firstTurn;
            if (firstTurn > UsualFirstTurn && enemy.battleTurn < firstTurn)
                enemy.GetAvatar()?.Sleep(!acts);
            if (acts)
                enemy.WarnOfNextAct();
        }
    }

    /// <summary>Effects on enemies wait for their first attack, which they are to hinder. What goes off by itself doesn't.</summary>
    void BurnFuses()
    {
        foreach (var enemy in battle.enemyUnits)
            enemy.Alive()?.GetBuff(BuffType.Explosion)?.DecrementTurn();
    }

    IEnumerator WaitForAttacks(bool untilOthersMayStrike)
    {
        foreach (var (enemy, attack) in attackers)
        {
            // A routine that is null counts as ended: it isn't waited for, and a unit still in the
            // attack goes to Standby below.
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
        foreach (var entry in battle.enemyUnits.ToArray())
        {
            if (entry.Alive() is not { } enemy || enemy.atkOrder != order || !enemy.Check2ndSkillExec())
                continue;
            // The turn counts even if the enemy then rests, which brings it closer to its first
            // attack. One that fails Check2ndSkillExec above isn't counted.
            enemy.AddBattleTurn();
            if (enemy.battleTurn < firstTurn)
                continue;
            battle.ShowAllCharacters(enemy.Transform);
            attackers.Add((enemy, battle.StartRoutine(nameof(runEnemy2ndAttack), runEnemy2ndAttack(enemy))));
        }
    }

    internal IEnumerator runEnemy2ndAttack(QorBattleController2 bc)
    {
        bc.SetNowMode(CharaMode.SecondSkill);
        if (bc is QorEnemyBattleController2 enemy)
            enemy.RecoverySpring();
        // An attack given by a buff replaces the whole sequence of normal skills for this turn.
        if (bc.IsBuff2ndAttack())
        {
            bc.GoBuff2ndAttack();
            bc.DecrementBuffWhenAttack();
            yield return IntervalOf(bc);
        }
        else
        {
            var count = bc.GetNromalSkillSequenceCount();
            // The unit is checked again before each skill, so one that falls during its sequence
            // doesn't begin the next.
            for (var i = 0; i < count && bc.Alive()?.IsRunning() == true; i++)
            {
                bc.GoNormalSkillSequence(i);
                yield return AttackOf(bc);
                battle.ResetPlayerCharacterSkillSecondForce(false);
            }
        }
        StandBy(bc);
    }
}
