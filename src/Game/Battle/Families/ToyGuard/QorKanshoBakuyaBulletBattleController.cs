namespace Vantoria.Game.Battle.Families.ToyGuard;

/// <summary>Looks once where it flies: to its target or, if that is gone, to where its owner aims.</summary>
public class QorKanshoBakuyaBulletBattleController : QorExBulletBattleController
{
    bool isSetUpComplete;

    public override void updateMove()
    {
        SetUpTargetInfo();
        base.updateMove();
    }

    void SetUpTargetInfo()
    {
        if (isSetUpComplete)
            return;
        isSetUpComplete = true;
        if (UnitOf(targetId) is { } target)
            SetTargetTransform(target.GetTargetTransform());
        else if (GetTopBattleController().Alive() is { } owner)
            SetTargetPosition(owner.GetEnemyTargetPoint());
    }
}
