using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Yarrow: Shadows step out, act for him and take the blows that were meant for him. No medicine reaches him.</summary>
public partial class QorNecromancerPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>
    /// Chance in percent of a greater summoned unit: for the player and friends, for members of the party, and with the lamp that is made for him.
    /// </summary>
    public int m_PlayerSpecialRate, m_NPCSpecialRate, m_EvolvedSpecialRate;

    /// <summary>The second with the weapon that is made for him.</summary>
    public SummonSkills m_Skills = new(), m_ExSkills = new();

    /// <summary>Seconds that all shadows have together.</summary>
    public float m_MaxWaitTimeOnCommandSummon = 30;

    /// <summary>A shadow has taken his blow; a shadow has grown thinner; a healing was blocked.</summary>
    public string m_SubstituteDamageSkillName = "", m_StartSelfDamageSummonSkillName = "", m_InvalidRecoverySkillName = "";

    public bool m_InvalidRecovery = true;

    internal readonly StandIns<QorNecromancerSummonBattleController> m_Summons = new();

    SummonSkills Skills => IsEquippedSpecialWeapon() ? m_ExSkills : m_Skills;

    bool IsBattleSummons() => m_Summons.AreThere;

    public QorNecromancerSummonBattleController? GetSummons() => m_Summons.Foremost;

    public override void GoTapSkill(int index) => Attack.Play(StartAttack(index, isTap: true));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(StartAttack(index, isTap: false));

    /// <summary>While a shadow stands in for him, both go for the same foe.</summary>
    public override void updateEnemySearch()
    {
        var follows = Attack.IsRunning || nowMode is CharaMode.Shot or CharaMode.Standby or CharaMode.PreViewShot;
        if (follows && GetSummons() is { } shadow)
        {
            if (shadow.targetId != 0 && shadow.targetId != targetId)
                SetEnemyTargetData(shadow.targetId);
        }
        else if (!Attack.IsRunning)
            base.updateEnemySearch();
    }

    /// <summary>He stays where he is while they are there.</summary>
    public override void GoStepSkill()
    {
        if (!IsBattleSummons())
            base.GoStepSkill();
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        IsTaken(addDamageData, out var answer) ? answer : base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        IsTaken(addDamageData, out var answer) ? answer : base.AddPercentDamage(addDamageData);

    public override NotifyBlockType CheckDeadOutBlock()
    {
        var block = base.CheckDeadOutBlock();
        if (block != NotifyBlockType.None || !IsBattleSummons())
            return block;
        m_Summons.TakeFall(this);
        goSkill(m_SubstituteDamageSkillName, false, false);
        return NotifyBlockType.BattleController;
    }

    public override void HpRecovery(int useid, float recoveryRitu, Vector3 hitpos, QorCriticalData? criticalData)
    {
        if (!Refuses(recoveryRitu))
            base.HpRecovery(useid, recoveryRitu, hitpos, criticalData);
    }

    public override void HpRecoveryValue(int useid, float recoveryValue, Vector3 hitpos, QorCriticalData? criticalData)
    {
        if (!Refuses(recoveryValue))
            base.HpRecoveryValue(useid, recoveryValue, hitpos, criticalData);
    }

    public override bool IsFailureDemeritSatanRecovery() => true;

    /// <summary>Shadows fade with each turn, but not in the light of his own lamp.</summary>
    public override void NotifyTurnEnd()
    {
        base.NotifyTurnEnd();
        if (IsEquippedSpecialWeapon() || !IsBattleSummons())
            return;
        goSkill(m_StartSelfDamageSummonSkillName, false, false);
        foreach (var summon in m_Summons.Each())
            summon.SelfDamage();
    }

    /// <summary>Summoned units leave together with him.</summary>
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!IsRunning())
            RunDestroySummons();
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        RunDestroySummons();
    }

    void RunDestroySummons()
    {
        foreach (var summon in m_Summons.Each())
            summon.RunDestroy();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [.. m_Skills.All], [.. m_ExSkills.All]);
    }

    IEnumerator StartAttack(int index, bool isTap)
    {
        yield return waitHitStop();
        // Later on he summons more of them only when none is left.
        if (isTap || !IsBattleSummons())
            yield return SkillIgnition(ByLevel(Skills.Summoning(isTap, IsSpecial()), index));
        if (IsDecided || !IsBattleSummons())
            yield break;

        goSkill(ByLevel(Skills.m_CommandSummonSkillNames, index), true, false);
        var left = m_MaxWaitTimeOnCommandSummon;
        foreach (var summon in m_Summons.Each())
        {
            summon.GoCommandedAttackSkill(IsEquippedSpecialWeapon(), isTap);
            for (; left > 0 && summon != null && summon.IsBattle() && summon.IsSkillInterval(); left -= Time.Frame)
                yield return Wait.FrameEnd;
            if (left <= 0)
                break;
        }
        yield return SkillIgnition(ByLevel(Skills.m_EndSummonSkillNames, index));
    }

    bool IsSpecial() =>
        Rand.Range(0, 100) < (GetPlayerType(true) == 0 ? m_NPCSpecialRate : IsEquippedSpecialWeapon() ? m_EvolvedSpecialRate : m_PlayerSpecialRate);

    bool IsTaken(in QorAddDamageData hit, out QorDamageData answer)
    {
        answer = default;
        if (GetSummons() is not { } summon)
            return false;
        if (IsRefused(hit, out answer))
            return true;
        summon.SubstituteDamage(hit);
        goSkill(m_SubstituteDamageSkillName, false, false);
        NotifyBlock(NotifyBlockType.BattleController, hit.Hitpos);
        answer = QorDamageData.Refused(NotifyBlockType.BattleController);
        return true;
    }

    bool Refuses(float healing)
    {
        if (!m_InvalidRecovery || healing <= 0)
            return false;
        goSkill(m_InvalidRecoverySkillName, false, false);
        return true;
    }

    /// <summary>By skill level.</summary>
    public class SummonSkills
    {
        public string[] m_TapSummonSkillNames = [], m_TapSpecialSummonSkillNames = [], m_NormalSummonSkillNames = [],
            m_NormalSpecialSummonSkillNames = [];

        /// <summary>His own skills at the start and the end of a summoning.</summary>
        public string[] m_CommandSummonSkillNames = [], m_EndSummonSkillNames = [];

        public IEnumerable<string> All => m_TapSummonSkillNames.Concat(m_TapSpecialSummonSkillNames).Concat(m_NormalSummonSkillNames)
            .Concat(m_NormalSpecialSummonSkillNames).Concat(m_CommandSummonSkillNames).Concat(m_EndSummonSkillNames);

        public string[] Summoning(bool isTap, bool isSpecial) => (isTap, isSpecial) switch
        {
            (true, true) => m_TapSpecialSummonSkillNames,
            (true, false) => m_TapSummonSkillNames,
            (false, true) => m_NormalSpecialSummonSkillNames,
            _ => m_NormalSummonSkillNames,
        };
    }
}
