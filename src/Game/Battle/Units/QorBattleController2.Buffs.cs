namespace Vantoria.Game.Battle.Units;

// Names by which skills and the battle ask for the effects that lie on the unit, and what some units have otherwise.
public partial class QorBattleController2
{
    internal UnitEffects Effects => field ??= new(this);

    internal List<QorBuff2> buffStatus => Effects.All;

    public void SetSkillBuff(BuffType buffType, QorBuff2.RestTurnTypes restTurnType, int buffCount, float buffPower, int buffLevel,
        string? buffIdleSkillName, string? buffInvalidSkillName, string? buffBreakSkillName, string? buffDamageSkillName, string? buffAttackSkillName,
        string? buffTurnEndSkillName, int sourceID, AttributeType attribute, NewAttributeType newAttribute) =>
        Effects.Lay(buffType, restTurnType, buffCount, buffPower, buffLevel, buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName,
            buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName, sourceID, attribute, newAttribute);

    /// <summary>True when the unit accepts effects of this type.</summary>
    public virtual bool CheckAddBuff(BuffType bufftype) => true;

    /// <summary>The first that is active.</summary>
    public virtual BuffType IsBuff(BuffType[] buffTypes) => Effects.FirstOf(buffTypes);

    public QorBuff2? GetBuff(BuffType buffType) => Effects.Find(buffType);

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
    public bool IsBuff2ndAttack() => buffStatus.Exists(static buff => !string.IsNullOrEmpty(buff.buffAttackSkillName));

    public bool IsMutekiBuff() => buffStatus.Exists(static buff => buff.GetMuteki());

    public bool IsNotActionDeBuff() => Effects.Paralyse;

    public float GetResistBuffRate(BuffType buffType) => ResistBuffData.Alive()?.GetResistRate(buffType) ?? 0;

    public virtual bool CheckOneMoreAttack() => GetBuff(BuffType.OneMoreAttack) is not null;

    public void GroupTurnEndAllSkillBuff() => Effects.CountTurn();

    public virtual void DecrementAllSkillBuff() => Effects.End(static buff => buff.CheckEndTurn());

    public void GroupTurnEndDeadSkillBuff() => Effects.CountTurnOfFallen();

    public void DecrementDeadSkillBuff() => Effects.EndThoseOfFallen();

    public void DecrementBuffWhenAttack() => Effects.End(static buff => buff.CheckLossWhenAttack());

    public void DecrementBuffWhenShot() => Effects.End(static buff => buff.CheckLossWhenShot());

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
        var isRemoved = Effects.TakeAway(buffType);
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

        BuffType[] removed = Array.FindAll(buffTypes, Effects.TakeAway);
        NotifyChangeBuff(isShow, removed);
        return removed.Length > 0;
    }

    public virtual void ResetSkillBuffAtContinue() => Effects.Clear(static buff => !buff.isNotResetAtContinue);

    public void AbsoluteResetAllSkillBuff() => Effects.Clear(static _ => true);

    /// <summary>Removes effects at the end of a wave. Some stay, unless forced; a fallen unit keeps effects that outlast death.</summary>
    public void ResetAllSkillBuff(bool forced)
    {
        var isRunning = IsRunning();
        Effects.Clear(buff => (forced || !buff.IsContinueWave()) && (isRunning || !buff.isNotResetAtDead));
    }

    /// <summary>The effects of another unit in place of its own.</summary>
    public void CopySkillBuff(QorBattleController2? bc, bool startBuffSkill)
    {
        if (bc != null)
            Effects.Copy(bc.Effects, startBuffSkill);
    }

    /// <summary>Shows the effects again: at once, or when the battle goes on and the unit acts.</summary>
    public void RestartSkillBuff(bool instant)
    {
        if (instant)
            Effects.Show();
        else
            StartRoutine(nameof(Effects.ShowInBattle), Effects.ShowInBattle());
    }

    /// <summary>The effects that show buffs while the unit waits.</summary>
    public void RestartSkillBuffIdle() => Effects.ShowIdle();

    /// <summary>Shows the effects again after a continue.</summary>
    public void RestartSkillBuffReStart() => StartRoutine(nameof(Effects.ShowAfterContinue), Effects.ShowAfterContinue());

    public void StopSkillBuffIdle()
    {
        foreach (var buff in buffStatus)
            buff.StopIdleSkill();
    }
}
