namespace Vantoria.Game.Battle.Units.Enemies;

// How an enemy takes a hit: it may run away, throw damage back, change its kind or strike back.
public partial class QorEnemyBattleController2
{
    const string REFLECT_SKILL_NAME_S = "P_Enemy_Common:Enemy_Reflect_Damage_S", REFLECT_SKILL_NAME_M = "P_Enemy_Common:Enemy_Reflect_Damage_M",
        REFLECT_SKILL_NAME_L = "P_Enemy_Common:Enemy_Reflect_Damage_L";

    /// <summary>News of enemies that change with few hit points left.</summary>
    const int StrikesHarderText = 4000340, BracesItselfText = 4000341, IsWoodText = 4000342, IsFlameText = 4000348, IsWaterText = 4000349;

    const int WalksOffText = 4000350;

    /// <summary>Scale of whole numbers in tables.</summary>
    const float TABLE_VALUE_RATE = 0.0001f;

    /// <summary>Limit for percentage damage against bosses, as a factor on the attacker's attack: about an ordinary hit.</summary>
    const float WorthOfShare = 1.5f;

    /// <summary>Percent for each hit; 0 never.</summary>
    public int runawayRate;

    public string runawaySkillName = "";

    /// <summary>Told by templates only.</summary>
    public string revengeSystemName = "";

    /// <summary>Strikes back only after hits of this sort.</summary>
    public bool isCriticalOnlyCounter, isNomalOnlyCounter;

    /// <summary>Its bullets target the attacker on which it takes revenge.</summary>
    public bool isRevengeTargetSpawnedBullet;

    /// <summary>Its own value in the table of enemies. No rule uses it yet: what it throws back follows from its kind.</summary>
    internal float reflectRate;

    /// <summary>Seconds of its turn in which an enemy has struck nobody yet: whatever hits it there is left from the turns before.</summary>
    const float BeforeFirstBlow = 0.54f;

    /// <summary>Seconds after the end of an attack in which what was thrown may still land.</summary>
    const float LatestBlow = 2;

    QorRevengeSystemComponent? revengeSystem;

    /// <summary>The turn in which a throw has struck it; noted by those who answer each throw once.</summary>
    [Lasts]
    int struckAt = -1;

