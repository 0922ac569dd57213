/*
 * Checks the stage's edge before either attack, then aims at the first entry of a TargetRow so
 * that the inherited skill starts with that target and facing.
 */
namespace Vantoria.Game.Battle.Families.Hedges;

/// <summary>Privet: A clipped hedge. He strikes the nearest foe, and never leans out over the edge.</summary>
public class QorBC312BattleController : QorGirlsPlayerBattleController
{
    const float Edge = 2;

    TargetRow row = null!;

    public override void GoTapSkill(int index)
    {
        // Comparing with false also returns when Battle is null: no battle, no attack.
        if (Battle?.CheckStageNearOut(Transform.Position, Edge) != false)
            return;
        TurnToNearest();
        base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Battle?.CheckStageOut(Transform.Position) != false)
            return;
        TurnToNearest();
        base.GoNormalSkill(index, isMain);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        row = new(this);
    }

    void TurnToNearest()
    {
        row.Clear();
        // With nobody in the row the earlier target and facing stay, and the attack still goes
        // ahead.
        if (row.At(0) is not { } nearest)
            return;
        SetEnemyTargetData(nearest.GetID());
        FixedTargetLeftRightTransform(targetPos);
    }
}
