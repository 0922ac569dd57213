/*
 * Fills the page on which the player picks who opens the chosen box. SetMemberList shows the box
 * itself, asks it for its Openers and has the list build a row for each of them from the shared
 * pool. A tap on a row goes straight to the scene's TapListButton.
 */
namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>The companions who may open the chosen box.</summary>
public class MemberChoice : Component
{
    const int NobodyFits = 2022005;

    public QorMemberPlusOneScene MemberPlusOne;
    public RowList List;
    public IconPlace Icon;
    public Label ItemName, Count;

    /// <summary>Shown instead of the rows when there are none.</summary>
    public Label ListTextLabel;

    internal void SetMemberList(GiftBox box)
    {
        Icon.Show(box.Id);
        (ItemName.Text, Count.Text) = (Tables.GetItemNameFromID(box.Id), $"×{box.Num}");
        var members = box.Openers();
        // Make reads the members of this box, so both handlers are set anew for each box, before
        // Show.
        List.Recycle = row => QorNPCUpgradeEquipMenuPoolManager.Instance.Alive()?.RecycleNPCUpgradeEquipMenu(row);
        List.Make = place =>
        {
            if (QorNPCUpgradeEquipMenuPoolManager.Instance.CreateNPCUpgradeEquipMenu(List.Transform)?.Get<QorNPCUpgradeEquipMenu>() is not { } row)
                return null;
            row.SettingIconList(members[place], doubleUp: false, box.Id, MemberPlusOne.TapListButton);
            return row;
        };
        List.Show(members.Count, fromTop: true);
        ListTextLabel.Text = members.Count == 0 ? Tables.GetText(NobodyFits) : "";
    }
}
