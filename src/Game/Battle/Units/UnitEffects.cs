using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>Good and bad effects that lie on one unit for some turns.</summary>
internal sealed class UnitEffects(QorBattleController2 unit)
{
    /// <summary>Units of this class take no effects that weaken them.</summary>
    const int StunResistOfStrong = 7;

    /// <summary>When the signs over the unit's head end, the lowest first.</summary>
    readonly float[] signEnds = new float[3];

    /// <summary>The most important one first.</summary>
    public List<QorBuff2> All { get; } = [];

    /// <summary>The unit can't act.</summary>
    public bool Paralyse => All.Exists(static effect =>
        effect.buffType is BuffType.Stun or BuffType.Curse or BuffType.Faint or BuffType.Hypnosis or BuffType.NonStopStun);

    /// <summary>The one that gives the unit its colour.</summary>
    public BuffType Colour
    {
        get
        {
            var (type, highest) = (BuffType.None, 0);
            foreach (var effect in All)
            {
                if (effect.priority > highest && QorBuff2.DataOf(effect.buffType).isBuffColor > 0)
                    (type, highest) = (effect.buffType, effect.priority);
            }
            return type;
        }
    }

    /// <summary>Several signs hang one above the other.</summary>
    /// <returns>How many are below this one.</returns>
    public int HangSign(float seconds)
    {
        var place = Math.Max(Array.FindIndex(signEnds, static end => end <= Time.Now), 0);
        signEnds[place] = Time.Now + seconds;
        return place;
    }

    public QorBuff2? Find(BuffType type)
    {
        foreach (var effect in All)
        {
            if (effect.buffType == type)
                return effect;
        }
        return null;
    }

    /// <summary>The first that is active.</summary>
    public BuffType FirstOf(BuffType[] types)
    {
        foreach (var effect in All)
        {
            if (Array.IndexOf(types, effect.buffType) >= 0)
                return effect.buffType;
        }
        return BuffType.None;
    }

    /// <summary>Lays an effect on the unit, unless it is refused, or makes the one stronger that lies there.</summary>
    public void Lay(BuffType type, QorBuff2.RestTurnTypes restTurnType, int count, float power, int level,
        string? idleSkill, string? invalidSkill, string? breakSkill, string? damageSkill, string? attackSkill, string? turnEndSkill,
        int sourceId, AttributeType attribute, NewAttributeType newAttribute)
    {
        var battle = QorBattleManager.Instance;
        var block = Refusal(type);
        // A colour that a friend has washed out can still be broken, as one that is broken can be washed out.
        if (type == BuffType.AttributeBreak
                && (!battle.IsAttributeBattle() || unit.attributeType == AttributeType.None && unit.ownAttribute == AttributeType.None)
            || type == BuffType.NewAttributeBreak && (!battle.IsNewAttributeBattle() || unit.newAttributeType == 0))
        {
            return;
        }
        if (block != NotifyBlockType.None)
        {
            unit.NotifyBlock(block, unit.GetTargetPoint());
            if (Find(BuffType.InvalidBadStatus) is { } immunity)
                unit.goSkill(immunity.buffInvalidSkillName, false, false);
            return;
        }
        if (Resists(type) || !IsOfUse(type, attribute, newAttribute))
            return;

        var skills = unit.mySkillManager.Alive();
        foreach (var held in All)
        {
            if (held.CheckRepeat(type, restTurnType, count, power, level, skills, sourceId, attribute, newAttribute, idleSkill, turnEndSkill))
            {
                unit.NotifyChangeBuff(true);
                return;
            }
        }

        QorBuff2 effect = new();
        effect.CreateBuff(type, restTurnType, count, power, level, idleSkill, invalidSkill, breakSkill, damageSkill, attackSkill, turnEndSkill,
            skills, sourceId, attribute, newAttribute);
        var place = All.FindIndex(held => held.priority < effect.priority);
        All.Insert(place < 0 ? All.Count : place, effect);

        // Some members' skills can't be used under an effect.
        QorBattleController2.UpdateNpcSkillButtons();
        unit.NotifyChangeBuff(true);
        if (unit.myUnitType == UnitType.Player && QorBuff2.IsBadBuff(type))
            battle.Hints.TellOfAilment(type);
    }

    /// <summary>The unit's side has ended its turn: it will be taken off when the next one begins.</summary>
    public void CountTurn()
    {
        foreach (var effect in All)
            effect.DecrementTurn();
    }

