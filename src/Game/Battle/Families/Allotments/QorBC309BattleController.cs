/*
 * Tap and normal attacks share one coroutine, which takes the first target of a row built from the
 * far end, turns to it and plays a single skill. The skill set depends on the special weapon and
 * on the copy count, and the name within it on the skill level. CreationStep builds the row, so it
 * has to run before an attack.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Marrow: Behind slices of marrow he attacks the farthest foe.</summary>
public class QorBC309BattleController : QorHatsunePlayerBattleController
{
    /// <summary>Attacks by the number of copies of the companion; the second list is for the weapon that is made for him.</summary>
    public CopySkills[] attackSkills = [], attackSpecialEquipSkills = [];

    TargetRow row = null!;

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

    protected override void CreationStep()
    {
        base.CreationStep();
        row = new(this, fromFarthest: true);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var skills in attackSkills.Concat(attackSpecialEquipSkills))
            AddSkillNames(abnames, skills.m_TapSkillNames, skills.m_AttackSkillNames);
    }

    IEnumerator ExecSkillAction(int index, bool isTap)
    {
        row.Clear();
        if (row.At(0) is { } target)
        {
            SetEnemyTargetData(target.GetID());
            FixedTargetLeftRightTransform(targetPos);
            // With the weapon in hand but an empty special list, the usual attacks are used.
            var known = CheckSpecualWeapon() && attackSpecialEquipSkills.Length > 0 ? attackSpecialEquipSkills : attackSkills;
            // A friend's companion counts as 0, and so does a missing battle.
            var skills = CopySkills.Of(known, IsFriend() ? 0 : Battle?.GetNpcPlusNum(charaJob) ?? 0);
            if (skills != null && ExecSkill(true, ByLevel(isTap ? skills.m_TapSkillNames : skills.m_AttackSkillNames, index)) is { } skill)
                yield return Attack.WaitTime(skill.intervalTime);
        }
        // Reached without a target or skill as well, so he ends up facing enemies again either
        // way.
        SetDirMode(DirMode.TargetEnemy, true);
    }
}
