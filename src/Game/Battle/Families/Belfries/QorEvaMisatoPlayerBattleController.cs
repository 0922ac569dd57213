using System.Collections;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Verger: Has the keys of all towers. He is invulnerable while he unlocks.</summary>
public partial class QorEvaMisatoPlayerBattleController : QorPlayerBattleController2
{
    protected override IEnumerator BesideSkill(int index) => KeepMutekiWhileSkill();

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
        // Others wait for his blow only.
        Attack.IsAwaited = false;
        yield return Attack.WaitTime(skill.endTime);
    }
}
