namespace Vantoria.Game.Battle.Units.Enemies;

// How an enemy takes a hit: it may run away, throw damage back, change its kind or strike back.
public partial class QorEnemyBattleController2
{
    const string REFLECT_SKILL_NAME_S = "P_Enemy_Common:Enemy_Reflect_Damage_S", REFLECT_SKILL_NAME_M = "P_Enemy_Common:Enemy_Reflect_Damage_M",
        REFLECT_SKILL_NAME_L = "P_Enemy_Common:Enemy_Reflect_Damage_L";

    /// <summary>Texts with the shares that enemies throw back by their resistance, and with how far one must be away for how much.</summary>
    const int REFLACT_RATE_ID = 800001402, DISTANCE_POINTS_ID = 800001403;

    /// <summary>Of whole numbers in tables.</summary>
    const float TABLE_VALUE_RATE = 0.0001f;

    static readonly int[] reflectRatesDefault = [2, 5, 8, 16, 20, 20, 20, 20];

    static readonly TableView<ReflectRules> reflectRules = new("text_startup_data", _ => new());

    /// <summary>Percent for each hit; 0 never.</summary>
    public int runawayRate;

    public string runawaySkillName = "";

    /// <summary>Told by templates only.</summary>
    public string revengeSystemName = "";

    /// <summary>Strikes back only after hits of this sort.</summary>
    public bool isCriticalOnlyCounter, isNomalOnlyCounter;

    /// <summary>Its shots fly at whom it avenges itself on.</summary>
    public bool isRevengeTargetSpawnedBullet;

    /// <summary>From the table of enemies.</summary>
    internal float reflectRate;

    internal QorRevengeSystemComponent? revengeSystem;

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2, float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        reflectRate = reflectValue * TABLE_VALUE_RATE;
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (QorBattleManager.Instance.battleState == QorBattleManager.BattleState.Win)
            return QorDamageData.Refused(NotifyBlockType.BattleStateWin);
        if (CheckDoRunaway())
            SetRunawayMode(true);
        if (nowMode == CharaMode.Runaway)
        {
            NotifyBlock(NotifyBlockType.Dodge, addDamageData.Hitpos);
            return QorDamageData.Refused(NotifyBlockType.Dodge);
        }

        var assailant = addDamageData.TopAssailantBc;
        // The hit may take the effect away that throws it back.
        var reflects = allowReflect && EnableReflectDamage(assailant);
        var result = base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower);
        if (allowReflect)
            ReflectDamage(assailant, alldamage, reflects);
        if (!IsDead())
            RevengeSystemFlagCheck(result, addDamageData);
        return result;
    }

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
    public void ChangeState(bool playEffect)
    {
        if (changedState || !chkChangeState() || !IsChangeState())
            return;
        if (changeType is ChangeStateType.ToStrong or ChangeStateType.ToStrongAll)
            attributeType = GetGoodAttribute();
        else if (changeType is ChangeStateType.ToWeak or ChangeStateType.ToWeakAll)
            attributeType = GetBadAttribute();
        GoChangeStateSkill();
    }

    /// <summary>Some changes belong to one kind of battle.</summary>
    public bool chkChangeState() => changeType switch
    {
        >= ChangeStateType.None and <= ChangeStateType.ToWeak => QorBattleManager.Instance.Alive()?.IsUltimateBattle() == true,
        >= ChangeStateType.AttackUpAll and <= ChangeStateType.ToWeakAll => true,
        _ => false,
    };

    public virtual bool CheckDoRunaway() => nowMode != CharaMode.Runaway && runawayRate >= 1 && GetBuff(BuffType.Stun) == null
        && GetBuff(BuffType.Hypnosis) == null && GetSkillManager()?.IsZedareHitStop() != true && Rand.Range(0, 100) < runawayRate;

    public void SetRunawayMode(bool doSkill)
    {
        SetNowMode(CharaMode.Runaway);
        if (GetRigidbody() is { IsKinematic: false } body)
        {
            body.Stop();
            body.UseGravity = false;
        }
        GetAvatar()?.SetColliderLayer((int)Layer.Dead);
        if (doSkill)
            goSkill(runawaySkillName, true, false);
        else
            Object.SetActive(false);
    }

    public void RevengeSystemFlagCheck(QorDamageData damage, QorAddDamageData addDamageData)
    {
        if (revengeSystem.Alive() is not { } revenge || !revenge.CheckRevengeSkill(damage, addDamageData) || !QorBattleManager.Instance.isInBattleTime)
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
        if (assailantBC == null || reflectRules.Get() is not { } rules)
            return 0;
        GetTargetPointAndRadius(out var point, out var radius);
        assailantBC.GetTargetPointAndRadius(out var other, out var otherRadius);
        var distance = Math.Max(((other - point) with { X = 0 }).Length() - radius - otherRadius, 1);
        return rules.RateOf(stunResistNo) * level * rules.FactorOf(distance);
    }

    sealed class ReflectRules
    {
        readonly float[] rates = Array.ConvertAll(reflectRatesDefault, rate => rate * TABLE_VALUE_RATE);
        readonly List<(int Distance, float Factor)> steps = [];

        public ReflectRules()
        {
            var given = Texts(REFLACT_RATE_ID);
            for (var i = 0; i < given.Length && i < rates.Length; i++)
            {
                if (int.TryParse(given[i], out var rate))
                    rates[i] = rate * TABLE_VALUE_RATE;
            }

            var pairs = Texts(DISTANCE_POINTS_ID);
            if (pairs.Length == 0)
                Log.Error("テキストスタートアップテーブルにデータがありません");
            foreach (var pair in pairs)
            {
                if (pair.Split(':') is not [var from, var percent] || !int.TryParse(from, out var distance) || !int.TryParse(percent, out var factor))
                {
                    Log.Error("数値でないデータが入力されています");
                    break;
                }
                steps.Add((distance, factor * 0.01f));
            }
        }

        public float RateOf(int resistance) => rates[Math.Clamp(resistance, 0, rates.Length - 1)];

        /// <summary>That of the last step that the distance has passed.</summary>
        public float FactorOf(float distance)
        {
            var factor = 0f;
            foreach (var step in steps)
            {
                if (distance <= step.Distance)
                    break;
                factor = step.Factor;
            }
            return factor;
        }

        static string[] Texts(int id) => QorDataTableManager.Instance.GetText(id) is { Length: > 0 } text ? text.Split('$') : [];
    }
}
