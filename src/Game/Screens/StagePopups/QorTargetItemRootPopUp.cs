/*
 * Fills a notice with the icon, free count, name and routes of the target item kept in the
 * options. Going back closes it with the phase ReturnToMap.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows where the thing is found that the player collects.</summary>
public class QorTargetItemRootPopUp : MapNotice
{
    public IconPlace ItemIcon;
    public Label ItemName, RouteLabel;

    /// <summary>There may be more stages than fit.</summary>
    public DraggablePanel RouteList;

    public override void GoBack(TapBackButtonType type) => Close(Phases.ReturnToMap);

    protected override bool Fill()
    {
        var item = QorOptionSettings.Instance.GetTargetItemId();
        // An id of 0 means that no target is set, so Fill returns false before it touches any
        // label.
        if (item < 1)
            return false;
        ItemIcon.Show(item);
        if (ItemIcon.Icon.Alive() is { } icon)
        {
            icon.SetDisableUse(true);
            icon.SetHaveNum(QorNeedCoinPopUp.CountFree(item));
        }
        ItemName.Text = Tables.GetItemNameFromID(item);
        RouteLabel.Text = new QorMixedRouteTextData().getMixedItemRouteTextAll(item).Describe();
        RouteList.ResetPosition();
        return true;
    }
}
