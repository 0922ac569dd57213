using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>Good and bad effects that lie on a unit for some turns.</summary>
public partial class QorBattleController2
{
    /// <summary>Units of this class take no effects that weaken them.</summary>
    const int StunResistOfStrong = 7;

    public void SetSkillBuff(BuffType buffType, QorBuff2.RestTurnTypes restTurnType, int buffCount, float buffPower, int buffLevel,
        string? buffIdleSkillName, string? buffInvalidSkillName, string? buffBreakSkillName, string? buffDamageSkillName, string? buffAttackSkillName,
        string? buffTurnEndSkillName, int sourceID, AttributeType attribute, NewAttributeType newAttribute)
    {
        var battle = QorBattleManager.Instance;
        var block = CheckBlockBuff(buffType);
        // A colour that a friend has washed out can still be broken, as one that is broken can be washed out.
        if (buffType == BuffType.AttributeBreak
                && (!battle.IsAttributeBattle() || attributeType == AttributeType.None && ownAttribute == AttributeType.None)
            || buffType == BuffType.NewAttributeBreak && (!battle.IsNewAttributeBattle() || newAttributeType == 0))
        {
            return;
        }
        if (block != NotifyBlockType.None)
        {
            NotifyBlock(block, GetTargetPoint());
            if (GetBuff(BuffType.InvalidBadStatus) is { } immunity)
                goSkill(immunity.buffInvalidSkillName, false, false);
            return;
        }
        if (Resists(buffType) || !IsOfUse(buffType, attribute, newAttribute))
            return;

        var sm = mySkillManager.Alive();
        foreach (var held in buffStatus)
        {
            if (held.CheckRepeat(buffType, restTurnType, buffCount, buffPower, buffLevel, sm, sourceID, attribute, newAttribute,
                buffIdleSkillName, buffTurnEndSkillName))
            {
                NotifyChangeBuff(true);
                return;
            }
        }

        QorBuff2 buff = new();
        buff.CreateBuff(buffType, restTurnType, buffCount, buffPower, buffLevel, buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName,
            buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName, sm, sourceID, attribute, newAttribute);
        var place = buffStatus.FindIndex(held => held.priority < buff.priority);
        buffStatus.Insert(place < 0 ? buffStatus.Count : place, buff);

        // Some members' skills can't be used under an effect.
        UpdateNpcSkillButtons();
        NotifyChangeBuff(true);
        if (myUnitType == UnitType.Player && QorBuff2.IsBadBuff(buffType))
            battle.Hints.TellOfAilment(buffType);
    }

    /// <summary>True when the unit accepts effects of this type.</summary>
    public virtual bool CheckAddBuff(BuffType bufftype) => true;

    /// <summary>The reason why a harmful effect is refused.</summary>
    NotifyBlockType CheckBlockBuff(BuffType buffType) => !QorBuff2.IsBadBuff(buffType) ? NotifyBlockType.None
        : CheckBadStatusBlock(buffType) ? NotifyBlockType.Dodge
        : CheckFeature(UnitFeature.InvalidBadStatus) ? NotifyBlockType.UnitFeature
        : NotifyBlockType.None;

    bool CheckBadStatusBlock(BuffType buffType) => QorBuff2.IsBadBuff(buffType) && (IsInMagicBarrier() || Chance.Happens(GetBadStatusBlockPower()));

    /// <summary>The first that is active.</summary>
    public virtual BuffType IsBuff(BuffType[] buffTypes)
    {
        foreach (var buff in buffStatus)
        {
            if (Array.IndexOf(buffTypes, buff.buffType) >= 0)
                return buff.buffType;
        }
        return BuffType.None;
    }

    public QorBuff2? GetBuff(BuffType buffType)
    {
        foreach (var buff in buffStatus)
        {
            if (buff.buffType == buffType)
                return buff;
        }
        return null;
    }

    public bool GetBuffValue(BuffType buffType, out float value)
    {
        var buff = GetBuff(buffType);
        value = buff?.BuffValue ?? 0;
        return buff is not null;
    }

