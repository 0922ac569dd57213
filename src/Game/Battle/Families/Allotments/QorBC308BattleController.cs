using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Twine: Once more round for every pole in the garden, from the far end on. An attacker is struck by the pole.</summary>
public class QorBC308BattleController : QorHatsunePlayerBattleController
{
    const int Surely = 100;

    /// <summary>Skills of a revenge that fells its target at once, and of one that only hurts.</summary>
    public string revengeKillSkillName = "", revengeNormalSkillName = "";

    /// <summary>By skill level: the chance to fell an enemy of his own strength, and the limits of that in percent.</summary>
    public float[] checkRates = new float[5], oddsMaxLimits = new float[5], oddsMinLimits = new float[5];

    /// <summary>One for each round.</summary>
    public List<SkillData> SkillDataList = [];

    /// <summary>Last skill of the attack.</summary>
    public string endTapSkillName = "", endAttackSkillName = "";

    TargetRow row = null!;
    int revengeTargetId;

    [Lasts("bc308_dead_skill")]
    bool isUseDeadSkill;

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

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        revengeTargetId = addDamageData.TopAssailantBc.Alive()?.GetID() ?? revengeTargetId;
        return base.AddDamage(addDamageData);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        // Felled by poison he has nobody to strike: it comes from himself.
        revengeTargetId = addDamageData.IsAilment ? 0 : addDamageData.TopAssailantBc.Alive()?.GetID() ?? revengeTargetId;
        return base.AddPercentDamage(addDamageData);
    }

    public override void GoDeadSkill()
    {
        var slayer = isUseDeadSkill || IsRunning() ? null : UnitOf(revengeTargetId);
        var revenge = slayer == null ? "" : CheckDeathCounter(slayer) ? revengeKillSkillName : revengeNormalSkillName;
        if (string.IsNullOrEmpty(revenge))
        {
            base.GoDeadSkill();
            return;
        }
        isUseDeadSkill = true;
        SetEnemyTargetData(revengeTargetId);
        goSkillTarget(revenge, true, revengeTargetId, 1);
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        Forget();
    }

    public override void resetVadiroData()
    {
        base.resetVadiroData();
        Forget();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        row = new(this, fromFarthest: true);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var round in SkillDataList)
            AddSkillNames(abnames, round.m_TapSkillNames, round.m_AttackSkillNames);
    }

    void Forget()
    {
        (isUseDeadSkill, revengeTargetId) = (false, 0);
        row?.Clear();
    }

    IEnumerator ExecSkillAction(int index, bool isTap)
    {
        // Tapped in flight he holds on to his pole: with the second round he would be far from all foes.
        Attack.SetGravity(false);
        var rounds = Math.Min(SkillDataList.Count, 1 + (IsFriend() ? 0 : Battle?.GetNpcPlusNum(charaJob) ?? 0));
        for (var i = 0; i < rounds && IsRunning() && row.At(0) is { } target; i++)
        {
            SetEnemyTargetData(target.GetID());
            FixedTargetLeftRightTransform(targetPos);
            var round = SkillDataList[i];
            var name = Armed(isTap ? m_SpecialWeaponTapSkillNames : m_SpecialWeaponAttackSkillNames, index)
                ?? ByLevel(isTap ? round.m_TapSkillNames : round.m_AttackSkillNames, index);
            if (ExecSkill(true, name) is not { } skill)
                break;
            yield return Attack.WaitTime(skill.intervalTime + round.m_WaitTime);
        }
        // Others may act while he is pleased.
        Attack.IsAwaited = false;
        if (ExecSkill(true, isTap ? endTapSkillName : endAttackSkillName) is { } end)
            yield return Attack.WaitTime(end.intervalTime);
        row.Clear();
        SetDirMode(DirMode.TargetEnemy, true);
    }

    bool CheckDeathCounter(QorBattleController2 slayer)
    {
        if (slayer.myUnitType != UnitType.Enemy || !slayer.IsRunning() || slayer.CheckDeathDamageBlock()
            || slayer.CheckFeature(UnitFeature.InvalidInstantDeath))
            return false;
        var level = Math.Clamp(skillLevel - 1, 0, checkRates.Length - 1);
        var odds = Math.Max(Math.Min(checkRates[level] * GetAtkPower() / slayer.hpPower, oddsMaxLimits[level]), oddsMinLimits[level]);
        return Rand.Range(0f, Surely) < odds;
    }

    public class SkillData
    {
        /// <summary>By skill level.</summary>
        public string[] m_TapSkillNames = new string[5], m_AttackSkillNames = new string[5];

        /// <summary>Seconds until the next round.</summary>
        public float m_WaitTime;
    }
}
