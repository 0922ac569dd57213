using System.Collections;

namespace Vantoria.Game.Battle.Families.BottlePost;

/// <summary>Flask: One letter after the other, each to the next address: as many as his skill has levels.</summary>
public class QorMorgianaPlayerBattleController : QorMagiPlayerBattleController
{
    /// <summary>Played when the bag is empty.</summary>
    public string endSkillName = "";

    readonly TargetRow addresses;

    public QorMorgianaPlayerBattleController() => addresses = new(this);

    public override void GoTapSkill(int index) => Attack.Play(ExecSkillAction(index));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(ExecSkillAction(index));

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += addresses.Clear;
    }

    IEnumerator ExecSkillAction(int index)
    {
        Attack.SetGravity(false);
        for (var i = 0; i <= index && addresses.At(i) is { } target; i++)
        {
            SetEnemyTargetData(target.GetID());
            FixedTargetLeftRightTransform(targetPos);
            if (nowMode == CharaMode.TapSkill)
                base.GoTapSkill(index);
            else
                base.GoNormalSkill(index, true);
            yield return SkillEnd();
        }
        // Others may act while he looks into his bag.
        Attack.IsAwaited = false;
        goSkill(endSkillName, true, false);
        yield return SkillEnd();
    }

    IEnumerator SkillEnd() => Attack.WaitTime(GetSkillManager()?.nowSkillScr.Alive()?.endTime ?? 0);
}
