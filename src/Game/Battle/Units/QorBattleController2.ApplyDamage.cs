namespace Vantoria.Game.Battle.Units;

/// <summary>Applies calculated damage to a unit: shields, hit points, parts, death.</summary>
public partial class QorBattleController2
{
    /// <summary>The damage that <see cref="notifyDamage"/> tells of is no blow, but comes from something that the unit has already, like poison.</summary>
    protected bool IsAilmentTold { get; private set; }

    /// <param name="damageBuffBreak">The hit wears down the unit's effects.</param>
    /// <param name="blockBuffType">The effect that absorbed the hit.</param>
    /// <param name="allowReflect">For units that reflect damage.</param>
    /// <param name="modifiedHpPower">Hit points that the unit has after the hit, whatever the damage; 0 for an ordinary hit.</param>
    public virtual QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        ref var hit = ref addDamageData;
        var battle = QorBattleManager.Instance;
        var assailant = hit.TopAssailantBc.Alive();
        // What the last foe of a wave has thrown flies on when it has fallen.
        if (battle.battleState == QorBattleManager.BattleState.Win
            || battle.battleState == QorBattleManager.BattleState.NextWave && myUnitType == UnitType.Player && assailant.Alive()?.myUnitType == UnitType.Enemy)
        {
            return QorDamageData.Refused(NotifyBlockType.BattleStateWin);
        }

        var isInMagicBarrier = IsInMagicBarrier();
        var protection = RedRidingHoodProtection(hit);
        alldamage = Protect(alldamage, protection, hit);
        attributeDamage = Protect(attributeDamage, protection, hit);
        if (mutekiFlag)
            alldamage = attributeDamage = modifiedHpPower = 0;

        if (IsSuccessSweetsShield(alldamage) || IsSuccessATFieldBuff(alldamage, assailant))
        {
            NotifyChangeBuff(true);
            return new(true, alldamage, attributeDamage, NotifyBlockType.Shield);
        }
        if (IsCountered(hit))
        {
            battle.ShowBlock(hit.Hitpos, isMissed: true);
            return QorDamageData.Refused(NotifyBlockType.None);
        }

        var guts = GetGutsSystem();
        if (guts != null)
            guts.RevivalCheckResult = guts.IsRevivableByGuts(hit);
        var reaction = DamagePart(hit.DamageTarget, alldamage);
        RemoveBuffWeaknessDamageUp();
        var trueDamage = TakeHitPoints(ref alldamage, modifiedHpPower);

        var goesOn = false;
        var dead = hpPower <= 0 && !StandUp(ref hit, ref reaction, out goesOn);
        reaction ??= DamageSkillOfTraits() ?? getDamageSkillName(hit.Weak, damageBuffBreak, blockBuffType, assailant);

        IsAilmentTold = hit.IsAilment;
        notifyDamage(alldamage, trueDamage, dead, hit.Weak);
        IsAilmentTold = false;
        if (guts != null)
            guts.TryReviveByGuts();
        battle.NotifyDamage(assailant, this, alldamage, attributeDamage, trueDamage, hit.Hitpos, dead, hit.CriticalData, animeTypeDamageGUI, goesOn);
        battle.ShowBlow(this, alldamage, hit, dead);
        if (isInMagicBarrier && GetUseMagicBarrier() is { hitSkillName: { Length: > 0 } barrierSkill })
            goSkillTarget(barrierSkill, false, 0, 0, hit.Hitpos, Transform.Rotation);
        TellPartyOfOwnHit(hit, dead);

        var isWeak = hit.Weak || GetBuff(BuffType.ForceWeakness) is not null;
        if (dead)
        {
            GoDeadSkill();
            assailant.Alive()?.NotifyKill(GetID(), isWeak);
        }
        else
        {
            if (!StrikesOn)
                React(reaction);
            if (damageBuffBreak)
                DamageAllSkillBuff(blockBuffType, assailant);
            if (!battle.sceneTimeStopFlag && !hit.IsAilment)
                AddAccumBuffCountOnDamage();
            assailant.Alive()?.NotifyHitDamage(GetID(), alldamage, trueDamage, isWeak);
        }

