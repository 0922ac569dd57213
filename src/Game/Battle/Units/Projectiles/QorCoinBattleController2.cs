namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A coin or a tiara on the stage, collected by the first unit that touches it. Supporters ignore it.</summary>
public partial class QorCoinBattleController2 : QorBattleController2
{
    public StageCoin coinType;

    /// <summary>Indices in the plan of the battle.</summary>
    internal int waveIndex, coinIndex;

    /// <summary>The coin has been collected.</summary>
    internal bool isHit;

    protected override void CreationStep()
    {
        base.CreationStep();
        isSpeedLimit = false;
    }

    protected override void TriggerStep(Collider other)
    {
        // Units are made in the middle of the first wave, and put in their places then.
        if (QorBattleManager.Instance.Alive()?.battleState != QorBattleManager.BattleState.Init)
            HitBullet(UnitOf(other.BodyId));
    }

    public override void HitBullet(QorBattleController2? pbc)
    {
        if (isHit || pbc != null && CheckSaporterTrigger(pbc))
            return;
        isHit = true;
        getCoin();
    }

    public override void HitManual(QorBattleController2? pbc) => HitBullet(pbc);

    public virtual bool CheckGetCoin() => true;

    public bool IsHit() => isHit;

    public bool CheckSaporterTrigger(QorBattleController2 bc) => bc.GetTopBattleController().myUnitType == UnitType.Supporter;

    public virtual void getCoin()
    {
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Enabled = false;
        Object.Get<Collider>()?.Enabled = false;
        GoDeadSkill();
        if (coinType is StageCoin.TypeA or StageCoin.TypeB or StageCoin.Tiara)
            QorBattleManager.Instance.Alive()?.NotifyStageCoin(coinType, waveIndex, coinIndex, Transform.Position);
    }
}