    public bool GetBuffCount(BuffType buffType, out int count)
    {
        var buff = GetBuff(buffType);
        count = buff?.repeatCount ?? 0;
        return buff is not null;
    }

    /// <summary>An effect gives the unit a second attack.</summary>
    public bool IsBuff2ndAttack()
    {
        foreach (var buff in buffStatus)
        {
            if (!string.IsNullOrEmpty(buff.buffAttackSkillName))
                return true;
        }
        return false;
    }

    /// <summary>The effect that gives the unit its colour.</summary>
    BuffType CheckColorBuff()
    {
        var (type, highest) = (BuffType.None, 0);
        foreach (var buff in buffStatus)
        {
            if (buff.priority > highest && QorBuff2.DataOf(buff.buffType).isBuffColor > 0)
                (type, highest) = (buff.buffType, buff.priority);
        }
        return type;
    }

    public bool IsMutekiBuff()
    {
        foreach (var buff in buffStatus)
        {
            if (buff.GetMuteki())
                return true;
        }
        return false;
    }

    /// <summary>The unit can't act.</summary>
    public bool IsNotActionDeBuff()
    {
        foreach (var buff in buffStatus)
        {
            if (buff.buffType is BuffType.Stun or BuffType.Curse or BuffType.Faint or BuffType.Hypnosis or BuffType.NonStopStun)
                return true;
        }
        return false;
    }

    public float GetResistBuffRate(BuffType buffType) => ResistBuffData.Alive()?.GetResistRate(buffType) ?? 0;

    public virtual bool CheckOneMoreAttack() => GetBuff(BuffType.OneMoreAttack) is not null;

    /// <summary>The unit's side has ended its turn: it will be taken off when the next one begins.</summary>
    public void GroupTurnEndAllSkillBuff()
    {
        foreach (var buff in buffStatus)
            buff.DecrementTurn();
    }

    public virtual void DecrementAllSkillBuff()
    {
        buffStatus.RemoveAll(static buff => buff.CheckEndTurn());
        NotifyChangeBuff();
    }

    public void GroupTurnEndDeadSkillBuff()
    {
        foreach (var buff in buffStatus)
            buff.DecrementDeadTurn();
    }

    public virtual void DecrementDeadSkillBuff()
    {
        List<BuffType> ended = [];
        buffStatus.RemoveAll(buff =>
        {
            var ends = buff.CheckDeadEndTurn();
            if (ends)
                ended.Add(buff.buffType);
            return ends;
        });
        NotifyChangeBuff(true, [.. ended]);
    }

    public void DecrementBuffWhenAttack()
    {
        buffStatus.RemoveAll(static buff => buff.CheckLossWhenAttack());
        NotifyChangeBuff();
    }

    public void DecrementBuffWhenShot()
    {
        buffStatus.RemoveAll(static buff => buff.CheckLossWhenShot());
        NotifyChangeBuff();
    }

    public bool DeleteSkillBuff(QorBuff2? buff, bool isShow)
    {
        if (buff is null || !buffStatus.Remove(buff))
            return false;
        buff.ClearIdleSkill();
        NotifyChangeBuff(isShow);
        return true;
    }

    public bool DeleteSkillBuff(BuffType buffType, bool isShow)
    {
        var isRemoved = TakeAway(buffType);
        NotifyChangeBuff(isShow);
        return isRemoved;
    }

    public virtual bool DeleteSkillBuff(BuffType[]? buffTypes, bool isShow)
    {
        if (buffTypes is null)
        {
            QorLogManager.Instance.Alive()?.LogError("QorBattleController2->DeleteSkillBuff buffTypes->");
            return false;
        }

        BuffType[] removed = Array.FindAll(buffTypes, TakeAway);
        NotifyChangeBuff(isShow, removed);
        return removed.Length > 0;
    }

    public virtual void ResetSkillBuffAtContinue()
    {
        buffStatus.RemoveAll(static buff =>
        {
            if (buff.isNotResetAtContinue)
                return false;
            buff.ClearIdleSkill();
            return true;
        });
        NotifyChangeBuff();
    }

