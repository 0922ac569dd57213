/*
 * Keeps one point-exchange prize with its icon, collider and scene; Parent stays null until
 * SetIcon fills it along with Info, and the sprite isn't changed there.
 */
namespace Vantoria.Game.Features.Shop;

/// <summary>A prize of the point exchange.</summary>
public class QorPointExChangePrizeMenu : Component
{
    public Sprite Icon;
    public BoxCollider bCollider;

    internal QorPointExChangeScene? Parent;
    internal QorDynamicStatusManager.PointPrizeInfo Info;

    public void SetIcon(QorDynamicStatusManager.PointPrizeInfo info, QorPointExChangeScene scr) => (Info, Parent) = (info, scr);

    public void UpdateColliderEnabled(bool state, bool isRecycle = false) => bCollider.Enabled = state;
}
