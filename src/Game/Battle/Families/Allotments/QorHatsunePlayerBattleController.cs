using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>A companion of the Allotments. The weapon that is made for him brings other skills and a larger search box.</summary>
public class QorHatsunePlayerBattleController : QorVadiroPlayerBattleController
{
    /// <summary>Skills with the special weapon, by skill level; an empty entry leaves the usual one.</summary>
    public string[] m_SpecialWeaponTapSkillNames = [], m_SpecialWeaponAttackSkillNames = [];

    /// <summary>Search boxes with that weapon, by skill level; null: the usual one.</summary>
    public QorEnemySearchBox?[] m_SpecialWeaponEnemySearchBoxs = [];

    /// <summary>Running skills end when he leaves the stage.</summary>
    public bool m_StopSkillOutMode;

    public override void GoTapSkill(int index)
    {
        if (Armed(m_SpecialWeaponTapSkillNames, index) is not { } skill)
        {
            base.GoTapSkill(index);
            return;
        }
        goSkill(skill, true, false);
        adjustTapSkillCamera();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Armed(m_SpecialWeaponAttackSkillNames, index) is { } skill)
            goSkill(skill, isMain, false);
        else
            GoNormalSkillBase(index, isMain);
    }

    void GoNormalSkillBase(int index, bool isMain) => base.GoNormalSkill(index, isMain);

    public void ReplaceEnemySearchBoxForSpecualWeapon()
    {
        if (!CheckSpecualWeapon())
            return;
        for (var i = 0; i < Math.Min(enemySeartchBoxs.Length, m_SpecialWeaponEnemySearchBoxs.Length); i++)
            enemySeartchBoxs[i] = m_SpecialWeaponEnemySearchBoxs[i].Alive() ?? enemySeartchBoxs[i];
    }

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        if (m_StopSkillOutMode)
            StopSkill();
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        ReplaceEnemySearchBoxForSpecualWeapon();
        return base.NotifyBattleInitialize();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        ReplaceEnemySearchBoxForSpecualWeapon();
    }

    protected string? Armed(string[] names, int index) =>
        (uint)index < names.Length && !string.IsNullOrEmpty(names[index]) && CheckSpecualWeapon() ? names[index] : null;
}
