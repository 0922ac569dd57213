using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

/// <summary>After a shot the players' units act by themselves, in the order in which they were shot.</summary>
[Passing]
internal sealed class FriendTurns(QorBattleManager battle)
{
    /// <summary>Seconds of a step towards the target.</summary>
    const float StepTime = 0.4f;

    /// <summary>Whoever strikes now, and the end of his turn. Meanwhile the next one sets out.</summary>
    QorPlayerBattleController2? striker;

    /// <inheritdoc cref="striker"/>
    Routine? strikersEnd;

    public IEnumerator Play()
    {
        if (battle.playerUnits.Count == 0)
            yield break;
        var latest = battle.ShotOrder.Latest;
        (striker, strikersEnd) = (null, null);
        battle.Summons.ActForOwners();
        yield return battle.Summons.PlayThoseOfShot(latest);

        for (var order = 0; order < battle.shotCount; order++)
        {
            yield return PlayFirstOfOrder(order);
            yield return WayToStrike(StepTime);
            if (order != latest && battle.Summons.createSummonAttackList(order, UnitType.Player, -1) is { Count: > 0 } summons)
            {
                yield return strikersEnd;
                yield return battle.Summons.Play(summons);
            }
        }
        yield return strikersEnd;
        var hasWaited = false;
        for (var order = 0; order < battle.shotCount; order++)
        {
            yield return PlayOneMoreOfOrder(order);
            if (order != latest)
                yield return battle.Summons.Play(battle.Summons.createSummonAttackList(order, UnitType.Player, 0));
        }
        yield return battle.StartRoutine(nameof(battle.startAbsorptionDeBuffSkill), battle.startAbsorptionDeBuffSkill(TurnEndBuffUnitType.Enemy));
        yield return battle.StartRoutine(nameof(battle.startEndTurnBuffSkill), battle.startEndTurnBuffSkill(TurnEndBuffUnitType.Enemy));

        IEnumerator PlayOneMoreOfOrder(int order)
        {
            foreach (var entry in battle.playerUnits.ToArray())
            {
                if (entry.Alive() is not QorPlayerBattleController2 unit || unit.atkOrder != order || !unit.CheckOneMoreAttack())
                    continue;
                if (!hasWaited)
                    yield return battle.StartRoutine(nameof(ActionsOf), ActionsOf(battle.playerUnits));
                hasWaited = true;
                // Free to turn again, it needs a moment to face its target.
                var wasHeld = unit.CheckDirLock();
                if (wasHeld)
                    unit.ResetDirLockTime();
                yield return Wait.Seconds(wasHeld ? 0.5f : 0.1f);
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

    IEnumerator PlayFirstOfOrder(int order)
    {
        foreach (var entry in battle.playerUnits.ToArray())
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit || unit.atkOrder != order || !CountTurn(unit))
                continue;
            yield return BeginSecondSkill(unit, oneMore: false);
            (striker, strikersEnd) = (unit, battle.StartRoutine(nameof(EndSecondSkill), EndAfter(strikersEnd, EndSecondSkill(unit, oneMore: false))));
            yield break;
        }
    }

    /// <summary>False while the unit still rests from its own shot.</summary>
    static bool CountTurn(QorBattleController2 unit)
    {
        if (!unit.Check2ndSkillExec())
            return false;
        unit.DeleteFeature(UnitFeature.OneMoreAttack);
        unit.AddBattleTurn();
        return unit.battleTurn > 1;
    }

    public static void UseOneMoreAttack(QorBattleController2 unit)
    {
        unit.GetBuff(BuffType.OneMoreAttack)?.ExecBuffSkill(unit.mySkillManager, QorBuff2.BuffSkillType.InvalidSkill, false);
        unit.DeleteSkillBuff(BuffType.OneMoreAttack, true);
    }

    public IEnumerator PlaySecondSkill(QorPlayerBattleController2 unit, bool oneMore)
    {
        yield return BeginSecondSkill(unit, oneMore);
        yield return EndSecondSkill(unit, oneMore);
    }

    /// <summary>Waits until somebody else may strike out, or so many seconds less. Blows fall in the order in which their owners were thrown.</summary>
    IEnumerator WayToStrike(float before)
    {
        var patience = new Patience();
        while (strikersEnd is { Done: false } && striker.Alive()?.LetsOthersStrike(before) != true && patience.With(striker))
            yield return null;
    }

    IEnumerator BeginSecondSkill(QorPlayerBattleController2 unit, bool oneMore)
    {
        if (!oneMore)
            unit.ResetScoreWeakHitCount();
        if (!battle.IsSkillPreView())
            battle.ShowAllCharacters(unit.Transform);
        var byBuff = unit.IsBuff2ndAttack();
        if (!byBuff)
        {
            unit.SelectNormalSkill();
            unit.SetNowMode(CharaMode.FrontBackStep);
            unit.GoStepSkill();
            yield return IntervalOf(unit);
        }
        yield return battle.Pets.Rest();
        yield return WayToStrike(0);
        if (!byBuff && unit.Alive()?.IsRunning() == true && unit.AimsOnward())
        {
            // Somebody else has felled its foe meanwhile.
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
                if (oneMore)
                    unit.AddFeature(UnitFeature.OneMoreAttack);
                unit.GoNormalSkillNowIndex();
            }
        }
    }

    /// <summary>Whoever falls on his way to strike is done sooner than the one before him.</summary>
    static IEnumerator EndAfter(Routine? former, IEnumerator steps)
    {
        yield return steps;
        while (former is { Done: false })
            yield return null;
    }

    internal static IEnumerator EndSecondSkill(QorPlayerBattleController2 unit, bool oneMore)
    {
        yield return EndSkillOf(unit, oneMore);
        // It may have become another unit, which then ends the skill.
        if (unit.Alive() is { nowMode: CharaMode.Transform } && unit.GetTransformPlayerBattleController().Alive() is { } other)
            yield return EndSkillOf(other, oneMore);
    }

    static IEnumerator EndSkillOf(QorPlayerBattleController2 unit, bool oneMore)
    {
        yield return AttackOf(unit);
        yield return SkillFinish(unit);
        SpendHeadStart(unit);
        StandBy(unit);
        if (oneMore)
            unit.Alive()?.DeleteFeature(UnitFeature.OneMoreAttack);
    }

    /// <summary>It was for one blow. Whoever has lost his turn keeps it for the next.</summary>
    public static void SpendHeadStart(QorBattleController2? unit)
    {
        if (unit != null && !unit.IsBuff2ndAttack())
            unit.DeleteSkillBuff(unit.GetBuff(BuffType.PowerStarter), true);
    }

    /// <summary>It was for the one who is thrown now.</summary>
    public void EndHeadStartsInLine()
    {
        foreach (var unit in battle.playerUnits)
        {
            if (unit.Alive()?.nowMode == CharaMode.RouletteWait)
                unit.DeleteSkillBuff(unit.GetBuff(BuffType.PowerStarter), false);
        }
    }
}
