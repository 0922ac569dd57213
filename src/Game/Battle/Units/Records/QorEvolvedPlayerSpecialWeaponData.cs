namespace Vantoria.Game.Battle.Units.Records;

/// <summary>The weapon that is made for an evolved unit. It can replace any of the unit's skills.</summary>
public partial class QorEvolvedPlayerSpecialWeaponData : QorSpecialWeaponData
{
    /// <summary>A fainter model counts as gone.</summary>
    const float FaintestAura = 0.01f;

    /// <summary>Hit skills by skill level.</summary>
    public List<string> m_HitSkillName = [];

    /// <summary>Further lists; their order is defined by the unit's class.</summary>
    public List<ExpansionSkillName> m_ExpansionSkillNames = [];

    /// <summary>Plays for as long as the unit is seen with the weapon.</summary>
    public string m_AuraSkillName = "";

    public bool m_UseSpecialWeaponEnemySearchBoxs;

    /// <summary>Search boxes with the special weapon; without an entry the unit's own box stays.</summary>
    public QorEnemySearchBox?[] m_SpecialWeaponEnemySearchBoxs = [];

    public bool m_UseSpecialWeaponSearchType;
    public QorPlayerBattleController2.SearchType m_SpecialWeaponEnemySearchType, m_SpecialWeaponCoinSearchType;

    /// <summary>Replace the unit's skills of these roles; empty ones leave the unit's own.</summary>
    public string stageWinSkillName = "", hitSkillName = "", forwardStepSkillName = "", backStepSkillName = "",
        runningSkillName = "", shotSkillName = "",
        normalDamageSkillName = "", weakDamageSkillName = "", deadSkillName = "", enterSkillName = "", winSkillName = "", loseSkillName = "";

    public string idleAnimationName = "";

    /// <summary>0 keeps the unit's own.</summary>
    public float colliderHeight;

    /// <summary>Weapon of a model that stands alone; 0 for that of the unit's owner.</summary>
    internal int m_EmptyAvatarWeaponId;

    SceneObject? m_AuraSkillObject;

    public int EmptyAvatarWeaponId { set => m_EmptyAvatarWeaponId = value; }

    public string GetHitSkillName(int useSkillIndex) => At(m_HitSkillName, useSkillIndex);

    public string GetExpantionSkillName(int expantionSkillIndex, int useSkillIndex) => At(GetExpantionSkillNames(expantionSkillIndex), useSkillIndex);

    public string[] GetExpantionSkillNames(int expantionSkillIndex) =>
        (uint)expantionSkillIndex < m_ExpansionSkillNames.Count ? m_ExpansionSkillNames[expantionSkillIndex].m_SkillNames ?? [] : [];

    public override List<string> GetAssetBundleNames() =>
    [
        .. base.GetAssetBundleNames(),
        .. Named(
        [
            .. m_HitSkillName, .. m_ExpansionSkillNames.SelectMany(list => list.m_SkillNames ?? []), m_AuraSkillName, stageWinSkillName, hitSkillName,
            forwardStepSkillName, backStepSkillName, runningSkillName, shotSkillName, normalDamageSkillName, weakDamageSkillName, deadSkillName,
            enterSkillName, winSkillName, loseSkillName,
        ]),
    ];

    public override bool IsEquippedSpecialWeapon(QorPlayerBattleController2? unit) => unit != null && IsMadeFor(unit, WeaponOf(unit));

    public int GetEquipWeaponItemId(QorPlayerBattleController2? bc) => bc.Alive()?.GetEquipWeaponItemId() ?? 0;

    /// <summary>0 for a unit whose job has no such weapon.</summary>
    public int GetEquippedSpecialWeaponId(QorPlayerBattleController2? unit) =>
        unit != null && Tables.SpecialSkills.Of(unit.charaJob) is not null ? WeaponOf(unit) : 0;

    /// <summary>Does nothing while the aura plays already.</summary>
    void GoAuraSkill(QorBattleController2? battleController)
    {
        if (m_AuraSkillObject == null && m_AuraSkillName != "")
            m_AuraSkillObject = battleController.Alive()?.GetSkillManager()?.ExecParallelAssetPoolSkill(m_AuraSkillName);
    }

    public void StopAuraSkill()
    {
        m_AuraSkillObject.Alive()?.Get<QorSkill2>()?.EndSkill();
        m_AuraSkillObject = null;
    }

    /// <summary>Lets the aura come and go with the unit.</summary>
    public void UpdateAuraSkill(QorBattleController2? battleController)
    {
        if (battleController == null)
            return;
        if (!IsSeen(battleController))
            StopAuraSkill();
        else if (battleController.GetAvatar()?.CheckLoading() == true)
            GoAuraSkill(battleController);
    }

    /// <summary>Replaces the search box for the rest of the unit's life.</summary>
    public void ReplaceEnemySearchBoxForSpecualWeapon(QorPlayerBattleController2? unit)
    {
        if (!m_UseSpecialWeaponEnemySearchBoxs || unit == null)
            return;
        var boxes = unit.enemySeartchBoxs;
        for (var i = 0; i < Math.Min(boxes.Length, m_SpecialWeaponEnemySearchBoxs.Length); i++)
            boxes[i] = m_SpecialWeaponEnemySearchBoxs[i].Alive() ?? boxes[i];
    }

    public void ReplaceSearchTypeForSpecualWeapon(QorPlayerBattleController2? unit)
    {
        if (m_UseSpecialWeaponSearchType && unit != null)
            (unit.enemySearchType, unit.coinSearchType) = (m_SpecialWeaponEnemySearchType, m_SpecialWeaponCoinSearchType);
    }

    static bool IsSeen(QorBattleController2 unit) => unit.nowMode is not (CharaMode.Out or CharaMode.Dead or CharaMode.DeadOut)
        && (unit.GetAvatar() is not { } avatar
            || avatar.GetNowModelColor().A >= FaintestAura && (unit.nowMode != CharaMode.Win || avatar.GetNowEquip()?.Object.Active != false));

    int WeaponOf(QorPlayerBattleController2 unit) => m_EmptyAvatarWeaponId > 0 ? m_EmptyAvatarWeaponId : GetEquipWeaponItemId(unit);

    /// <summary>One list of skills for something that only one kind of unit does.</summary>
    public class ExpansionSkillName
    {
        public string[] m_SkillNames = [];

        public string[] SkillNames => m_SkillNames;
    }
}