    protected override bool StrikesOn => nowMode == CharaMode.SecondSkill && Time.Now < modeStartTime + BeforeFirstBlow;

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        reflectRate = reflectValue * TABLE_VALUE_RATE;
    }

    /// <summary>However often one throw strikes, only its first blow is answered. True for that one.</summary>
    internal bool IsFirstBlow()
    {
        var turn = QorBattleManager.Instance.battleTurn;
        if (struckAt == turn)
            return false;
        struckAt = turn;
        return true;
    }

    protected override float LimitShare(float damage, in QorAddDamageData hit) =>
        bossEnemy && hit.PercentType is (PercentDamageType.MaxHP or PercentDamageType.NowHP or PercentDamageType.Penetrate)
            && hit.TopAssailantBc.Alive() is { myUnitType: UnitType.Player } attacker
            ? MathF.Min(damage, attacker.GetAtkPower() * WorthOfShare) : damage;

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (QorBattleManager.Instance.battleState == QorBattleManager.BattleState.Win)
            return QorDamageData.Refused(NotifyBlockType.BattleStateWin);
        if (WeighHit(ref alldamage, ref attributeDamage, ref modifiedHpPower, addDamageData) is { } answer)
            return answer;
        if (CheckDoRunaway())
            RunAway();
        if (nowMode == CharaMode.Runaway)
        {
            NotifyBlock(NotifyBlockType.Dodge, addDamageData.Hitpos);
            return QorDamageData.Refused(NotifyBlockType.Dodge);
        }

        var assailant = addDamageData.TopAssailantBc;
        // The hit may take the effect away that throws it back.
        var reflects = allowReflect && EnableReflectDamage(assailant);
        var result = base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
        if (allowReflect)
            ReflectDamage(assailant, alldamage, reflects);
        if (!IsDead())
            RevengeSystemFlagCheck(result, addDamageData);
        return AnswerHit(result, addDamageData);
    }

    /// <summary>No skill of that unit hurts it now: it has to be flown into, or its line asks for something else.</summary>
    public virtual bool DefiesSkillsOf(QorBattleController2? unit) => false;

    /// <summary>In which that unit's blows land on it.</summary>
    protected AttributeType AttributeOf(QorBattleController2? unit) => unit is QorPlayerBattleController2 member && member.StrikesWeakColourOf(this)
        ? GetBadAttribute() : unit.Alive()?.GetAtkAttribute() ?? AttributeType.None;

    /// <summary>Lets a subclass change a hit before it is applied. A result other than null ends the hit.</summary>
    /// <param name="hpLeft">Above 0: hit points after the hit, whatever the damage.</param>
    protected virtual QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit) => null;

    /// <summary>Leaves this share of a hit, and at least 1 of it.</summary>
    protected void Feel(float share, ref float damage, ref float attributeDamage)
    {
        const float little = .5f;
        if (share <= little)
            withstood++;
        (damage, attributeDamage) = (MathF.Max(damage * share, 1), attributeDamage * share);
    }

    /// <summary>Lets a subclass react to an applied hit.</summary>
    protected virtual QorDamageData AnswerHit(QorDamageData result, in QorAddDamageData hit) => result;

    /// <summary>Hits of which it has felt little or nothing, because the party did not do what its line asks for.</summary>
    [Passing]
    internal int withstood;

    /// <summary>Why a hit does nothing, where the unit's own line tells something else.</summary>
    protected virtual int VainText => 0;

    /// <summary>Shows where a hit did nothing.</summary>
    /// <param name="isInVain">Not when it brings on what the unit's line asks for: the next kick then has room for another line.</param>
    protected QorDamageData Refuse(string skill, in QorAddDamageData hit, NotifyBlockType reason = NotifyBlockType.None, bool isInVain = true)
    {
        if (isInVain)
            withstood++;
        if (skill != "")
            GetSkillManager()?.StartBlow(skill, hit.Hitpos, Transform.Rotation,
                new(GetTopOwnerID(), GetID(), 0, GetAtkAttribute(), GetAtkCriticalPower(), GetAtkHitRitu(), 0));
        if (VainText > 0)
            QorBattleManager.Instance.Alive()?.Hints.TellOnce(VainText);
        else if (isInVain)
            QorBattleManager.Instance.Alive()?.Hints.TellAgain(hintText);
        return QorDamageData.Refused(reason);
    }

    /// <summary>
    /// Whoever can't be struck by a blow of its own that is thrown back doesn't get another one for it either. Companions who have stood there for a
    /// while strike back, or something strikes that they have left behind: whoever answered an answer would never come to an end with them.
    /// </summary>
    protected static bool IsNeverAnswered(QorBattleController2? assailant) => assailant.Alive() is { myUnitType: UnitType.Player } unit
        && (unit.CheckFeature(UnitFeature.InvalidReflectDamage) || unit.nowMode == CharaMode.Standby && Time.Now > unit.modeStartTime + LatestBlow);

    /// <summary>True for an attacker that hits with its own body during its flight.</summary>
    protected static bool IsThrown(QorBattleController2? assailant) => assailant.Alive()?.nowMode is CharaMode.Shot or CharaMode.HitSkill;

    /// <summary>Whole hit points that are left after one is lost.</summary>
    protected int OneLess => float.IsInfinity(hpPower) ? int.MaxValue : (int)hpPower - 1;

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        WeakenSpring(turedamage, dead);
        ChangeState(true);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC)
    {
        if (!EnableReflectDamage(assailantBC))
            return base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
        return GetModelSizeType() switch
        {
            0 => REFLECT_SKILL_NAME_S,
            1 => REFLECT_SKILL_NAME_M,
            _ => REFLECT_SKILL_NAME_L,
        };
    }

    /// <summary>Few hit points left make another enemy of it, once.</summary>
    void ChangeState(bool playEffect)
    {
        if (changedState || !chkChangeState() || !IsChangeState())
            return;
        if (changeType is ChangeStateType.ToStrong or ChangeStateType.ToStrongAll)
            attributeType = GetGoodAttribute();
        else if (changeType is ChangeStateType.ToWeak or ChangeStateType.ToWeakAll)
            attributeType = GetBadAttribute();
        GoChangeStateSkill();
        if (playEffect && ChangeNews is > 0 and var news)
            QorBattleManager.Instance.Hints.TellNow(news);
    }

    /// <summary>0 for another attribute where attributes don't count.</summary>
    int ChangeNews => changeType switch
    {
        ChangeStateType.AttackUp or ChangeStateType.AttackUpAll => StrikesHarderText,
        ChangeStateType.DefUp or ChangeStateType.DefUpAll => BracesItselfText,
        _ when !QorBattleManager.Instance.IsAttributeBattle() => 0,
        _ => attributeType switch { AttributeType.Goo => IsWoodText, AttributeType.Choki => IsFlameText, AttributeType.Par => IsWaterText, _ => 0 },
    };

    /// <summary>Whether the enemy changes: some changes happen only in one kind of battle.</summary>
    bool chkChangeState() => changeType switch
    {
        >= ChangeStateType.None and <= ChangeStateType.ToWeak => QorBattleManager.Instance.Alive()?.IsUltimateBattle() == true,
        >= ChangeStateType.AttackUpAll and <= ChangeStateType.ToWeakAll => true,
        _ => false,
    };

    public virtual bool CheckDoRunaway() => nowMode != CharaMode.Runaway && runawayRate >= 1 && GetBuff(BuffType.Stun) == null
        && GetBuff(BuffType.Hypnosis) == null && GetSkillManager()?.IsZedareHitStop() != true && Rand.Range(0, 100) < runawayRate;

    protected void RunAway()
    {
        SetNowMode(CharaMode.Runaway);
        LeaveTotal(QorBattleManager.Instance, (long)hpPower, 0);
        if (GetRigidbody() is { IsKinematic: false } body)
        {
            body.Stop();
            body.UseGravity = false;
        }
        GetAvatar()?.SetColliderLayer((int)Layer.Dead);
        goSkill(runawaySkillName, true, false);
        QorBattleManager.Instance.Hints.TellNow(WalksOffText);
    }

    void RevengeSystemFlagCheck(QorDamageData damage, QorAddDamageData addDamageData)
    {
        if (revengeSystem.Alive() is not { } revenge || !revenge.CheckRevengeSkill(damage, addDamageData)
            || IsNeverAnswered(addDamageData.TopAssailantBc) || !QorBattleManager.Instance.isInBattleTime)
            return;
        SetEnemyTargetData(addDamageData.TopAssailantBc!.GetID());
        var isCritical = addDamageData.CriticalData?.IsCriticalAttack() == true;
        if (isCriticalOnlyCounter != isNomalOnlyCounter && isCritical != isCriticalOnlyCounter)
            return;
        var useCritical = isCritical && (isCriticalOnlyCounter != isNomalOnlyCounter || !string.IsNullOrWhiteSpace(revenge.revengeCriticalSkillName));
        goSkill(useCritical ? revenge.revengeCriticalSkillName : revenge.revengeSkillName, revenge.isMainSkill, false);
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (isRevengeTargetSpawnedBullet && UnitOf(bulletID) is QorExBulletBattleController bullet)
            bullet.SetEnemyTargetData(targetId);
    }

    /// <summary>The farther away the attacker stands, the more comes back.</summary>
    public override float GetDamageReflectRate(QorBattleController2? assailantBC)
    {
        if (assailantBC == null)
            return 0;
        return ReflectRules.RateOf(stunResistNo) * level * ReflectRules.FactorAt(this, assailantBC);
    }
}
