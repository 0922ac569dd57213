namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A shot that ends when it leaves the stage. Nothing is too high.</summary>
public class QorStageOutDestroyExBulletBattleController : QorExBulletBattleController
{
    public bool isOutOfStage;

    /// <summary>Distance outside the stage at which it is destroyed.</summary>
    public float stageOutOffset;

    /// <summary>The stage on which it was made; the next wave has another one.</summary>
    Bounds? currentWaveBounds;

    bool isOnceOwnDeath;

    protected override void CreationStep()
    {
        base.CreationStep();
        if (isOutOfStage)
            currentWaveBounds = QorBattleManager.Instance.Alive()?.GetBoundsStageOut();
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!isOutOfStage || isOnceOwnDeath
            || QorBattleManager.Instance.Alive()?.CheckStageNearOut(currentWaveBounds, Transform.Position, stageOutOffset) != true)
            return;
        isOnceOwnDeath = true;
        SetForceEndFlag();
    }
}
