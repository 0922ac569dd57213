using System.Collections;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A shadow that acts when it is told. It is as large as it still has strength.</summary>
public partial class QorNecromancerSummonBattleController : QorSummonBattleController2
{
    static readonly UnitFeature[] sides = [UnitFeature.Player, UnitFeature.Friend, UnitFeature.Npc, UnitFeature.Enemy];

    /// <summary>What it is worth to the player and friends, and to members of the party.</summary>
    public OverwriteSetting m_PlayerOverwriteSetting = new(), m_NPCOverwriteSetting = new();

    /// <summary>By skill level; the others with the lamp that is made for its owner.</summary>
    public string[] m_CommandedAttackSkillNames = [], m_ExTapCommandedAttackSkillNames = [], m_ExNormalCommandedAttackSkillNames = [];

    /// <summary>Effects that find hold on a shadow.</summary>
    public BuffType[] m_AllowBuffs = [];

    /// <summary>Without hit points and with all, and how much of it comes in a second.</summary>
    public float m_MinHpScale = 1, m_MaxHpScale = 1, m_ScalingSpeed = 1;

    /// <summary>Of two that have been there as long the higher one takes a blow.</summary>
    public int m_SubstituteDamagePriority;

    public string m_SubstituteDamageSkillName = "", m_SelfDamageSkillName = "";

    /// <summary>Share of its hit points that it loses with each turn.</summary>
    public float m_SelfDamageRate;

    float scale;

    public void GoCommandedAttackSkill(bool isExtra, bool isTap)
    {
        var names = !isExtra ? m_CommandedAttackSkillNames : isTap ? m_ExTapCommandedAttackSkillNames : m_ExNormalCommandedAttackSkillNames;
        if (names.Length == 0 || goSkill(names[Math.Clamp(parentSkillLevel - 1, 0, names.Length - 1)], true, false).Alive()?.Get<QorSkill2>() is not { } skill)
            return;
        SetNowMode(CharaMode.SecondSkill);
        StopRoutine(nameof(MonitorCommandedAttack));
        StartRoutine(nameof(MonitorCommandedAttack), MonitorCommandedAttack(skill));
    }

    /// <summary>A blow that was meant for its owner.</summary>
    public QorDamageData SubstituteDamage(in QorAddDamageData hit)
    {
        var place = Transform.Position;
        var result = hit.PercentType == PercentDamageType.NotPercent
            ? AddDamage(new(hit.TopAssailantBc, hit.Atk, hit.AtkAttribute, PartsType.Body, place, false, 1, hit.CriticalData, hit.AtkHitRitu, hit.ReflectDamage,
                hit.UseBlock, hit.InvalidReflect, hit.AttackFeature, hit.NonStopRevival, hit.NonStopRevivalLimitCount, hit.BuffMetaData))
            : AddPercentDamage(new(hit.TopAssailantBc, hit.Atk, hit.PercentType, hit.BlockBuffs, hit.AtkAttribute, PartsType.Body, place, false, 1, hit.CriticalData,
                hit.AtkHitRitu, hit.UseBlock, hit.AttackFeature, hit.AllowReflect, hit.NonStopRevival, hit.NonStopRevivalLimitCount, hit.BuffMetaData));
        goSkill(m_SubstituteDamageSkillName, false, false);
        return result;
    }

    /// <summary>It has grown thinner. Nothing softens that.</summary>
    public void SelfDamage()
    {
        if (m_SelfDamageRate <= 0 || hpPower <= 0)
            return;
        execDamage(Math.Max(MathF.Ceiling(GetMaxHp() * m_SelfDamageRate), 1), 0, false, BuffType.None, false, QorBattleDamageGUI.AnimeType.None,
            new(null, m_SelfDamageRate, PercentDamageType.MaxHP, null, AttributeType.None, PartsType.Body, Transform.Position, false, 1, null, Chance.Sure,
                useBlock: false, AttackFeature.None, allowReflect: false, nonStopRevival: false, nonStopRevivalLimitCount: 0), 0);
        goSkill(m_SelfDamageSkillName, false, false);
    }

    public override bool CheckAddBuff(BuffType bufftype) => m_AllowBuffs.Contains(bufftype) && base.CheckAddBuff(bufftype);

    public override void HpRecovery(int useid, float recoveryRitu, Vector3 hitpos, QorCriticalData? criticalData) { }

    public override void HpRecoveryValue(int useid, float recoveryValue, Vector3 hitpos, QorCriticalData? criticalData) { }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        Join(isNew: false);
        scale = ScaleOfHp;
    }

    protected override void StartStep()
    {
        if (!isRecovery)
            Join(isNew: true);
        base.StartStep();
        if (GetParentBattleController() is { } owner && !owner.IsRunning())
            RunDestroy();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (!IsRunning())
            return;
        var step = m_ScalingSpeed * Time.Frame;
        scale = Math.Clamp(ScaleOfHp, scale - step, scale + step);
        Transform.LocalScale = new(scale * (GetSkillManager()?.skillScaleSize ?? 1));
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(m_CommandedAttackSkillNames.Concat(m_ExTapCommandedAttackSkillNames).Concat(m_ExNormalCommandedAttackSkillNames)
            .Append(m_SubstituteDamageSkillName).Append(m_SelfDamageSkillName).Where(name => !string.IsNullOrEmpty(name)));
    }

    float ScaleOfHp => Maths.Lerp(m_MinHpScale, m_MaxHpScale, GetHpPercent());

    /// <summary>It is on its owner's side, and as strong as that one's shadows are.</summary>
    void Join(bool isNew)
    {
        var owner = GetParentBattleController();
        foreach (var side in sides)
        {
            if (owner != null && owner.CheckFeature(side))
                AddFeature(side);
            else
                DeleteFeature(side);
        }
        (owner != null && owner.GetPlayerType(true) > 0 ? m_PlayerOverwriteSetting : m_NPCOverwriteSetting).Overwrite(this, owner, isNew);
        if (owner is QorNecromancerPlayerBattleController caller && caller != null)
            caller.AddSummons(this);
    }

    IEnumerator MonitorCommandedAttack(QorSkill2 skill)
    {
        while (skill != null && !skill.IsEnd() && nowMode == CharaMode.SecondSkill)
            yield return Wait.FrameEnd;
        if (nowMode == CharaMode.SecondSkill)
            SetNowMode(CharaMode.Standby);
    }

    /// <summary>What a shadow is worth to one kind of owner.</summary>
    public class OverwriteSetting
    {
        /// <summary>Turns until it goes; 0 for never.</summary>
        public int m_DestroyTurnCount;

        /// <summary>Shares of its owner's.</summary>
        public float m_HpRate = 1, m_AtkRate = 1;

        /// <param name="isNew">Otherwise it has its strength from an interrupted battle.</param>
        public void Overwrite(QorSummonBattleController2 unit, QorBattleController2? owner, bool isNew)
        {
            unit.destroyTurnCount = m_DestroyTurnCount;
            unit.hpMaxPower = Math.Max((owner.Alive()?.GetMaxHp() ?? 1) * m_HpRate, 1);
            if (!isNew)
                return;
            unit.atkPower *= m_AtkRate;
            unit.hpPower = unit.GetMaxHp();
        }
    }
}
