/*
 * Plays the phase in which the party's units strike after a shot, walking the orders that shots
 * have given out from 0 up to shotCount. startPlayer2ndSkill serves the summons of the latest
 * shot, then makes one pass for normal turns and a second for extra attacks; in both, the summons
 * of an order follow its unit. PlaySecondSkill carries out a single strike and EndSecondSkill
 * tidies up after it. Both passes rely on CountTurn, which changes the unit while it answers, so
 * it must be asked just once per strike. The phase closes with the enemies' absorption and
 * turn-end effects.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// After a shot the players' units act by themselves, in the order in which they were shot.
public partial class QorBattleManager
{
    internal IEnumerator startPlayer2ndSkill()
    {
        if (playerUnits.Count == 0)
            yield break;
        var latest = GetLatestPlayerOrder();
        // Must come before the first summon list is made, because createSummonAttackList picks
        // summons by atkOrder.
        OrderOverwritingSummons();
        yield return StartRoutine(nameof(startSummonSkillByNowShotPlayer), startSummonSkillByNowShotPlayer(latest));

        for (var order = 0; order < shotCount; order++)
        {
            yield return PlayFirstOfOrder(order);
            // The summons of the latest order have had their go above; for the others, -1 takes
            // them whatever their turn count.
            if (order != latest)
                yield return PlaySummons(createSummonAttackList(order, UnitType.Player, -1));
        }
        // Shared by all calls of the local iterator below, so the wait for everybody's actions
        // comes once, before the first extra attack.
        var hasWaited = false;
        for (var order = 0; order < shotCount; order++)
        {
            yield return PlayOneMoreOfOrder(order);
            // Here 0 picks summons that have not acted yet, such as one called during an extra
            // attack. startSummon2ndSkill raises battleTurn, so those that acted in the first pass
            // no longer match.
            if (order != latest)
                yield return PlaySummons(createSummonAttackList(order, UnitType.Player, 0));
        }
        yield return StartRoutine(nameof(startAbsorptionDeBuffSkill), startAbsorptionDeBuffSkill(TurnEndBuffUnitType.Enemy));
        yield return StartRoutine(nameof(startEndTurnBuffSkill), startEndTurnBuffSkill(TurnEndBuffUnitType.Enemy));

        IEnumerator PlayOneMoreOfOrder(int order)
        {
            foreach (var entry in playerUnits.ToArray())
            {
                if (entry.Alive() is not QorPlayerBattleController2 unit || unit.atkOrder != order || !unit.CheckOneMoreAttack())
                    continue;
                if (!hasWaited)
                    yield return StartRoutine(nameof(startWaitAllPlayerAction), startWaitAllPlayerAction());
                hasWaited = true;
                // Free to turn again, it needs a moment to face its target.
                var wasHeld = unit.CheckDirLock();
                if (wasHeld)
                    unit.ResetDirLockTime();
                yield return Wait.Seconds(wasHeld ? 0.5f : 0.1f);
                // The unit may have gone during the pause, so its buff is spent only after this
                // check.
                if (unit.Alive() is null)
                    continue;
                UseOneMoreAttack(unit);
                if (!CountTurn(unit))
                    continue;
                yield return PlaySecondSkill(unit, oneMore: true);
                yield break;
            }
        }
    }

    void ResetPlayerCharacterSkillSecondForce(bool flg)
    {
        foreach (var unit in playerUnits)
            unit.Alive()?.ResetSkillSecondForce(flg);
    }

    /// <summary>A summon that replaces its owner acts when its owner would.</summary>
    void OrderOverwritingSummons()
    {
        foreach (var entry in summonUnits)
        {
            if (entry.Alive() is QorSummonBattleController2 { IsOverWriteObject: true } summon
                && QorSkillPoolManager.Instance.Alive()?.GetBattleController(summon.GetTopOwnerID()) is QorPlayerBattleController2 owner
                && owner.Check2ndSkillExec())
            {
                summon.atkOrder = owner.atkOrder;
            }
        }
    }

    IEnumerator PlayFirstOfOrder(int order)
    {
        foreach (var entry in playerUnits.ToArray())
        {
            // CountTurn stands last so that a turn is counted only for units of this order. When
            // it refuses, the search goes on to the next unit with the same order; after one
            // strike the order is done.
            if (entry.Alive() is not QorPlayerBattleController2 unit || unit.atkOrder != order || !CountTurn(unit))
                continue;
            yield return PlaySecondSkill(unit, oneMore: false);
            yield break;
        }
    }

    /// <summary>False while the unit still rests from its own shot.</summary>
    static bool CountTurn(QorBattleController2 unit)
    {
        // A unit that cannot act gets no turn counted. Otherwise a battleTurn of 0 becomes 1 and
        // gives false, while 1 becomes 2 and gives true.
        if (!unit.Check2ndSkillExec())
            return false;
        unit.DeleteFeature(UnitFeature.OneMoreAttack);
        unit.AddBattleTurn();
        return unit.battleTurn > 1;
    }

    static void UseOneMoreAttack(QorBattleController2 unit)
    {
        unit.GetBuff(BuffType.OneMoreAttack)?.ExecBuffSkill(unit.mySkillManager, QorBuff2.BuffSkillType.InvalidSkill, false);
        unit.DeleteSkillBuff(BuffType.OneMoreAttack, true);
    }

    internal IEnumerator PlaySecondSkill(QorPlayerBattleController2 unit, bool oneMore)
    {
        if (!oneMore)
            unit.ResetScoreWeakHitCount();
        if (!IsSkillPreView())
            ShowAllCharacters(unit.Transform);
        // Read once, so that the step and the blow take the same branch even if the buff changes
        // while the step is played.
        var byBuff = unit.IsBuff2ndAttack();
        if (!byBuff)
        {
            unit.SelectNormalSkill();
            unit.SetNowMode(CharaMode.FrontBackStep);
            unit.GoStepSkill();
            yield return IntervalOf(unit);
        }
        if (unit.Alive()?.IsRunning() == true)
        {
            unit.SetNowMode(CharaMode.SecondSkill);
            if (byBuff)
            {
                unit.GoBuff2ndAttack();
                unit.DecrementBuffWhenAttack();
            }
            else
            {
                // Set before the skill starts and removed in EndSecondSkill, so the feature covers
                // just this blow.
                if (oneMore)
                    unit.AddFeature(UnitFeature.OneMoreAttack);
                unit.GoNormalSkillNowIndex();
            }
        }
        yield return EndSecondSkill(unit, oneMore);
        // It may have become another unit, which then ends the skill.
        if (unit.Alive() is { nowMode: CharaMode.Transform } && unit.GetTransformPlayerBattleController().Alive() is { } other)
            yield return EndSecondSkill(other, oneMore);
    }

    static IEnumerator EndSecondSkill(QorPlayerBattleController2 unit, bool oneMore)
    {
        yield return AttackOf(unit);
        yield return SkillFinish(unit);
        SpendHeadStart(unit);
        StandBy(unit);
        if (oneMore)
            unit.Alive()?.DeleteFeature(UnitFeature.OneMoreAttack);
    }

    /// <summary>It was for one blow. Whoever has lost his turn keeps it for the next.</summary>
    static void SpendHeadStart(QorBattleController2? unit)
    {
        if (unit != null && !unit.IsBuff2ndAttack())
            unit.DeleteSkillBuff(unit.GetBuff(BuffType.PowerStarter), true);
    }

    /// <summary>It was for the one who is thrown now.</summary>
    void EndHeadStartsInLine()
    {
        foreach (var unit in playerUnits)
        {
            if (unit.Alive()?.nowMode == CharaMode.RouletteWait)
                unit.DeleteSkillBuff(unit.GetBuff(BuffType.PowerStarter), false);
        }
    }

    static void StandBy(QorBattleController2? unit)
    {
        if (unit != null && unit.IsRunning())
            unit.SetNowMode(CharaMode.Standby);
    }
}
