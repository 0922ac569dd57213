using System.Collections;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Verger: Has the keys of all towers. He is invulnerable while he unlocks.</summary>
public partial class QorEvaMisatoPlayerBattleController : QorPlayerBattleController2
{
    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        Attack.Play(KeepMutekiWhileSkill());
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        Attack.Play(KeepMutekiWhileSkill());
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => SetMuteki(false);
    }

    IEnumerator KeepMutekiWhileSkill()
    {
        if (Battle is not { battleMode: QorBattleManager.BattleMode.Game } || GetSkillManager()?.GetRunningSkill() is not { } skill)
            yield break;
        SetMuteki(true);
        Attack.LeavePlane(takeGravity: false, takeCollider: false);
        yield return Attack.WaitTime(skill.endTime);
    }
}