    public void AbsoluteResetAllSkillBuff()
    {
        foreach (var buff in buffStatus)
            buff.ClearIdleSkill();
        buffStatus.Clear();
        NotifyChangeBuff();
    }

    /// <summary>The effects of another unit in place of its own.</summary>
    public void CopySkillBuff(QorBattleController2? bc, bool startBuffSkill)
    {
        if (bc == null)
            return;
        ResetAllSkillBuff(true);
        foreach (var source in bc.buffStatus)
        {
            QorBuff2 copy = new();
            copy.CopyBuff(source, startBuffSkill, mySkillManager.Alive());
            buffStatus.Add(copy);
        }
        NotifyChangeBuff();
    }

    /// <summary>Shows the effects again: at once, or when the battle goes on and the unit acts.</summary>
    public void RestartSkillBuff(bool instant)
    {
        if (instant)
            ShowBuffs();
        else
            StartRoutine(nameof(WaitAndRestartSkillBuff), WaitAndRestartSkillBuff());
    }

    /// <summary>The effects that show buffs while the unit waits.</summary>
    public void RestartSkillBuffIdle()
    {
        foreach (var buff in buffStatus)
            buff.GoIdleSkill(mySkillManager.Alive());
    }

    /// <summary>Shows the effects again after a continue.</summary>
    public void RestartSkillBuffReStart() => StartRoutine(nameof(WaitAndRestartSkillBuffReStart), WaitAndRestartSkillBuffReStart());

    public void StopSkillBuffIdle()
    {
        foreach (var buff in buffStatus)
            buff.StopIdleSkill();
    }

    IEnumerator WaitAndRestartSkillBuff()
    {
        while (!IsState(QorBattleManager.BattleState.Battle))
            yield return null;
        while (!IsBattle())
            yield return null;
        ShowBuffs();
    }

    IEnumerator WaitAndRestartSkillBuffReStart()
    {
        while (!IsState(QorBattleManager.BattleState.Battle) && !IsState(QorBattleManager.BattleState.Lose))
            yield return null;
        // These two come back only with the battle.
        while (CheckAssailantIsDouble(GetID()) && IsState(QorBattleManager.BattleState.Lose))
            yield return null;
        while (!IsRunning())
            yield return null;
        ShowBuffs();
    }

    static bool IsState(QorBattleManager.BattleState state) => QorBattleManager.Instance.Alive()?.battleState == state;

    void ShowBuffs()
    {
        RestartSkillBuffIdle();
        NotifyChangeBuff();
    }

    bool TakeAway(BuffType type)
    {
        if (GetBuff(type) is not { } buff)
            return false;
        buff.ClearIdleSkill();
        return buffStatus.Remove(buff);
    }

    bool Resists(BuffType type)
    {
        var isStrong = stunResistNo == StunResistOfStrong;
        return type switch
        {
            BuffType.DefenceDown or BuffType.DefenceDownOneTurn or BuffType.PursuitZeroDefence or BuffType.DefenceDownUnlimitOneTurn
                or BuffType.PursuitUpDamage =>
                isStrong || CheckFeature(UnitFeature.Undead),
            BuffType.AttackDown or BuffType.NotRecoveryHp or BuffType.AttackDownOneTurn or BuffType.AttackDownUnlimitOneTurn or BuffType.TWCurse =>
                isStrong,
            _ => false,
        };
    }

    /// <summary>A unit has either an attribute of the old kind or a light or dark one.</summary>
    bool IsOfUse(BuffType type, AttributeType attribute, NewAttributeType newAttribute) => type switch
    {
        BuffType.AttributeBreak => newAttributeType == QorBattleManager.Instance.NewAttributeTypeNone,
        BuffType.NewAttributeBreak => attributeType == AttributeType.None,
        BuffType.ReduceAttribute => attribute != AttributeType.None || newAttribute != NewAttributeType.None,
        _ => true,
    };
}
