using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Sable: Disappears, and dashes along the row of foes up to five times. Reflected damage doesn't reach her.</summary>
public class QorAssassinGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public WarpDash Row = new();

    /// <summary>By skill level: passes more through a single foe.</summary>
    public int[] extraAtkCounts = [1, 1, 2, 2, 3];

    protected override IEnumerator BesideSkill(int index) => StartSkillMove(index);

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => SetInvalidReflectDamage(false);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, Row.attackMoveSkillNames, [Row.warpReturnSkillName]);
    }

    IEnumerator StartSkillMove(int index)
    {
        if (!Row.GetAttackLine(this))
            yield break;
        SetInvalidReflectDamage(true);
        yield return Row.GoWarpMove(this);
        var passes = index + 1 + (Row.isSingleAttack ? extraAtkCounts.ElementAtOrDefault(index) : 0);
        for (var pass = 0; pass < passes && (pass == 0 || Battle?.CheckAliveEnemyCount() > 0); pass++)
        {
            yield return Row.Dash(this, index, isBack: false);
            yield return Row.Dash(this, index, isBack: true);
        }
        yield return Row.GoWarpReturn(this);
    }
}
