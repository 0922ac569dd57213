/*
 * Holds one frontier prize together with the exchange scene it belongs to; SetIcon stores both in
 * one step and leaves the sprite itself unchanged.
 */
namespace Vantoria.Game.Features.Shop;

/// <summary>A prize of the frontier.</summary>
public class QorFrontierExChangePrizeMenu : Component
{
    public Sprite Icon;
    public BoxCollider bCollider;

    internal QorFrontierPrizeExchangeScene? Parent;
    internal QorDynamicStatusManager.FrontierPrizeInfo Info;

    public void SetIcon(QorDynamicStatusManager.FrontierPrizeInfo info, QorFrontierPrizeExchangeScene scr) => (Info, Parent) = (info, scr);

    public void UpdateColliderEnabled(bool state, bool isRecycle = false) => bCollider.Enabled = state;
}
