/*
 * Shows the companions for whom a box is made as a grid of icons, whatever plus they have now. It
 * takes them from the box's Targets, which include those the player lacks.
 */
namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>All companions who can open a box. Missing ones are dark.</summary>
public class QorMemberListPopUp : SlidingDialog
{
    const int TitleText = 2022006;

    public Label TitleLabel;
    public IconGrid List;

    internal void SetMemberListPopUp(GiftBox box)
    {
        TitleLabel.Text = Tables.GetItemNameFromID(box.Id) + QorDataTableManager.Blank + Tables.GetText(TitleText);
        // False sorts before true and OrderBy is stable, so owned companions come first and each
        // group keeps the order of Targets. The count of owned ones given to Show relies on this.
        List<int> members = [.. box.Targets().OrderBy(member => User.GetItemInfo(member) == null)];
        List.Make = place =>
        {
            var icon = QorIconPoolManager.Instance.CreateItemIcon(members[place], false, false, 0, -1, -1, false, null)?.Get<QorItemIcon>();
            icon.Alive()?.SetDisableAllText();
            icon.Alive()?.DisableZIcon();
            return icon;
        };
        List.Show(members.Count, members.Count(member => User.GetItemInfo(member) != null), fromTop: true);
        Open();
    }

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }
}
