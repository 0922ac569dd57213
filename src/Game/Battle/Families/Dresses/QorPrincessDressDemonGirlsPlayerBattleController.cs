namespace Vantoria.Game.Battle.Families.Dresses;

/// <summary>Dress Form: A unit that a dress calls; it grows to a size of its own.</summary>
public class QorPrincessDressDemonGirlsPlayerBattleController : QorPlayerBattleController2
{
    public float m_PowerUpScale;

    public override float GetPowerUpScale() => m_PowerUpScale;

    /// <summary>The body's clip already doubles the size.</summary>
    float GetBodyScale() => m_PowerUpScale * 0.5f;

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant) => Grow(powtype, instant, GetBodyScale());
}
