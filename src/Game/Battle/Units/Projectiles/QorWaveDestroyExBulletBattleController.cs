namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A shot that does not go along to the next wave.</summary>
public class QorWaveDestroyExBulletBattleController : QorExBulletBattleController
{
    public bool isNextWaveDeath;

    bool isOnceOwnDeath;

    public override void updateMove()
    {
        if (isNextWaveDeath && !isOnceOwnDeath && QorBattleManager.Instance.Alive()?.battleState == QorBattleManager.BattleState.NextWave)
        {
            isOnceOwnDeath = true;
            SetForceEndFlag();
        }
        base.updateMove();
    }
}
