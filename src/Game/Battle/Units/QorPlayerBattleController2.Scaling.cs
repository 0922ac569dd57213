namespace Vantoria.Game.Battle.Units;

// Grown units: larger and stronger until they fall.
public partial class QorPlayerBattleController2
{
    public virtual float GetPowerUpScale() => 2.5f;

    /// <param name="instant">Without the animation; also renews the size of a unit that is already large.</param>
    public virtual void StartBodyScalingIn(PowerUpType powtype, bool instant) => throw new NotImplementedException();

    public virtual void StartBodyScalingOut(bool instant) => throw new NotImplementedException();

    public virtual void SetPowerUpSweets(bool flag) => powerUpSweets = flag;

    public bool CheckPowerUpSweets() => powerUpSweets;

    public void StopBodyScaling() => throw new NotImplementedException();
}