        checkItemDrop(assailant, hit.Hitpos, dead, true);
        if (dead)
            ResetAllSkillBuff(true);
        return new(true, alldamage, attributeDamage, mutekiFlag ? NotifyBlockType.MutekiUnit : NotifyBlockType.None);
    }

    public bool IsFriend() => myAvatar.Alive()?.IsFriend() == true;

    /// <summary>Runs a damage or death skill. The skill isn't returned, so that the pool can reuse it.</summary>
    internal virtual void React(string? skill, bool isMain = true) => GetSkillManager()?.StartLent(skill, isMain,
        new(GetTopOwnerID(), GetID(), GetAtkPower(), GetAtkAttribute(), GetAtkCriticalPower(), GetAtkHitRitu(), 0));

    /// <summary>A foe that answers, or throws a blow back, does not end the unit's attack.</summary>
    protected virtual bool StrikesOn => false;

    /// <summary>How the unit reacts to a hit. Effects that take it have reactions of their own.</summary>
    public virtual string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC)
    {
        var name = weak ? getWeakDamageSkillName() : null;
        if (string.IsNullOrEmpty(name))
            name = getNormalDamageSkillName();
        if (!damageBuffBreak)
            return name;

        foreach (var buff in buffStatus)
        {
            if (!string.IsNullOrEmpty(buff.buffDamageSkillName) && (blockBuffType == BuffType.None || buff.buffType == blockBuffType))
            {
                name = buff.buffDamageSkillName;
                break;
            }
        }
        return GetBehemothShieldSkillName() is { Length: > 0 } shield ? shield : name;
    }

    public virtual string? getNormalDamageSkillName() => normalDamageSkillName;

    public virtual string? getWeakDamageSkillName() => weakDamageSkillName;

    /// <summary>A hit wears down all effects, or the one that took it.</summary>
    void DamageAllSkillBuff(BuffType blockBuffType, QorBattleController2? assailant)
    {
        // These take hits before the shield does.
        var isGuarded = GetBuff(BuffType.Onmyouji) is not null || GetBuff(BuffType.SuperOnmyouji) is not null;
        var isShown = false;
        for (var i = 0; i < buffStatus.Count; i++)
        {
            var buff = buffStatus[i];
            if (blockBuffType == BuffType.None ? buff.buffType == BuffType.BehemothShield && isGuarded : buff.buffType != blockBuffType)
                continue;
            if (buff.buffType == BuffType.HeartBreak && IsNip(assailant))
                continue;
            var change = WearDown(buff);
            isShown |= change is QorBuff2.BuffChangeState.End or QorBuff2.BuffChangeState.Break;
            if (change == QorBuff2.BuffChangeState.End)
                i--;
        }
        NotifyChangeBuff(isShown);
    }

    /// <summary>Counts the hit for effects that grow with every blow taken; poison and the like are none.</summary>
    void AddAccumBuffCountOnDamage()
    {
        foreach (var buff in buffStatus)
        {
            if (buff.buffType is BuffType.AccumAttackUp or BuffType.AccumDefenceUp)
                buff.buffLevel++;
        }
        NotifyChangeBuff();
    }

    /// <summary>Ends with the weak points that it is about.</summary>
    void RemoveBuffWeaknessDamageUp()
    {
        if (GetBuff(BuffType.WeaknessDamageUp) is not null
            && (CheckAllPartsDead() && CheckEquipParts() || !QorBattleManager.Instance.IsWeakPointEnemyIsDisply(this)))
        {
            DeleteSkillBuff(BuffType.WeaknessDamageUp, false);
        }
    }

    public bool CheckAllPartsDead()
    {
        return !Lives(partsStatus1) && !Lives(partsStatus2) && !Lives(partsStatus3);

        // Parts that count have a base value of 1 in the template.
        static bool Lives(QorPartsStatusData2? parts) => parts is { hpMaxPower: > 0, hpPower: >= 1, baseHpPower: 1 };
    }

    public bool CheckEquipParts() =>
        partsStatus1 is { baseHpPower: not 0 } || partsStatus2 is { baseHpPower: not 0 } || partsStatus3 is { baseHpPower: not 0 };

    /// <summary>The units that gave it a counter effect strike back in its place.</summary>
    bool IsCountered(in QorAddDamageData hit)
    {
        if (IsBuff(EffectGroups.Counters) == BuffType.None)
            return false;

        var isCountered = false;
        for (var i = 0; i < buffStatus.Count; i++)
        {
            if (Array.IndexOf(EffectGroups.Counters, buffStatus[i].buffType) < 0)
                continue;
            // An answer may take the effect away.
            var sources = buffStatus[i].sourceCharaIDList;
            for (var s = 0; s < sources.Count; s++)
                isCountered |= UnitOf(sources[s])?.NotifyCounterBuff(hit, this) == true;
        }
        return isCountered;
    }

    /// <summary>Returns the hit points that the unit has really lost.</summary>
    long TakeHitPoints(ref float damage, int left)
    {
        var before = (long)hpPower;
        if (left < 1)
        {
            hpPower -= damage;
            return before - Math.Max((long)hpPower, 0);
        }
        hpPower = left;
        damage = before - left;
        return before - left;
    }

    /// <summary>The skill that shows how the struck part breaks; null while it holds.</summary>
    string? DamagePart(PartsType target, float damage)
    {
        var parts = target switch
        {
            PartsType.Parts1 => partsStatus1,
            PartsType.Parts2 => partsStatus2,
            PartsType.Parts3 => partsStatus3,
            _ => null,
        };
        if (parts is null)
            return null;

        parts.hpPower -= damage;
        if (parts.hpPower > 0)
            return null;

        parts.hpPower = 0;
        parts.Dead(true);
        myAvatar.Alive()?.InactiveWeakPoint(target);
        return string.IsNullOrEmpty(parts.destructDamageSkillName) ? null : parts.destructDamageSkillName;
    }

    /// <summary>True when a unit without hit points revives. Some hits go on from one life to the next.</summary>
    bool StandUp(ref QorAddDamageData hit, ref string? reaction, out bool goesOn)
    {
        goesOn = false;
        var lives = GetReviveController();
        var hasGuts = GetGutsSystem()?.RevivalCheckResult == true;
        do
        {
            var overkill = Math.Abs(hpPower);
            if (!QorBattleManager.Instance.Revive(this))
            {
                if (myUnitType == UnitType.Supporter)
                {
                    hpPower = 1;
                    break;
                }
                hpPower = 0;
                SetDeadMode();
                if (goesOn && lives is not null)
                    lives.m_StackReviveHp = 0;
                return false;
            }

            reaction ??= getWeakDamageSkillName();
            if (hit.CanNonStopRevival())
            {
                hpPower -= overkill;
                hit.AddRevivalCount();
                goesOn |= overkill != 0;
            }
        }
        while (!hasGuts && hpPower <= 0 && hit.NonStopRevival);

        if (hit.NonStopRevival && lives is not null)
            lives.m_StackReviveHp = hpPower;
        return true;
    }

    /// <summary>Members of the party that wait for a hit on one of them.</summary>
    void TellPartyOfOwnHit(in QorAddDamageData hit, bool dead)
    {
        if (myUnitType is not (UnitType.Player or UnitType.Npc))
            return;
        var party = QorBattleManager.Instance.playerUnits;
        for (var i = 0; i < party.Count; i++)
        {
            if (party[i].Alive() is { } unit && unit.GetBuff(BuffType.DamageTrigger) is not null)
                unit.NotifyDamageTriggerBuffDead(hit, this, dead);
        }
    }

    QorBuff2.BuffChangeState WearDown(QorBuff2 buff)
    {
        var change = buff.CheckAttackBreak(mySkillManager.Alive());
        if (change == QorBuff2.BuffChangeState.End)
            buffStatus.Remove(buff);
        return change;
    }
}
