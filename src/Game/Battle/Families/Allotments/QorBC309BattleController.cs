using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Behind slices of marrow nothing hurts him, and nobody can fell him at once. Each heavy blow costs a slice.</summary>
public class QorBC309BattleController : QorHatsunePlayerBattleController, QorIBuffCountUpdater
{
    public QorEvaATFieldSystem ATFieldSys = new();

    /// <summary>The slices that are left.</summary>
    public ThingRing slices = new();

    /// <summary>The heaviest blow that costs nothing, as a share of his most hit points.</summary>
    public float FieldLimitDamageRate = 1;

    /// <summary>New slices with each wave.</summary>
    public bool isResetFieldCountNewWave = true;

    /// <summary>By copies of him; the second list is for the weapon that is made for him.</summary>
    public CopySkills[] attackSkills = [], attackSpecialEquipSkills = [];

    TargetRow row = null!;
    bool isResume;

    public override bool IsSkillInterval() => Attack.IsRunning || base.IsSkillInterval();

    public override bool IsTapSkillInterval() => Attack.IsRunning;

    public override bool IsEnabledATField() => ATFieldSys.FieldCount > 0 || base.IsEnabledATField();

    public override QorNpcBuff? GetSpecialBuffAbility() => new(QorNpcBuff.Types.ThiefPlusOne, 1, charaJob, charaNpcFlag: true);

    public override void GoTapSkill(int index)
    {
        if (IsRunning())
            Attack.Play(ExecSkillAction(index, isTap: true));
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (IsRunning())
            Attack.Play(ExecSkillAction(index, isTap: false));
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        var bears = MathF.Ceiling(GetMaxHp() * FieldLimitDamageRate);
        if (!IsEnabledSweetsShield() && bears > 0 && ATFieldSys.LimitDamage > 0 && (!mutekiFlag || Battle?.battleMode == QorBattleManager.BattleMode.Preview))
        {
            if (ATFieldSys.FieldCount > 0 && (addDamageData.PercentType == PercentDamageType.Dead || addDamageData.AttackFeature.HasFlag(AttackFeature.InstantDeath)))
                return QorDamageData.Refused(NotifyBlockType.BattleController);
            if (ATFieldSys.GuardDamage(new() { assailantBC = addDamageData.TopAssailantBc, damageValue = ATFieldSys.LimitDamage * alldamage / bears }))
            {
                if (ATFieldSys.FieldCount == 0)
                    DeleteFeature(UnitFeature.InvalidInstantDeath);
                return new(true, alldamage, attributeDamage, NotifyBlockType.Shield);
            }
        }
        return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower);
    }

    public void UpdateBuffCount(QorBattleHpGUI gui)
    {
        gui.hpAnimation.Alive()?.SetNewShieldCount(ATFieldSys.FieldCount);
        gui.hpAnimation.Alive()?.ShowNewShieldCounter(ATFieldSys.FieldCount > 0);
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        InitShield();
        return base.NotifyBattleInitialize();
    }

    public override IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime)
    {
        if (isResetFieldCountNewWave && !isResume)
            InitShield();
        isResume = false;
        return base.NotifyBattleStart(battleTurn, continueFlag, delayTime);
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        InitShield();
    }

    public override void resetVadiroData()
    {
        base.resetVadiroData();
        InitShield();
        row.Clear();
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        ATFieldSys.Resume(key);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        ATFieldSys.Recovery(key);
        isResume = true;
        if (ATFieldSys.FieldCount == 0)
            DeleteFeature(UnitFeature.InvalidInstantDeath);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        row = new(this, fromFarthest: true);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        slices.Show(ATFieldSys.FieldCount);
    }

    protected override void LateStep()
    {
        base.LateStep();
        slices.LateUpdate(this);
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        slices.OnDisable();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        ATFieldSys.getAssetBundleNames(abnames);
        foreach (var skills in attackSkills.Concat(attackSpecialEquipSkills))
            AddSkillNames(abnames, skills.m_TapSkillNames, skills.m_AttackSkillNames);
    }

    void InitShield()
    {
        ATFieldSys.Init(this, 1);
        AddFeature(UnitFeature.InvalidInstantDeath);
    }

    IEnumerator ExecSkillAction(int index, bool isTap)
    {
        if (row.At(0) is { } target)
        {
            SetEnemyTargetData(target.GetID());
            FixedTargetLeftRightTransform(targetPos);
            var known = CheckSpecualWeapon() && attackSpecialEquipSkills.Length > 0 ? attackSpecialEquipSkills : attackSkills;
            var skills = CopySkills.Of(known, IsFriend() ? 0 : Battle?.GetNpcPlusNum(charaJob) ?? 0);
            if (skills != null && ExecSkill(true, ByLevel(isTap ? skills.m_TapSkillNames : skills.m_AttackSkillNames, index)) is { } skill)
                yield return Attack.WaitTime(skill.intervalTime);
        }
        row.Clear();
        SetDirMode(DirMode.TargetEnemy, true);
    }
}
