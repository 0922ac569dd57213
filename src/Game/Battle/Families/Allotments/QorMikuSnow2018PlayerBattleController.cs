/*
 * Both attacks store their type and skill index through StartVadiroAttack and then run Dive, which
 * hooks a target at its weak point and plays a skill aimed at it. When nothing is caught she idles
 * for a moment and the attack ends without a skill.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Halcyon: Dives at the weak point of her target.</summary>
public class QorMikuSnow2018PlayerBattleController : QorHatsunePlayerBattleController
{
    /// <summary>Seconds that she looks at the water without a target.</summary>
    const float Idle = 1;

    public override void GoTapSkill(int index) => StartVadiroAttack(VadiroAttackType.TapSkill, index);

    public override void GoNormalSkill(int index, bool isMain) => StartVadiroAttack(VadiroAttackType.NormalSkill, index);

    public override void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        base.StartVadiroAttack(atkType, index);
        (vadiroAttackType, vadiroAttackSkillIndex) = (atkType, index);
        Attack.Play(Dive());
    }

    IEnumerator Dive()
    {
        FixedLeftRightTransform();
        if (!Attack.Hook.Catch(0, weakPoint: true, Transform.Position, vadiroPlayrBodyData))
        {
            yield return waitTime(Idle);
            yield break;
        }
        var index = vadiroAttackSkillIndex;
        // The weapon's skill wins if it has a name for this index; otherwise the usual one is
        // played.
        var name = IsVadiroTapSkill() ? Armed(m_SpecialWeaponTapSkillNames, index) ?? GetTapSKillName(index)
            : Armed(m_SpecialWeaponAttackSkillNames, index) ?? GetNormalSkillName(index);
        if (ExecSkill(true, name) is not { } skill)
            yield break;
        // The hook fields are read only after a successful catch. A node is preferred as the aim,
        // and the position serves when there is none.
        skill.skillTargetId = hookTargetId;
        if (hookTarget != null)
            skill.SetSkillTargetNode(hookTarget);
        else
            skill.SetSkillTargetPosition(hookTargetPosition);
        yield return waitTime(skill.intervalTime);
    }
}