    /// <summary>The same for the effects of a fallen unit.</summary>
    public void CountTurnOfFallen()
    {
        foreach (var effect in All)
            effect.DecrementDeadTurn();
    }

    public void EndThoseOfFallen()
    {
        List<BuffType> ended = [];
        All.RemoveAll(effect =>
        {
            var ends = effect.CheckDeadEndTurn();
            if (ends)
                ended.Add(effect.buffType);
            return ends;
        });
        unit.NotifyChangeBuff(true, [.. ended]);
    }

    /// <summary>Takes off those that have come to their end.</summary>
    public void End(Predicate<QorBuff2> ends)
    {
        All.RemoveAll(ends);
        unit.NotifyChangeBuff();
    }

    /// <summary>Takes off those, with what shows them.</summary>
    public void Clear(Predicate<QorBuff2> which)
    {
        All.RemoveAll(effect =>
        {
            if (!which(effect))
                return false;
            effect.ClearIdleSkill();
            return true;
        });
        unit.NotifyChangeBuff();
    }

    public bool TakeAway(BuffType type)
    {
        if (Find(type) is not { } effect)
            return false;
        effect.ClearIdleSkill();
        return All.Remove(effect);
    }

    /// <summary>The effects of another unit in place of its own.</summary>
    public void Copy(UnitEffects other, bool showsThem)
    {
        unit.ResetAllSkillBuff(true);
        foreach (var source in other.All)
        {
            QorBuff2 copy = new();
            copy.CopyBuff(source, showsThem, unit.mySkillManager.Alive());
            All.Add(copy);
        }
        unit.NotifyChangeBuff();
    }

    public void ShowIdle()
    {
        foreach (var effect in All)
            effect.GoIdleSkill(unit.mySkillManager.Alive());
    }

    public void Show()
    {
        ShowIdle();
        unit.NotifyChangeBuff();
    }

    /// <summary>Shows the effects again when the battle goes on and the unit acts.</summary>
    public IEnumerator ShowInBattle()
    {
        while (!IsState(QorBattleManager.BattleState.Battle))
            yield return null;
        while (!unit.IsBattle())
            yield return null;
        Show();
    }

    /// <summary>Shows the effects again after a continue.</summary>
    public IEnumerator ShowAfterContinue()
    {
        while (!IsState(QorBattleManager.BattleState.Battle) && !IsState(QorBattleManager.BattleState.Lose))
            yield return null;
        // These two come back only with the battle.
        while (unit.CheckAssailantIsDouble(unit.GetID()) && IsState(QorBattleManager.BattleState.Lose))
            yield return null;
        while (!unit.IsRunning())
            yield return null;
        Show();
    }

    static bool IsState(QorBattleManager.BattleState state) => QorBattleManager.Instance.Alive()?.battleState == state;

    /// <summary>The reason why a harmful effect is refused.</summary>
    NotifyBlockType Refusal(BuffType type) => !QorBuff2.IsBadBuff(type) ? NotifyBlockType.None
        : unit.IsInMagicBarrier() || Chance.Happens(unit.GetBadStatusBlockPower()) ? NotifyBlockType.Dodge
        : unit.CheckFeature(UnitFeature.InvalidBadStatus) ? NotifyBlockType.UnitFeature
        : NotifyBlockType.None;

    bool Resists(BuffType type)
    {
        var isStrong = unit.stunResistNo == StunResistOfStrong;
        return type switch
        {
            BuffType.DefenceDown or BuffType.DefenceDownOneTurn or BuffType.PursuitZeroDefence or BuffType.DefenceDownUnlimitOneTurn
                or BuffType.PursuitUpDamage =>
                isStrong || unit.CheckFeature(UnitFeature.Undead),
            BuffType.AttackDown or BuffType.NotRecoveryHp or BuffType.AttackDownOneTurn or BuffType.AttackDownUnlimitOneTurn or BuffType.TWCurse =>
                isStrong,
            _ => false,
        };
    }

    /// <summary>A unit has either an attribute of the old kind or a light or dark one.</summary>
    bool IsOfUse(BuffType type, AttributeType attribute, NewAttributeType newAttribute) => type switch
    {
        BuffType.AttributeBreak => unit.newAttributeType == QorBattleManager.Instance.NewAttributeTypeNone,
        BuffType.NewAttributeBreak => unit.attributeType == AttributeType.None,
        BuffType.ReduceAttribute => attribute != AttributeType.None || newAttribute != NewAttributeType.None,
        _ => true,
    };
}
